import { groupLifeAmounts, initialAmount, lifeOfferAmounts } from './groupAmounts';
import { nextOffer } from './nextOffer';

const campaign = {
  areQuestionsRequired: false,
  isIgnoreCampaignPeriod: false,
  isHealthCheckPassed: false,
  isOver55: false,
};
const asked = { isIgnoreCampaignPeriod: true };

test.each([
  [{ areQuestionsRequired: true, isOver55: true }, [50, 75, 100], 100, [50, 75, 100]],
  [{ ...asked, isHealthCheckPassed: true }, [50, 75, 100], 100, [50]],
  [{ ...asked, isOver55: true }, [25], 25, [25]],
  [asked, [50], 50, [50]],
  [{ isOver55: true }, [25, 100], 25, [25]],
  [{}, [50, 100], 50, [50]],
])('group life with %j comes in thousands of %j', (change, amounts, initial, offered) => {
  const standing = { ...campaign, ...change };
  const inDollars = (thousands: number) => thousands * 1000;
  expect(groupLifeAmounts(standing)).toEqual({
    amounts: amounts.map(inDollars),
    initial: inDollars(initial),
  });
  expect(lifeOfferAmounts(standing)).toEqual(offered.map(inDollars));
});

test.each([
  [[250, 200, 50], 200],
  [[250, 150, 50], 150],
  [[250], 250],
  [[], null],
])('of the priced amounts %j, with 200 recommended, %s is chosen at first', (amounts, chosen) => {
  const rows = amounts.map((id) => ({ id }));
  expect(initialAmount(rows, 200)).toBe(chosen);
});

const all = ['IA_LIFE', 'IA_CI', 'IA_ADD'];

test.each([
  ['group-life-insurance', all, undefined, 'CIUpsell'],
  ['group-life-insurance', ['IA_LIFE', 'IA_ADD'], undefined, 'ADDUpsell'],
  ['group-life-insurance', ['IA_LIFE', 'IA_CI'], 'CIUpsell', undefined],
  ['critical-illness-insurance', all, undefined, 'LifeUpsell'],
  ['critical-illness-insurance', all, 'LifeUpsell', 'ADDUpsell'],
  ['term-life-insurance', all, undefined, 'ADDUpsell'],
  ['term-life-insurance', all, 'ADDUpsell', undefined],
  ['accident-insurance', all, undefined, undefined],
] as const)('%s, eligible for %j, offers after %s: %s', (flowType, eligible, after, offer) => {
  expect(nextOffer(flowType, eligible, after)).toBe(offer);
});
