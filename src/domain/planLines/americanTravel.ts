import { entriesOf, needed, withLines, withSharedLines } from './lines';
import { travelAmounts, type Deductible } from './travelAmounts';
import type { PolicyTraveller } from '@/domain/people';
import { isPriced, type PersonPricing, type PlanLine, type PriceItem } from '@/domain/pricing';

type TextKey = `pricing_usa:p:${'travel_medical_insurance' | `deductible_${Deductible<'US'>}`}`;
type Texts = (key: TextKey) => string;

const lineOf = (
  { price, deductable: deductible = 0 }: PriceItem,
  displayText: string,
): PlanLine => ({
  name: `Travel Medical Insurance (Deductible $${deductible})`,
  displayText,
  price: needed(price, 'the price of a plan'),
  deductible,
  enabled: false,
  prex: false,
});

/** What can be sold to one traveller, and the plan code under which it is quoted. */
type Offer = (entries: PersonPricing[]) => {
  items: PriceItem[];
  textOf: (item: PriceItem) => TextKey;
  planCode: string;
};

const plansInsideUsa = ['TCSEG', 'TCSG2', 'TCSEH'];

/** In the states that allow less cover, the same cover is sold under this code, which comes last. */
export const specialStatePlanCode = '101';

const insideUsa: Offer = ([entry]) => {
  const { pricing } = needed(entry, 'a traveller');
  const ofPlans = (codes: string[]) => pricing.filter(({ planCode }) => codes.includes(planCode));
  const quoted = ofPlans([...plansInsideUsa, specialStatePlanCode])
    .filter(isPriced)
    .at(-1);
  return {
    items: ofPlans(plansInsideUsa),
    textOf: () => 'pricing_usa:p:travel_medical_insurance',
    planCode: quoted?.planCode ?? '',
  };
};

const planAbroad = 'PPLIG';

/** Each deductible has an entry of its own. The one of 100 isn't sold. */
const abroad: Offer = (entries) => ({
  items: entries
    .flatMap(({ pricing }) => pricing.find(({ planCode }) => planCode === planAbroad) ?? [])
    .filter(({ deductable }) => deductable !== 100)
    .sort((one, other) => (one.deductable ?? 0) - (other.deductable ?? 0)),
  textOf: ({ deductable = 0 }) => {
    const known = travelAmounts.US.deductibles.find((amount) => amount === deductable);
    return known === undefined
      ? 'pricing_usa:p:travel_medical_insurance'
      : `pricing_usa:p:deductible_${known}`;
  },
  planCode: planAbroad,
});

/** One item for each deductible. A plan that names none has none, unless another one says so of itself. */
const oneForEachDeductible = (items: PriceItem[]) =>
  items.filter((item) => {
    const { deductable: deductible = 0 } = item;
    const named = items.find(({ deductable }) => deductable === deductible);
    return item === (named ?? items.find(({ deductable }) => deductable === undefined));
  });

/**
 * Offers the deductibles for which every traveller has a price, and switches the first one on: none, or the lowest on a
 * trip abroad, where the customer sees it and can choose. Throws if there is no such plan.
 */
export const americanTravelLines = (
  travellers: readonly PolicyTraveller[],
  reply: readonly PersonPricing[],
  flowType: string,
  text: Texts,
) => {
  const isAbroad = flowType.includes('velko-international');
  const offer = isAbroad ? abroad : insideUsa;
  let planCode = '';
  const priced = withLines(travellers, (traveller) => {
    const entries = entriesOf(traveller, reply).filter(({ prex }) => !prex);
    const { items, textOf, planCode: code } = offer(entries);
    planCode = code;
    return oneForEachDeductible(items)
      .filter(isPriced)
      .map((item) => lineOf(item, text(textOf(item))));
  });
  const shared = withSharedLines(priced);
  const first = needed(
    shared[0]?.pricing?.find(({ deductible }) => isAbroad || deductible === 0),
    'a plan for every traveller',
  );
  const begun = withLines(shared, ({ pricing }) =>
    pricing?.map((line) => ({ ...line, enabled: line.name === first.name })),
  );
  return { travellers: begun, planCode };
};
