import { replacementQuestions } from './accident/replacementQuestions';
import { applicantQuestions } from './applicantQuestions';
import { healthQuestions } from './healthQuestions';
import { branchesOf } from '@/presentation/components/flowPages/questionRows';
import { resetQuote } from '@/state/flowClosed';
import { selectUSAnswers } from '@/state/rules/questionnaires';
import { updateLifeProvider } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

const pages = { ...applicantQuestions, ...healthQuestions, ...replacementQuestions };
type Route = keyof typeof pages;

/** Answers a page as its screen would, and returns where that leads. "q7a2" presses the second of two buttons. */
const answer = (route: Route, ...codes: string[]) => {
  const { row } = pages[route]();
  const page = () => ({ state: store.getState(), strings: () => '', codes });
  if ('questions' in row && row.knockOut?.if(page())) return row.knockOut.to;
  const step = 'answers' in row ? row.answers[codes[0]!.endsWith('a1') ? 0 : 1] : row;
  for (const action of [step.store?.(page()) ?? []].flat()) store.dispatch(action);
  return branchesOf(step.next).find((branch) => branch.if(page()))?.to;
};
const stored = () => Object.values(selectUSAnswers(store.getState())).flat();
const declined = { decline: 'BindingStop' };

const tag = (weight: number, isSmoker: boolean) =>
  store.dispatch(
    updateLifeProvider({
      'person.health_info.weight': weight,
      'person.health_info.is_smoker': isSmoker,
      'provider.min_weight': 110,
      'provider.max_weight': 250,
      'provider.max_weight_diabetes': 210,
    }),
  );

beforeEach(() => {
  resetQuote();
  tag(150, false);
});

const noneAnswers: Partial<Record<number, number>> = { 1: 8, 2: 4, 3: 3, 4: 6, 5: 5, 6: 6, 23: 7 };
const upTo = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, place) => first + place);

test.each([
  ['neither', [], [...upTo(1, 7), 13, ...upTo(21, 31)]],
  ['asthma', [7], [...upTo(1, 13), ...upTo(21, 31)]],
  ['diabetes', [13], [...upTo(1, 7), ...upTo(13, 31)]],
  ['both, and a family history', [7, 13, 31], upTo(1, 31)],
])('the health questions of somebody with %s', (_, yeses: number[], asked) => {
  const codeFor = (number: number) =>
    `q${number}a${noneAnswers[number] ?? (yeses.includes(number) ? 2 : 1)}`;
  let route: unknown = 'Q1_health_02';
  while (typeof route === 'string' && route in pages) {
    route = answer(route as Route, codeFor(parseInt(route.slice(1))));
  }
  expect(route).toBe('TermLifeCoverage');
  expect(stored()).toEqual(asked.map(codeFor));
});

test.each<[string, [Route, ...string[]][], string[]]>([
  [
    'no diabetes',
    [
      ['Q7_health_02', 'q7a1'],
      ['Q13_health_02', 'q13a2'],
      ['Q14_health_02', 'q14a1'],
      ['Q15_health_02', 'q15a1', 'q15a2'],
      ['Q13_health_02', 'q13a1'],
      ['Q21_health_02', 'q21a1'],
    ],
    ['q7a1', 'q13a1', 'q21a1'],
  ],
  [
    'no licence',
    [
      ['Occupation', 'q1a0:Nurse'],
      ['DoYouDrivesLicense', 'q5a1'],
      ['DrivesLicenseNumberWhichState', 'q6a36'],
      ['DrivesLicenseNumber', 'q7a0:D1234567'],
      ['DoYouDrivesLicense', 'q5a2'],
      ['ReasonNotHavingDrivesLicense', 'q8a3'],
    ],
    ['q1a0:Nurse', 'q5a2', 'q8a3'],
  ],
  [
    'no policy to replace',
    [
      ['InfoReplacement', 'q1a1'],
      ['InfoPolicy', 'q2a0:Acme', 'q2a1:', 'q2a2:'],
      ['InfoReplacement', 'q1a2'],
    ],
    ['q1a2'],
  ],
])('somebody who goes back and has %s after all takes back the follow-ups', (_, way, kept) => {
  for (const [route, ...codes] of way) answer(route, ...codes);
  expect(stored()).toEqual(kept);
});

test.each<[Route, string[]]>([
  ['Covid19Question', ['q1a2']],
  ['ReasonNotHavingDrivesLicense', ['q8a1', 'q8a2']],
  ['Q15_health_02', ['q15a1', 'q15a3']],
  ...[...upTo(1, 6), ...upTo(8, 12), 14, ...upTo(16, 30)].map((number): [Route, string[]] => [
    `Q${number}_health_02` as Route,
    [`q${number}a2`],
  ]),
])('%s declines %j and stores nothing', (route, codes) => {
  expect(answer(route, ...codes)).toEqual(declined);
  expect(stored()).toEqual([]);
});

test.each([
  [110, false, 'Q14_health_02'],
  [210, false, 'Q14_health_02'],
  [211, false, declined],
  [150, true, declined],
])('diabetes at %i pounds, smoker %s, leads to %j', (weight, isSmoker, next) => {
  tag(weight, isSmoker);
  expect(answer('Q13_health_02', 'q13a2')).toEqual(next);
  expect(stored()).toEqual(['q13a2']);
});
