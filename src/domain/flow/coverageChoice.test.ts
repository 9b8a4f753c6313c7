/*
 * Checks that the chosen plan comes from the plans on offer, even when the customer's answer
 * carries an outdated price.
 */
import { chosenPlanOf, recommendedPlanOf } from './coverageChoice';

const plan = (limit: number, price: number) => ({
  planCode: 'VTC_1',
  price,
  coverageLimits: [{ limit }],
});
const [small, recommended, large] = [plan(25_000, 10.1), plan(50_000, 20.1), plan(100_000, 30.1)];
const plans = [small, recommended, large];

// The plan at 99 is a new object, so only its amount can match: 100,000 finds the current 30.1,
// while 150,000 falls back to the recommendation.
test.each([
  ['nothing was ticked', plans, undefined, 20.1],
  ['a plan was ticked', plans, small, 10.1],
  ['its amount was ticked for other dates', plans, plan(100_000, 99), 30.1],
  ['the amount ticked before is no longer offered', plans, plan(150_000, 99), 20.1],
  ['a smaller amount has no price', [recommended, large], undefined, 20.1],
  ['the recommended amount has no price', [small, large], undefined, 10.1],
  ['the new prices haven’t come', [], plan(100_000, 99), undefined],
])('The price is a current one when %s', (_, offered, answer, price) => {
  // Place 1 counts among all plans, so dropping the small one doesn't shift the recommendation to
  // the large one.
  const marked = recommendedPlanOf(offered, plans, 1);
  expect([recommended, undefined]).toContain(marked);
  expect(chosenPlanOf(offered, answer, marked)?.price).toBe(price);
});
