import { inDays } from '../journeys/support/texts';
import { login } from '../server/customers';
import { openApp } from './support/app';

test('A customer signs in and buys cover for a visitor', async () => {
  const { answerQuestions, begin, press, tick, type, goOn, pickDay, pay } = await openApp({
    signedIn: false,
    family: [{ first_name: 'Ana', age: 66, residence: 'BR' }],
  });
  await press(/Log in/);
  await type('Enter your e-mail', login.email);
  await type('Password', login.password);
  await press('Login');

  await begin('visitors', 'Ana');
  await answerQuestions('visitors');
  await pickDay(inDays(5));
  await pickDay(inDays(12));
  await goOn();
  await tick('$100,000');
  await goOn();
  await pay();
});
