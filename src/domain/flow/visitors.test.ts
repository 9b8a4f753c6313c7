import { isVisitingFamily, visitorsPricing, visitorsQuote } from './visitors';

test.each<[ages: number[], isFamily: boolean]>([
  [[45, 43, 12, 20], true],
  [[18, 69, 0], true],
  [[45, 43, 12, 21], false],
  [[30, 32, 35], false],
  [[12, 21, 45, 43], false],
  [[45, 70, 12], false],
  [[45, 12], false],
])('people of %j chosen in this order are a family: %s', (ages, isFamily) => {
  expect(isVisitingFamily(ages.map((age, id) => ({ id, age })))).toBe(isFamily);
});

const coverage = { planCode: 'VTC_1', price: 90, coverageLimits: [{ limit: 50000 }] };
const insured_selection = [{ traveller_id: 4 }, { traveller_id: 3 }];

test('A visit is priced and quoted for a family, a Super Visa without an end', () => {
  const visit = { effective_date: '2027-03-05', expiry_date: '2027-04-04' };
  expect(visitorsPricing({ calendar: visit, insured_selection, family: true })).toEqual({
    ...visit,
    price_group: 'FAMILY',
    insured_persons: insured_selection,
  });

  const calendar = { effective_date: '2027-03-05' };
  const health = { code: 'SUPER-VISA-1', answers: ['q1a2'] };
  expect(visitorsQuote({ calendar, insured_selection, coverage }, health)).toEqual({
    effective_date: '2027-03-05',
    insured_persons: [4, 3].map((traveller_id) => ({
      traveller_id,
      plans: [{ plan_code: 'VTC_1', coverage: 50000 }],
    })),
    questionnaires: [
      { code: 'SUPER-VISA-1', data: { language: 'en', version: 1, answers: ['q1a2'] } },
    ],
  });
});
