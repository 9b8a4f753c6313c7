import { describePlan, isPayable } from './paymentPlans';

const data = {
  ...{ is_recurring: true, content_type: 'RECURRING' },
  ...{ down_payment: 240.1, instalments: 10, amount: 120, instalment_fee: 0 },
};

test.each([
  [{}, 'You pay $240.1, then 10 x $120. The fee is $0.'],
  [{ down_payment: null }, 'The fee is $0.'],
])('A plan with %j is described with the figures that it has', (change, expected) => {
  const template =
    'You pay {down_payment}, then {instalments} x {amount}. The fee is {instalment_fee}.';
  const plan = { ...data, ...change } as typeof data;
  expect(describePlan(template, plan, (amount) => `$${amount}`)).toBe(expected);
});

test('A plan that doesn’t say what it costs isn’t offered', () => {
  const option = (friendly_id: string, change: object) => ({
    meta: { friendly_id },
    data: { ...data, ...change },
  });
  const offered = [
    option('MONTHLY', {}),
    option('NOTHING_DUE', { down_payment: null }),
    option('ONCE', { amount: null }),
  ];
  expect(offered.map(isPayable)).toEqual([true, true, false]);
});
