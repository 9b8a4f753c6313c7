import { entriesOf, needed, withLines } from './lines';
import type { PolicyTraveller } from '@/domain/people';
import type { PersonPricing, PlanLine, PriceItem } from '@/domain/pricing';
import { specialStatePlanCode } from '@/domain/travel/usPlans';

type TextKey = `pricing_usa:p:${'travel_medical_insurance' | `deductible_${0 | 250 | 500 | 1000}`}`;
type Texts = (key: TextKey) => string;

const deductibleTexts: Partial<Record<number, TextKey>> = {
  0: 'pricing_usa:p:deductible_0',
  250: 'pricing_usa:p:deductible_250',
  500: 'pricing_usa:p:deductible_500',
  1000: 'pricing_usa:p:deductible_1000',
};

const lineOf = (
  { price, deductable: deductible = 0 }: PriceItem,
  displayText: string,
): PlanLine => ({
  name: `Travel Medical Insurance (Deductible $${deductible})`,
  displayText,
  price: needed(price, 'the price of a plan'),
  deductible,
  enabled: deductible === 0,
  prex: false,
});

/** What can be sold to one traveller, and the plan code under which it is quoted. */
type Offer = (entries: PersonPricing[]) => {
  items: PriceItem[];
  textOf: (item: PriceItem) => TextKey;
  planCode: string;
};

const plansInsideUsa = ['TCSEG', 'TCSG2', 'TCSEH'];

/** In some states the same cover is sold under a code of its own, which comes last. */
const insideUsa: Offer = ([entry]) => {
  const { pricing } = needed(entry, 'a traveller');
  const ofPlans = (codes: string[]) => pricing.filter(({ planCode }) => codes.includes(planCode));
  return {
    items: ofPlans(plansInsideUsa),
    textOf: () => 'pricing_usa:p:travel_medical_insurance',
    planCode: ofPlans([...plansInsideUsa, specialStatePlanCode]).at(-1)?.planCode ?? '',
  };
};

/** Each deductible has an entry of its own. The one of 100 isn't sold. */
const abroad: Offer = (entries) => ({
  items: entries
    .flatMap(({ pricing }) => pricing.slice(0, 1))
    .filter(({ planCode, deductable }) => planCode === 'PPLIG' && deductable !== 100)
    .sort((one, other) => (one.deductable ?? 0) - (other.deductable ?? 0)),
  textOf: ({ deductable = 0 }) =>
    deductibleTexts[deductable] ?? 'pricing_usa:p:travel_medical_insurance',
  planCode: 'PPLIG',
});

/** One item for each deductible. A plan that doesn't name its deductible has none, unless others name theirs. */
const oneForEachDeductible = (items: PriceItem[]) => {
  const priced = items.filter(({ price }) => price !== undefined);
  const named = priced.filter(({ deductable }) => deductable !== undefined);
  const deductibles = named.map(({ deductable }) => deductable);
  return named.length
    ? named.filter(({ deductable }, place) => deductibles.indexOf(deductable) === place)
    : priced.slice(0, 1);
};

/**
 * Offers the deductibles for which every traveller has a price. Throws without a price for no deductible, which is the
 * plan that is offered first.
 */
export const americanTravelLines = (
  travellers: readonly PolicyTraveller[],
  reply: readonly PersonPricing[],
  flowType: string,
  text: Texts,
) => {
  const offer = flowType.includes('velko-international') ? abroad : insideUsa;
  let planCode = '';
  const priced = withLines(travellers, (traveller) => {
    const offered = offer(entriesOf(traveller, reply).filter(({ prex }) => !prex));
    planCode = offered.planCode;
    return oneForEachDeductible(offered.items).map((item) =>
      lineOf(item, text(offered.textOf(item))),
    );
  });
  const isForEverybody = ({ deductible }: PlanLine) =>
    priced.every(({ pricing }) => pricing?.some((line) => line.deductible === deductible));
  const shared = withLines(priced, ({ pricing }) => pricing?.filter(isForEverybody));
  needed(
    shared[0]?.pricing?.find(({ enabled }) => enabled),
    'a plan for every traveller',
  );
  return { travellers: shared, planCode };
};
