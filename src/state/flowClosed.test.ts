import { flowClosed } from './flowClosed';
import { reducers, store, type RootState } from './store';
import { isRecord } from '@/domain/records';

const entriesOf = (value: unknown) => (isRecord(value) ? Object.entries(value) : []);

/** The same state with something in every field. */
const filled = (value: unknown): unknown =>
  entriesOf(value).length > 0
    ? Object.fromEntries(entriesOf(value).map(([name, field]) => [name, filled(field)]))
    : 'left over';

const leftIn = (value: unknown): string[] =>
  entriesOf(value).flatMap(([name, field]) =>
    field === 'left over' ? name : leftIn(field).map((inner) => `${name}.${inner}`),
  );

test('no answer stays for the next purchase, though loaded questions do', () => {
  const answered = filled(store.getState()) as RootState;
  store.replaceReducer(() => answered);
  store.replaceReducer(reducers);
  flowClosed();
  const { newPolicy, answers, questionnaire } = store.getState();
  const isQuestion = (name: string) => /question(s|naires)?$|QuesionsRequired$/i.test(name);
  expect(leftIn({ newPolicy, answers, questionnaire }).filter((name) => !isQuestion(name))).toEqual(
    // No flow fills these.
    [
      'navigatedFrom',
      'travellerAnswers',
      'pet.answers',
      'renter.answers',
      'travel.userAnswers',
    ].map((name) => `questionnaire.${name}`),
  );
});
