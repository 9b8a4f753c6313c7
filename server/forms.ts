import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { EligibilityResponse } from '../src/domain/eligibility';
import type { CreditCard } from '../src/domain/payments';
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

const withoutQuestions = ({ questions: _, ...others }: ProviderQuestionnaire) => others;

/** Changes each record of a list. */
const each =
  <Entry>(change: (record: Entry) => object) =>
  (usual: Entry[]) =>
    usual.map(change);

/** The payment service's record of a card is only there if a wallet made it. */
const withoutServiceRecord = ({ stripe_obj, ...card }: CreditCard) =>
  stripe_obj.tokenization_method ? { ...card, stripe_obj } : card;

const withoutUntold = (record: Fields) =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, value === '' ? undefined : value]),
  );

/** Each plan lists only the optional coverages that it includes. */
const withoutOptions = (reply: PersonPricing[]) =>
  reply.map((entry) => ({
    ...entry,
    pricing: entry.pricing.map(({ options = {}, ...plan }) => ({
      ...plan,
      options: Object.fromEntries(Object.entries(options).filter(([, value]) => value)),
    })),
  }));

/** A question that has only a heading has only a text instead. */
const withoutHeading = ({ headerContent, content, ...question }: ProviderQuestion) =>
  content ? { ...question, headerContent, content } : { ...question, content: headerContent };

type Form = {
  method: string;
  path: RegExp;
  /** Makes another form from the usual one. */
  of: (usual: never) => unknown;
};

/** The first that fits a request counts. */
const forms: Form[] = [
  {
    method: 'GET',
    path: /\/questionnaire\/(OCCIDENTAL_LIFE|AIG_USA)\//,
    of: ({ questions, ...usual }: ProviderQuestionnaire) => ({
      ...usual,
      questions: questions.map(withoutHeading),
    }),
  },
  // Of persons there may be nothing to tell.
  {
    method: 'GET',
    path: /\/eligibility\/MSI\//,
    of: ({ persons, ...usual }: EligibilityResponse) =>
      persons.some((each) => each.is_already_covered) ? { ...usual, persons } : usual,
  },
  {
    method: 'POST',
    path: /\/renter-msi\/pricing\/quote$/,
    of: (usual: PersonPricing[]) => withoutPriceOfIncluded(withoutOptions(usual)),
  },
  // Without height and weight there is no index to tell.
  {
    method: 'POST',
    path: /\/health-info$/,
    of: ({ bmi }: { bmi: number | null }) => (bmi === null ? 'OK' : { bmi }),
  },
  // Whoever was added has no id.
  { method: 'POST', path: /\/(interested-parties|beneficiaries)$/, of: () => 'OK' },
  {
    method: 'POST',
    path: /\/pricing\/quote$/,
    of: (usual: unknown) =>
      Array.isArray(usual) ? withoutPriceOfIncluded(usual as PersonPricing[]) : usual,
  },
  { method: 'GET', path: /\/card$/, of: each(withoutServiceRecord) },
  { method: 'GET', path: /\/quote-summary\/\d+$/, of: inOtherSums },
  { method: 'GET', path: /\/life_notice$/, of: withoutQuestions },
  { method: 'GET', path: /\/(user|travellers)$/, of: each(withoutUntold) },
  // What was added has no id yet.
  { method: 'POST', path: /\/(card|travellers|property)$/, of: () => ({}) },
  // What was updated isn't repeated.
  { method: 'PUT', path: /./, of: () => ({}) },
];

const otherForm = ({ method, url }: FastifyRequest, usual: unknown) => {
  const path = url.replace(/\?.*|\/$/g, '');
  const form = forms.find((row) => row.method === method && row.path.test(path));
  return inOtherWords(form ? form.of(usual as never) : usual);
};

/** Answers every call in another form than usual. The agency's own server can use any of them. */
export const otherForms = (api: FastifyInstance) => {
  api.addHook('preSerialization', async (request, reply, usual) =>
    reply.statusCode < 300 ? otherForm(request, usual) : usual,
  );
  // A reply that has nothing to say is a word.
  api.addHook('onSend', async (_, reply, payload) => {
    if (payload !== undefined) return payload;
    reply.status(200).type('text/plain');
    return 'OK';
  });
};
