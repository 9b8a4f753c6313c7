import { paymentSucessfull, type CartReply } from './finishedPurchase';
import { QuoteSummaryDTO, type SummaryValue } from './quoteSummary';
import { summaryValueText } from './summaryValue';

const policy = { policy_id: 1, provider_friendly_id: 'IA', product_group_id: 'life' };

test.each<[string, CartReply, boolean]>([
  ['policies without prices', { policies: [policy] }, true],
  ['prices without a total', { policies: [policy], pricing_details: {} }, true],
  ['a total of null', { policies: [policy], pricing_details: { total: null } }, false],
  ['a total', { policies: [policy], pricing_details: { total: { value: 5 } } }, false],
  ['no policies', { policies: [] }, false],
])('a cart with %s: paid is %s', (_, reply, isPaid) => {
  expect(paymentSucessfull(reply)).toBe(isPaid);
});

test('a summary can be read however little the server sends', () => {
  expect(
    QuoteSummaryDTO.parseQuoteSummaryInputServiceToQuoteSummary({ policies: [policy] }),
  ).toMatchObject({
    policies: [{ policyId: 1, autoRenew: {}, beneficiaries: [], address: { detail: {} } }],
    pricingDetails: { customField: [] },
  });
});

test.each<[SummaryValue, string]>([
  ['i18n:ongoing', 'ongoing'],
  [3, '3'],
  [0, ''],
  [null, ''],
  [{ value: 12.5 }, '12.5 dollars'],
  [{ value: 0 }, ''],
  [{ value: 'i18n:free', suffix: 'i18n:per_month' }, 'free per_month'],
  [{ value: 'free' }, 'free'],
])('a summary shows %j as "%s"', (value, expected) => {
  const i18n = (text: unknown) => String(text ?? '').replace('i18n:', '');
  const money = ({ value: amount }: { value?: unknown }) => `${amount} dollars`;
  expect(summaryValueText(value, { i18n, money })).toBe(expected);
});
