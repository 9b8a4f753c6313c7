import { describePlan, isPayable } from './paymentPlans';

const data = {
  ...{ is_recurring: true, content_type: 'RECURRING' },
  ...{ down_payment: 240.1, instalments: 10, amount: 120, instalment_fee: 0 },
};

test('A plan is described with its figures, a fee of nothing included', () => {
  expect(
    describePlan(
      '{down_payment}, {instalments} x {amount}, fee {instalment_fee}',
      data,
      (amount) => `$${amount}`,
    ),
  ).toBe('$240.1, 10 x $120, fee $0');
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
  expect(offered.map(isPayable)).toEqual([true, false, false]);
});
