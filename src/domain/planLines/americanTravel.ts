import { entriesOf, needed, withLines } from './lines';
import type { PolicyTraveller } from '@/domain/people';
import type { PersonPricing, PlanLine, PriceItem } from '@/domain/pricing';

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

/** Lines of one traveller, and the plan code under which the cover is sold. */
type Offer = (entries: PersonPricing[], text: Texts) => { lines: PlanLine[]; planCode: string };

/** In some states the same cover is sold under a code of its own, which comes last. */
const insideUsa: Offer = ([entry], text) => {
  const { pricing } = needed(entry, 'a traveller');
  const items = pricing.filter(({ planCode }) => ['TCSEG', 'TCSG2', 'TCSEH'].includes(planCode));
  return {
    lines: items.map((item) => lineOf(item, text('pricing_usa:p:travel_medical_insurance'))),
    planCode: pricing.at(-1)?.planCode ?? '',
  };
};

/** Each deductible has an entry of its own. The one of 100 isn't sold. */
const abroad: Offer = (entries, text) => {
  const items = entries
    .flatMap(({ pricing }) => pricing.slice(0, 1))
    .filter(({ planCode, deductable }) => planCode === 'PPLIG' && deductable !== 100);
  const lines = items.map((item) =>
    lineOf(
      item,
      text(deductibleTexts[item.deductable ?? 0] ?? 'pricing_usa:p:travel_medical_insurance'),
    ),
  );
  return {
    lines: lines.sort((one, other) => (one.deductible ?? 0) - (other.deductible ?? 0)),
    planCode: 'PPLIG',
  };
};

/** Throws unless every traveller has a price without a deductible, which is the plan that is offered first. */
export const americanTravelLines = (
  travellers: readonly PolicyTraveller[],
  reply: readonly PersonPricing[],
  flowType: string,
  text: Texts,
) => {
  const offer = flowType.includes('velko-international') ? abroad : insideUsa;
  let planCode = '';
  const priced = withLines(travellers, (traveller) => {
    const entries = entriesOf(traveller, reply).filter(({ prex }) => !prex);
    const offered = offer(entries, text);
    needed(
      offered.lines.find(({ enabled }) => enabled),
      'a plan for a traveller',
    );
    planCode = offered.planCode;
    return offered.lines;
  });
  return { travellers: priced, planCode };
};
