import { inDays } from '../journeys/support/texts';
import { login } from '../server/customers';
import { visitorHealth } from '../server/questionnaires/travel';
import { openApp } from './support/app';

test('A customer signs in and buys cover for a visitor', async () => {
  const { press, tick, type, see, goOn, pickDay, openProduct, pay } = await openApp({
    signedIn: false,
    family: [{ first_name: 'Ana', age: 66, residence: 'BR' }],
  });
  await press(/Log in/);
  await type('Enter your e-mail', login.email);
  await type('Password', login.password);
  await press('Login');

  await openProduct('toptab:p:travel', 'vtc:title', 'visitors_insurance:title');
  await tick('Ana');
  await goOn();
  for (const { headerContent, type: kind, answers } of visitorHealth('').questions) {
    await see(headerContent!.en!);
    await press(kind === 'confirm' ? answers[0]!.text.en! : 'no');
  }
  await pickDay(inDays(5));
  await pickDay(inDays(12));
  await goOn();
  await tick('$100,000', 'radio');
  await goOn();
  await pay();
});
