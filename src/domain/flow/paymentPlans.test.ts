import { describePlan } from './paymentPlans';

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
