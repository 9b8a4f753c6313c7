import { aged, canada, today, usa } from './fixtures';
import { medicalEntries } from './medicalEntries';
import { afterFamilyQuestion, nextStep, type NextStep } from './nextStep';
import type { FlowType } from '@/domain/flowTypes';
import type { PolicyTraveller, Traveller, User } from '@/domain/people';
import type { TravellerInfo } from '@/domain/questionnaires';

beforeAll(() => jest.useFakeTimers({ now: today }));
afterAll(() => jest.useRealTimers());

const family = [aged(8), aged(35), aged(40)];
const asked = { id: 65, questionsIncomplete: false } as Traveller;

const decide = (
  country: typeof canada | typeof usa,
  flowType: FlowType,
  travellers: PolicyTraveller[],
  earlier: TravellerInfo[] = [],
) => {
  const party = { country, flowType, travellers, isSold: (place: string) => place !== 'WA' };
  const account = { user: { id: 1 } as User, members: [asked] };
  return nextStep({ ...party, entries: medicalEntries(party, account, earlier) });
};

test.each<[string, typeof canada | typeof usa, FlowType, PolicyTraveller[], NextStep]>([
  ['one', canada, 'covid-insurance', [aged(65)], { route: 'TripDates' }],
  ['several', canada, 'covid-insurance', family, { ask: 'pandemicFamily' }],
  ['family', canada, 'tripint', family, { route: 'TripDates' }],
  ['without saved answers', canada, 'tripcanint', [aged(70)], { route: 'TripDates' }],
  ['family', canada, 'single-trip', family, { ask: 'family' }],
  ['three over 20', canada, 'single-trip', [aged(22), aged(35), aged(40)], { route: 'LeftCanada' }],
  ['59', canada, 'single-trip', [aged(59)], { route: 'LeftCanada' }],
  ['saved answers', canada, 'single-trip', [aged(65)], { route: 'TripViewAnswered' }],
  ['no saved answers', canada, 'single-trip', [aged(60)], { route: 'ModalOveragePrompt' }],
  ['family and 61', canada, 'top-up', [...family, aged(61)], { route: 'ModalOveragePrompt' }],
  ['one', canada, 'multitrip-post-departure', [aged(30)], { route: 'DepartureDuration' }],
  ['70', usa, 'single-trip', [aged(70)], { route: 'TotalCost', flowType: 'velko-usa-plus' }],
  [
    'one from New York',
    usa,
    'single-trip',
    [aged(30, 'NY')],
    { route: 'TotalCost', flowType: 'velko-usa-plus' },
  ],
  ['elsewhere', usa, 'single-trip', [aged(30, 'WA')], { route: 'OutsideUsa' }],
  [
    '80, not served',
    usa,
    'single-trip',
    [aged(80, 'WA')],
    { route: 'NoServiceAreaUS', isFinal: true },
  ],
  [
    'not served',
    usa,
    'trip-protection',
    [aged(30, 'WA')],
    { route: 'NoServiceAreaUS', isFinal: true },
  ],
  ['served', usa, 'trip-protection', [aged(30), aged(8, 'WA')], { route: 'TotalCost' }],
  ['family', usa, 'covid-insurance', family, { ask: 'pandemicFamily' }],
])('%s, %j, %s', (_, country, flowType, travellers, expected) => {
  expect(decide(country, flowType, travellers)).toEqual(expected);
});

test.each([
  ['top-up', 'SamePlanTravellers'],
  ['post-departure', 'DepartureDuration'],
  ['multitrip-post-departure', 'LeftCanada'],
] as const)('after the family question of %s', (flowType, route) => {
  expect(afterFamilyQuestion(flowType)).toBe(route);
});

test.each([65, 'user-65'])('everybody over 59 who travels is asked, also holder %s', (id) => {
  const party = {
    country: canada,
    flowType: 'single-trip',
    travellers: [aged(70, 'ON', 0), aged(30), aged(65)],
  } as const;
  // The holder's number can also be a traveller's: they are told apart.
  const account = { user: { id } as User, members: [asked] };
  const first = medicalEntries(party, account, []);
  expect(first).toMatchObject([
    { id: 65, isTraveller: true, questionsIncomplete: false, questionnaireConfirm: false },
    { id, isTraveller: false, questionsIncomplete: true, questionnaireConfirm: false },
  ]);

  const answered = first.map((entry) => ({
    ...entry,
    questionsIncomplete: false,
    questionnaireConfirm: true,
  }));
  const later = { ...party, travellers: [aged(70, 'ON', 0)] };
  expect(medicalEntries(later, account, answered)).toMatchObject([
    { isTraveller: false, questionsIncomplete: false, questionnaireConfirm: true },
  ]);
});
