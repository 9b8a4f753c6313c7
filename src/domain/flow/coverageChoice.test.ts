import { chosenPlanOf, totalOf } from './coverageChoice';
import type { PriceItem } from '@/domain/pricing';

const plan = (limit: number, price: number) =>
  ({ planCode: 'VTC_1', price, tax: 0.2, coverageLimits: [{ limit }] }) as PriceItem;
const plans = [plan(25_000, 10.1), plan(50_000, 20.1), plan(100_000, 30.1)];

test.each([
  ['nothing was ticked', plans, undefined, 20.3],
  ['a plan was ticked', plans, plans[0], 10.3],
  ['its amount was ticked for other dates', plans, plan(100_000, 99), 30.3],
  ['the amount ticked before is no longer offered', plans, plan(150_000, 99), 20.3],
  ['the new prices haven’t come', [], plan(100_000, 99), 0],
])('The total is a current price when %s', (_, offered, answer, total) => {
  expect(totalOf(chosenPlanOf(offered, answer, 1))).toBe(total);
});
