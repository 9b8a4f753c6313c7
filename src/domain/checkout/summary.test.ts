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

const parse = QuoteSummaryDTO.parseQuoteSummaryInputServiceToQuoteSummary;

type Offer = { total?: { value: number }; payment_failure?: boolean };
const costs = (value: number): Offer => ({ total: { value } });
const refused = (value: number): Offer => ({ ...costs(value), payment_failure: true });

test.each<
  [string, Offer[], Partial<Record<'total' | 'gift_card' | 'sales_tax', number>>, unknown[]]
>([
  ['nothing bought yet', [costs(90), costs(20)], { total: 110 }, [false, false]],
  ['a part that an agent has sold', [costs(90), costs(20)], { total: 20 }, [true, false]],
  ['a refusal', [costs(90), refused(20)], { total: 20 }, [true, false]],
  ['a refusal and credits', [costs(90), refused(20)], { total: 15, gift_card: 5 }, [true, false]],
  ['a refusal, taxed', [costs(90), refused(20)], { total: 21, sales_tax: 1 }, [true, false]],
  ['an offer after a refusal', [refused(90), costs(20)], { total: 110 }, [false, false]],
  [
    'an offer after a part',
    [refused(90), costs(70), costs(20)],
    { total: 110 },
    [false, true, false],
  ],
  [
    'two that cost the same',
    [refused(90), costs(20), costs(20)],
    { total: 110 },
    [false, undefined, undefined],
  ],
  ['instalments', [refused(1200), costs(20)], { total: 120 }, [false, undefined]],
  ['an offer without a price', [refused(90), {}], { total: 110 }, [false, undefined]],
  ['no prices', [{ payment_failure: true }, {}], { total: 20 }, [false, undefined]],
])('a cart with %s: what is bought is known or not', (_, offers, amounts, expected) => {
  const { policies } = parse({
    policies: offers.map((offer) => ({ ...policy, ...offer })),
    pricing_details: Object.fromEntries(
      Object.entries(amounts).map(([name, value]) => [name, { value }]),
    ),
  });
  expect(policies?.map(({ isBought }) => isBought)).toEqual(expected);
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
