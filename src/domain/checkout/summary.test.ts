/*
 * Covers three decisions made from a server's cart: whether it is already paid, whether the rest
 * of a partly refused cart is paid, and how a value in it reads as text. The refusal cases go
 * through the real parser first, so they also depend on how it renames fields and drops amounts
 * without a value.
 */
import { paymentSucessfull, type CartReply } from './finishedPurchase';
import { isPartlyPaid, QuoteSummaryDTO, type SummaryValue } from './quoteSummary';
import { summaryValueText } from './summaryValue';

/**
 * Has no price and no sign of a purchase, so each row's outcome comes from what that row adds.
 */
const policy = { policy_id: 1, provider_friendly_id: 'IA', product_group_id: 'life' };

// A total of 0 or null passes the first check, which stops only at a total that is truthy, but
// both still count as prices, so the cart is unpaid. Insured names or recurring payment info
// outweigh prices, yet not a truthy total.
test.each<[string, CartReply, boolean]>([
  ['policies without prices', { policies: [policy] }, true],
  ['prices without a total', { policies: [policy], pricing_details: {} }, true],
  ['a total of null', { policies: [policy], pricing_details: { total: null } }, false],
  ['a total', { policies: [policy], pricing_details: { total: { value: 5 } } }, false],
  ['a total of 0', { policies: [policy], pricing_details: { total: 0 } }, false],
  ['a premium', { policies: [policy], pricing_details: { premium: { value: 5 } } }, false],
  ['credits', { policies: [policy], pricing_details: { gift_card: { value: 5 } } }, false],
  ['a price', { policies: [{ ...policy, total: { value: 5 } }], pricing_details: {} }, false],
  [
    'a premium, as it is when bought',
    {
      policies: [{ ...policy, insured_names: ['Marie Roy'] }],
      pricing_details: { premium: { value: 5 } },
    },
    true,
  ],
  ['no policies', { policies: [] }, false],
  ['prices of null', { policies: [policy], pricing_details: null }, false],
  [
    'prices of null, as it is when bought',
    { policies: [{ ...policy, insured_names: ['Marie Roy'] }], pricing_details: null },
    true,
  ],
  [
    'a total of null, as it is when bought',
    { policies: [policy], pricing_details: { total: null }, recurring_payment_info: [] },
    true,
  ],
])('a cart with %s: paid is %s', (_, reply, isPaid) => {
  expect(paymentSucessfull(reply)).toBe(isPaid);
});

// Even the pricing details are left out here: the parser reads them as an empty object, and
// missing lists become empty ones.
test('a summary can be read however little the server sends', () => {
  expect(
    QuoteSummaryDTO.parseQuoteSummaryInputServiceToQuoteSummary({ policies: [policy] }),
  ).toMatchObject({
    policies: [{ policyId: 1, autoRenew: {}, beneficiaries: [], address: { detail: {} } }],
    pricingDetails: { customField: [] },
  });
});

const parse = QuoteSummaryDTO.parseQuoteSummaryInputServiceToQuoteSummary;

type Offer = { total?: { value: number }; payment_failure?: boolean };
const costs = (value: number): Offer => ({ total: { value } });
const refused = (value: number): Offer => ({ ...costs(value), payment_failure: true });

// The cost, with and without tax, is compared with the refused policies and with all of them;
// exactly one must match for an answer. Credits are added back whatever their sign: 15 and -5 give
// 20, the refused price. A total of 20.01 is one cent off, which one policy allows. With 99 and a
// tax of 9, 99 fits all and 90 fits the refused one, so nobody can tell. Instalments of 120 fit
// neither 1200 nor 1220.
test.each<
  [
    string,
    Offer[],
    Partial<Record<'total' | 'gift_card' | 'sales_tax', number>>,
    boolean | undefined,
  ]
>([
  ['no refusal', [costs(90), costs(20)], { total: 110 }, false],
  ['a refusal of all', [refused(90), refused(20)], { total: 110 }, false],
  ['a refusal', [costs(90), refused(20)], { total: 20 }, true],
  ['a refusal and credits', [costs(90), refused(20)], { total: 15, gift_card: 5 }, true],
  ['a refusal and a discount', [costs(90), refused(20)], { total: 15, gift_card: -5 }, true],
  ['a refusal, a cent off', [costs(90), refused(20)], { total: 20.01 }, true],
  ['a refusal, taxed', [costs(90), refused(20)], { total: 21, sales_tax: 1 }, true],
  ['an offer after a refusal', [refused(90), costs(20)], { total: 110 }, false],
  ['an offer after a part', [refused(90), costs(70), costs(20)], { total: 110 }, undefined],
  [
    'an offer for as much as the tax',
    [refused(90), costs(9)],
    { total: 99, sales_tax: 9 },
    undefined,
  ],
  ['instalments', [refused(1200), costs(20)], { total: 120 }, undefined],
  ['no prices', [{ payment_failure: true }, {}], { total: 20 }, undefined],
])('a cart with %s: the rest is paid, due, or nobody can tell', (_, offers, amounts, expected) => {
  const summary = parse({
    policies: offers.map((offer) => ({ ...policy, ...offer })),
    pricing_details: Object.fromEntries(
      Object.entries(amounts).map(([name, value]) => [name, { value }]),
    ),
  });
  expect(isPartlyPaid(summary)).toBe(expected);
});

// Text with a currency is money only if it reads as a number: "12.50" does, "Included" doesn't.
// Zero gives an empty text with or without an object around it.
test.each<[SummaryValue, string]>([
  ['i18n:ongoing', 'ongoing'],
  [3, '3'],
  [0, ''],
  [null, ''],
  [{ value: 12.5 }, '12.5 dollars'],
  [{ value: 0 }, ''],
  [{ value: '12.50', currency_code: 'CAD' }, '12.50 dollars'],
  [{ value: 'i18n:free', suffix: 'i18n:per_month' }, 'free per_month'],
  [{ value: 'free' }, 'free'],
  [{ value: 'Included', currency_code: 'CAD' }, 'Included'],
])('a summary shows %j as "%s"', (value, expected) => {
  // A missing suffix must come back empty, or the joined text would end in "undefined".
  const i18n = (text: unknown) => String(text ?? '').replace('i18n:', '');
  const money = ({ value: amount }: { value?: unknown }) => `${amount} dollars`;
  expect(summaryValueText(value, { i18n, money })).toBe(expected);
});
