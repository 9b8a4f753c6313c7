import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { BillingOption } from '../src/domain/payments';
import type { PersonPricing } from '../src/domain/pricing';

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

type Form = {
  method: string;
  path: RegExp;
  /** Makes another form from the usual one. */
  of: (usual: never) => unknown;
};

/** The first that fits a request counts. */
const forms: Form[] = [
  // What visitors pay together names nobody.
  {
    method: 'POST',
    path: /\/lloyds-[^/]+\/pricing\/quote$/,
    of: ([payer]: PersonPricing[]) => [{ ...payer, personId: undefined }],
  },
  // Children who all pay have the first one's price.
  {
    method: 'POST',
    path: /\/kids\/pricing\/quote$/,
    of: (usual: PersonPricing[]) =>
      usual.some(isFree) ? withoutPriceOfIncluded(usual) : usual.slice(0, 1),
  },
  {
    method: 'POST',
    path: /\/pricing\/quote$/,
    of: (usual: unknown) =>
      Array.isArray(usual) ? withoutPriceOfIncluded(usual as PersonPricing[]) : usual,
  },
  {
    method: 'GET',
    path: /\/billing-options\/\d+$/,
    of: (usual: BillingOption[]) =>
      usual.map(({ data, ...option }) => ({
        ...option,
        data: { ...data, down_payment: undefined },
      })),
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
  api.addHook('preSerialization', async (request, { statusCode }, usual) =>
    // A refusal says why.
    statusCode < 400 ? otherForm(request, usual) : usual,
  );
};
