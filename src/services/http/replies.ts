import { isPriced, type PersonPricing, type PricedPlan } from '@/domain/pricing';
import type { ProviderQuestionnaire } from '@/domain/questionnaires';
import type { QuoteResponse } from '@/domain/quotes';
import { isRecord, withoutNullFields } from '@/domain/records';

// Each reader checks the body of a reply and returns it typed, or undefined if the app can't use it.

/** Reads one record. */
export const readRecord = <Reply>(body: unknown) => (isRecord(body) ? (body as Reply) : undefined);

/** Reads a record that the server has stored, which then has an id. */
export const readStored = <Reply extends { id?: number | string }>(body: unknown) => {
  const stored = readRecord<Reply>(body);
  return stored?.id ? stored : undefined;
};

const readRecords = <Item>(body: unknown) =>
  Array.isArray(body) && body.every(isRecord) ? (body as Item[]) : undefined;

/** Reads a list of records. An empty reply is an empty list. */
export const readList = <Item>(body: unknown) => readRecords<Item>(body ?? []);

/** Reads a list of records that each hold a list in `field`. A missing or null inner list becomes an empty one. */
const readNestedList = <Item>(body: unknown, field: keyof Item & string) => {
  const items = readRecords<Record<string, unknown>>(body)?.map((item) => ({
    ...item,
    [field]: readList(item[field]),
  }));
  return items?.every((item) => item[field]) ? (items as Item[]) : undefined;
};

/** Reads a quote. Any field that came as null or not at all is left out. */
export const readQuote = (body: unknown) => {
  const { insured_persons, ...quote } =
    readRecord<Partial<QuoteResponse>>(withoutNullFields(body, ['traveller_id'])) ?? {};
  const persons = readNestedList(insured_persons, 'plans');
  return { ...quote, ...(persons && { insured_persons: persons }) } as Partial<QuoteResponse>;
};

/**
 * Turns amounts that came as texts, such as "12.50", into numbers: texts would be joined where they should be added. Codes
 * stay texts, since there is a plan "101". An empty text is no amount: it is dropped, or it would count as 0.
 */
export const readAmounts = <Reply>(reply: Reply) => {
  if (typeof reply !== 'object' || reply === null) return reply;
  const fields = reply as Record<string, unknown>;
  for (const name in fields) {
    const field = fields[name];
    if (typeof field !== 'string') readAmounts(field);
    else if (!field.trim()) delete fields[name];
    else if (/^-?\d+(\.\d+)?$/.test(field) && !name.endsWith('Code')) fields[name] = Number(field);
  }
  return reply;
};

/**
 * Reads what each person would pay for each plan of a trip, whose items can have other amounts than a `price`. Null names
 * the account holder; elsewhere it means nothing.
 */
export const readTripPrices = (body: unknown) => {
  const given = withoutNullFields(body, ['personId']);
  const prices = readNestedList<PersonPricing>(given, 'pricing');
  for (const { pricing } of prices ?? []) readAmounts(pricing);
  return prices;
};

/** The same for every other product, without the plans that have no price: nobody may see them as free. */
export const readPrices = (body: unknown) =>
  readTripPrices(body)?.map((entry): PersonPricing<PricedPlan> => {
    const pricing = entry.pricing.filter(isPriced);
    const lacksPrices = pricing.length < entry.pricing.length;
    return { ...entry, pricing, ...(lacksPrices && { allPlans: entry.pricing }) };
  });

/** Only a waived questionnaire may lack its questions: otherwise a purchase would go on as if they were answered. */
export const readQuestionnaire = (body: unknown) => {
  if (!isRecord(body)) return undefined;
  const questions = readNestedList<ProviderQuestionnaire['questions'][number]>(
    body.questions ?? (body.is_required === false ? [] : undefined),
    'answers',
  );
  return questions && ({ ...body, questions } as ProviderQuestionnaire);
};
