import { chosenPlanOf } from './coverageChoice';

const plan = (limit: number, price: number) => ({
  planCode: 'VTC_1',
  price,
  coverageLimits: [{ limit }],
});
const plans = [plan(25_000, 10.1), plan(50_000, 20.1), plan(100_000, 30.1)];

test.each([
  ['nothing was ticked', plans, undefined, 20.1],
  ['a plan was ticked', plans, plans[0], 10.1],
  ['its amount was ticked for other dates', plans, plan(100_000, 99), 30.1],
  ['the amount ticked before is no longer offered', plans, plan(150_000, 99), 20.1],
  ['only one amount has a price', plans.slice(2), undefined, 30.1],
  ['the new prices haven’t come', [], plan(100_000, 99), undefined],
])('The price is a current one when %s', (_, offered, answer, price) => {
  expect(chosenPlanOf(offered, answer, 1)?.price).toBe(price);
});
