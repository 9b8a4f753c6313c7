import type { FastifyInstance } from 'fastify';
import type { EligibilityResponse } from '../src/domain/eligibility';
import type { BillingOption, CreditCard, ShoppingCart } from '../src/domain/payments';
import type { PersonPricing } from '../src/domain/pricing';
import type { ProviderQuestion, ProviderQuestionnaire } from '../src/domain/questionnaires';
import type { summaryOf } from './summary';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const amounts =
  /^(price|tax|total|totalPreTax|total_amount|tax_amount|charged_price|credit_balance|recommended_coverage|limit|value|amount|down_payment|deductible|preExistingCondition|cancelForAnyReason)$/;

/** Null for what is absent, and amounts as texts. */
const inOtherWords = (value: unknown, name = ''): unknown => {
  if (value === undefined) return null;
  if (typeof value === 'number' && amounts.test(name)) return String(value);
  if (Array.isArray(value)) return value.map((entry) => inOtherWords(entry));
  if (!isRecord(value) || name === 'meta') return value;
  return Object.fromEntries(
    Object.entries(value).map(([field, inner]) => [field, inOtherWords(inner, field)]),
  );
};

/** Changes each record of a list. */
const each =
  <Entry, Other extends object>(change: (record: Entry) => Other) =>
  (usual: Entry[]) =>
    usual.map(change);

const withoutUntold = (record: Fields) =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, value === '' ? undefined : value]),
  );

const isFree = ({ pricing }: PersonPricing) => pricing.every(({ price }) => price === 0);

/** Whoever is included has no price, null in its place, or no plans. */
const withoutPriceOfIncluded = (reply: PersonPricing[]) =>
  reply.map((entry, place) => {
    if (!isFree(entry)) return entry;
    if (place % 3 === 1) return { ...entry, pricing: [] };
    const price = place % 3 === 2 ? null : undefined;
    return {
      ...entry,
      pricing: entry.pricing.map(({ price: _, ...item }) => ({ ...item, price })),
    };
  });

/** Each plan lists only the optional coverages that it includes. */
const withoutOptions = each(({ pricing, ...entry }: PersonPricing) => ({
  ...entry,
  pricing: pricing.map(({ options = {}, ...plan }) => ({
    ...plan,
    options: Object.fromEntries(Object.entries(options).filter(([, value]) => value)),
  })),
}));

/** A question that has only a heading has only a text instead. */
const withoutHeading = ({ headerContent, content, ...question }: ProviderQuestion) =>
  content ? { ...question, headerContent, content } : { ...question, content: headerContent };

/** Nothing due has no total, credits are a discount, and whoever has questions to answer also has a notice to confirm. */
const inOtherSums = (cart: ReturnType<typeof summaryOf>) => {
  if (!('pricing_details' in cart)) return { ...cart, pricing_details: null };
  const { pricing_details: prices, questionnaires } = cart;
  const { total, gift_card: credits } = prices;
  const notices = questionnaires.slice(0, 1).map((asked) => ({
    ...asked,
    questionnaire_friendly_id: 'life_notice',
  }));
  return {
    ...cart,
    pricing_details: {
      ...prices,
      total: total.value ? total : null,
      gift_card: credits && { ...credits, value: -credits.value },
    },
    questionnaires: [...questionnaires, ...notices],
  };
};

/** By request. The first that fits makes the other form from the usual one. */
const forms: [request: RegExp, of: (usual: never) => unknown][] = [
  [/^GET .*\/(user|travellers)$/, each(withoutUntold)],
  // The payment service's record of a card is only there if a wallet made it.
  [
    /^GET .*\/card$/,
    each(({ stripe_obj, ...card }: CreditCard) =>
      stripe_obj.tokenization_method ? { ...card, stripe_obj } : card,
    ),
  ],
  // Of persons there may be nothing to tell.
  [
    /^GET .*\/eligibility\/MSI\//,
    ({ persons, ...others }: EligibilityResponse) =>
      persons.some((person) => person.is_already_covered) ? { ...others, persons } : others,
  ],
  [
    /^GET .*\/questionnaire\/(OCCIDENTAL_LIFE|AIG_USA)\//,
    ({ questions, ...others }: ProviderQuestionnaire) => ({
      ...others,
      questions: questions.map(withoutHeading),
    }),
  ],
  [/^GET .*\/life_notice$/, ({ questions: _, ...others }: ProviderQuestionnaire) => others],

  // What visitors pay together names nobody.
  [
    /^POST .*\/lloyds-[^/]+\/pricing\/quote$/,
    ([payer]: PersonPricing[]) => [{ ...payer, personId: undefined }],
  ],
  // Children who all pay have the first one's price.
  [
    /^POST .*\/kids\/pricing\/quote$/,
    (usual: PersonPricing[]) =>
      usual.some(isFree) ? withoutPriceOfIncluded(usual) : usual.slice(0, 1),
  ],
  [
    /^POST .*\/renter-msi\/pricing\/quote$/,
    (usual: PersonPricing[]) => withoutPriceOfIncluded(withoutOptions(usual)),
  ],
  [
    /^POST .*\/pricing\/quote$/,
    (usual: PersonPricing[] | object) =>
      Array.isArray(usual) ? withoutPriceOfIncluded(usual) : usual,
  ],
  [/^GET .*\/quote-summary\/\d+$/, inOtherSums],
  [
    /^GET .*\/billing-options\/\d+$/,
    each(({ data, ...option }: BillingOption) => ({
      ...option,
      data: { ...data, down_payment: undefined },
    })),
  ],

  // Without height and weight there is no index to tell.
  [/^POST .*\/health-info$/, ({ bmi }: { bmi: number | null }) => (bmi === null ? 'OK' : { bmi })],
  // A new cart has only its id.
  [/^POST .*\/shopping-cart$/, ({ id }: ShoppingCart) => ({ id })],
  // What was added has no id yet.
  [/^POST .*\/(card|travellers|property|interested-parties|beneficiaries)$/, () => 'OK'],
  // What was updated isn't repeated.
  [/^PUT /, () => ({})],
];

/** Answers every call in another form than usual. The agency's own server can use any of them. */
export const otherForms = (api: FastifyInstance) => {
  api.addHook('preSerialization', async ({ method, url }, { statusCode }, usual) => {
    // A refusal says why.
    if (statusCode >= 400) return usual;
    const request = `${method} ${url.replace(/\?.*|\/$/g, '')}`;
    const [, of] = forms.find(([fitting]) => fitting.test(request)) ?? [];
    return inOtherWords(of ? of(usual as never) : usual);
  });
  // A reply that has nothing to say is a word.
  api.addHook('onSend', async (_, reply, payload) => {
    if (payload !== undefined) return payload;
    reply.status(200).type('text/plain');
    return 'OK';
  });
};
