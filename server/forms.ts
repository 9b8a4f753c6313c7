import type { FastifyInstance, FastifyRequest } from 'fastify';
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

/** Changes each record of a list. */
const each = (change: (record: Fields) => Fields) => (usual: unknown) =>
  Array.isArray(usual) ? usual.map(change) : usual;

const withoutUntold = (record: Fields) =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, value === '' ? undefined : value]),
  );

type Form = {
  method: string;
  path: RegExp;
  /** Makes another form from the usual one. */
  of: (usual: never) => unknown;
};

/** The first that fits a request counts. */
const forms: Form[] = [
  {
    method: 'POST',
    path: /\/pricing\/quote$/,
    of: (usual: unknown) =>
      Array.isArray(usual) ? withoutPriceOfIncluded(usual as PersonPricing[]) : usual,
  },
  { method: 'GET', path: /\/(user|travellers)$/, of: each(withoutUntold) },
  { method: 'GET', path: /\/card$/, of: each(({ stripe_obj, ...card }) => card) },
  // What was added has no id yet.
  { method: 'POST', path: /\/(card|travellers|property)$/, of: () => ({}) },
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
  // A reply that has nothing to say is a word.
  api.addHook('onSend', async (_, reply, payload) => {
    if (payload !== undefined) return payload;
    reply.status(200).type('text/plain');
    return 'OK';
  });
};
