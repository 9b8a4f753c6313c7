import { aged, canada, today, usa } from './fixtures';
import { hindranceOf, judgeTick, standingOf, type Party, type TravelPerson } from './selection';

beforeAll(() => jest.useFakeTimers({ now: today }));
afterAll(() => jest.useRealTimers());

const party = (changes: Partial<Party>): Party => ({
  country: canada,
  flowType: 'single-trip',
  travellers: [],
  isSold: (place) => place !== 'NU' && place !== 'WA',
  ...changes,
});
const holder = (age: number, province = 'ON'): TravelPerson => aged(age, province, 0);
const pandemic = { flowType: 'covid-insurance' } as const;
const ontarian = { travellers: [aged(40)] };
const unasked = { ...aged(70, 'QC'), questionsIncomplete: true };

test.each<[string, TravelPerson, Partial<Party>, ReturnType<typeof judgeTick>]>([
  ['the first person', aged(30, 'QC'), {}, 'added'],
  ['somebody from the same province', aged(62), ontarian, 'added'],
  ['somebody from another province', aged(30, 'QC'), ontarian, 'otherProvince'],
  ['the holder from another province', holder(30, 'QC'), ontarian, 'otherProvince'],
  ['a province without cover', aged(62, 'NU'), {}, 'notServed'],
  ['pandemic cover, from another province', aged(30, 'QC'), { ...pandemic, ...ontarian }, 'added'],
  ['the same, the holder', holder(30, 'QC'), { ...pandemic, ...ontarian }, 'otherProvince'],
  ['the same, health not told', unasked, { ...pandemic, ...ontarian }, 'otherProvince'],
  ['USA, 79', aged(79, 'TX'), { country: usa }, 'added'],
  ['USA, 80', aged(80, 'TX'), { country: usa }, 'notServed'],
  ['USA, the holder is 80', holder(80, 'TX'), { country: usa }, 'added'],
  ['USA, a state without cover, first', aged(30, 'WA'), { country: usa }, 'added'],
  [
    'USA, a state without cover, third',
    aged(30, 'WA'),
    { country: usa, travellers: [aged(8, 'WA'), aged(9, 'WA')] },
    'added',
  ],
])('ticking %s', (_, person, changes, expected) => {
  expect(judgeTick(person, party(changes))).toBe(expected);
});

test.each<[string, Partial<Party>, ReturnType<typeof hindranceOf>]>([
  ['Canada, four adults', { travellers: [aged(30), aged(31), aged(32), aged(66)] }, undefined],
  ['USA, 18, 18 and 17', { country: usa, travellers: [aged(18), aged(18), aged(17)] }, undefined],
  [
    'USA, three adults',
    { country: usa, travellers: [aged(18), aged(19), aged(66)] },
    'threeAdults',
  ],
  ['USA, 66 with a child', { country: usa, travellers: [aged(66), aged(8)] }, 'olderCompanion'],
  ['USA, 66 alone', { country: usa, travellers: [aged(66)] }, undefined],
  ['pandemic, one', { ...pandemic, travellers: [aged(70)] }, undefined],
  ['pandemic, two', { ...pandemic, travellers: [aged(30), aged(8)] }, 'pandemicFamily'],
  ['pandemic, family', { ...pandemic, travellers: [aged(10), aged(35), aged(40)] }, undefined],
  ['too old', { ...pandemic, travellers: [aged(10), aged(35), aged(61)] }, 'pandemicFamily'],
  ['no child', { ...pandemic, travellers: [aged(21), aged(35), aged(40)] }, 'pandemicFamily'],
  [
    'under two roofs',
    { ...pandemic, travellers: [aged(10), aged(35), aged(40, 'QC')] },
    'pandemicFamily',
  ],
])('together: %s', (_, changes, expected) => {
  expect(hindranceOf(party(changes))).toBe(expected);
});

const covered = {
  id: 30,
  display_name: 'Ana Roy',
  age: 30,
  province: 'TX',
  relationship: null,
  is_eligible: true,
  is_hidden: false,
  is_already_covered: true,
  questionnaires: [],
  messages: [],
};

test.each<[string, Partial<TravelPerson>, Partial<Party>, ReturnType<typeof standingOf>]>([
  ['no pandemic cover wanted', aged(90), {}, 'selectable'],
  ['76', aged(76), pandemic, 'ineligible'],
  ['nothing known', {}, pandemic, 'selectable'],
  ['can buy it', { eligibleProducts: ['PANDEMIC'] }, pandemic, 'selectable'],
  ['has it already', { eligibleProducts: [] }, pandemic, 'insured'],
  ['lives where it isn’t sold', { eligibleProducts: [], province: 'NU' }, pandemic, 'ineligible'],
  ['has it already in the USA', {}, { ...pandemic, country: usa }, 'insured'],
  ['someone else has it', { id: 5 }, { ...pandemic, country: usa }, 'selectable'],
])('somebody: %s', (_, person, changes, expected) => {
  const everybody = {
    party: party(changes),
    pandemicCode: 'PANDEMIC',
    eligibility: [covered],
  };
  expect(standingOf({ ...aged(30), ...person }, everybody)).toBe(expected);
});
