import { inDays } from '../journeys/support/texts';
import { quotesOf } from '../server/quotes';
import { openApp } from './support/app';

test('A US resident of 62 answers the health questions and buys pandemic cover', async () => {
  const app = await openApp({ country: 'US', age: 62 });
  const { answerQuestions, begin, press, see, goOn, pickDay, pay, account } = app;
  await begin('pandemic');
  await pickDay(inDays(3));
  await press(/^Confirm/i);
  await answerQuestions('pandemicOver59', { PandemicSmokingQuestion: { choose: 'I smoke' } });
  await press('covid_coverage:p:see_full_list');
  await see('covid_coverage_detail:p:title');
  await press('button:close');
  await goOn();
  await pay();

  const questionnaires = [{ data: { answers: ['q1a1'] } }, { data: { answers: ['q2a2', 'q1a2'] } }];
  expect(quotesOf(account)).toMatchObject([{ request: { questionnaires } }]);
});
