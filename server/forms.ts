import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { EligibilityResponse } from '../src/domain/eligibility';
import type { PersonPricing } from '../src/domain/pricing';
import type { ProviderQuestion, ProviderQuestionnaire } from '../src/domain/questionnaires';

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
  // What was updated isn't repeated.
  { method: 'PUT', path: /./, of: () => ({}) },
];

const otherForm = ({ method, url }: FastifyRequest, usual: unknown) => {
  const path = url.replace(/\?.*|\/$/g, '');
  const form = forms.find((each) => each.method === method && each.path.test(path));
  return inOtherWords(form ? form.of(usual as never) : usual);
};

/** Answers every call in another form than usual. The agency's own server can use any of them. */
export const otherForms = (api: FastifyInstance) => {
  api.addHook('preSerialization', async (request, reply, usual) =>
    reply.statusCode < 300 ? otherForm(request, usual) : usual,
  );
};
