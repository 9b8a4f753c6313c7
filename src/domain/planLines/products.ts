import { entriesOf, needed, withLines } from './lines';
import { americanTermLife, canadianTermLife, pandemicCodes } from './productCodes';
import { cents } from '@/domain/money';
import type { PolicyInsurer, PolicyTraveller } from '@/domain/people';
import type {
  CriticalIllnessRider,
  PersonPricing,
  PriceItem,
  ProductPlanLine,
} from '@/domain/pricing';

type TextKey =
  | `pricing:p:${'life' | 'critical_illness' | 'cancer' | 'accident' | 'hospital_cash' | 'kids' | 'covid'}_insurance`
  | 'ca:life_home:button:income_protection_insurance'
  | 'accident_insurance_us:p:title';
type Texts = (key: TextKey) => string;

/** What a line sells, apart from its price. */
type Plan = Pick<ProductPlanLine, 'code' | 'name' | 'enabled'>;

const lineOf = (plan: Plan, { price, tax, coverageLimits }: PriceItem): ProductPlanLine => ({
  ...plan,
  displayText: plan.name,
  price: price ?? 0,
  tax: tax ?? 0,
  coverage: coverageLimits?.[0]?.limit ?? 0,
});

const lifeLineOf = (plan: Plan, item: PriceItem): ProductPlanLine => ({
  ...lineOf(plan, item),
  term: item.options?.term ?? null,
});

const insuredAmount = ({ planCode, coverageLimits }: PriceItem) =>
  needed(coverageLimits?.[0], `the amount that ${planCode} insures`).limit;

const highestFirst = (one: ProductPlanLine, other: ProductPlanLine) =>
  other.coverage - one.coverage;

type LifePlan = {
  text: TextKey;
  /** The line's code, if it differs from the server's plan code. */
  code?: string;
  /** The flow in which the lines begin enabled: those of one amount, the first one, or all. */
  flow: string;
  amount?: number;
  isFirstOnly?: boolean;
};

const groupLife: LifePlan = {
  text: 'pricing:p:life_insurance',
  code: 'IA_LIFE',
  flow: 'group-life-insurance',
  isFirstOnly: true,
};
const termLife: LifePlan = { text: 'pricing:p:life_insurance', code: 'TEACHERS_LIFE', flow: '' };

const lifePlans: Partial<Record<string, LifePlan>> = {
  IA_CI: {
    text: 'pricing:p:critical_illness_insurance',
    flow: 'critical-illness-insurance',
    amount: 25000,
  },
  IA_CANCER: { text: 'pricing:p:cancer_insurance', flow: 'cancer-insurance', amount: 25000 },
  IA_ADD: { text: 'pricing:p:accident_insurance', flow: 'accident-insurance' },
  INCOME_PROTECTION_1: {
    text: 'ca:life_home:button:income_protection_insurance',
    flow: 'income-protection-insurance',
  },
  HOSPITAL_CASH_1: {
    text: 'pricing:p:hospital_cash_insurance',
    flow: 'hospital-cash-insurance',
    amount: 75,
  },
  AIG_US_ADD: { text: 'accident_insurance_us:p:title', flow: 'accident-insurance-usa' },
  ...Object.fromEntries(canadianTermLife.map((code) => [code, termLife])),
};

const beginsEnabled = (plan: LifePlan, item: PriceItem, index: number, flowType: string) =>
  (plan.amount === undefined || plan.amount === insuredAmount(item)) &&
  (!plan.isFirstOnly || index === 0) &&
  flowType.includes(plan.flow);

/** Canadian life and health products, and accident insurance of both countries. */
export const lifeLines = (
  persons: readonly PolicyInsurer[],
  reply: readonly PersonPricing[],
  flowType: string,
  text: Texts,
) =>
  withLines(persons, (person) =>
    entriesOf(person, reply)
      .flatMap(({ pricing }) =>
        pricing.map((item, index) => {
          const plan = lifePlans[item.planCode] ?? groupLife;
          const enabled = beginsEnabled(plan, item, index, flowType);
          return lifeLineOf(
            { code: plan.code ?? item.planCode, name: text(plan.text), enabled },
            item,
          );
        }),
      )
      .sort(highestFirst),
  );

/** Pairs each item with its plan. An item with an unknown code takes the plan of the item before it. */
const withPlans = (
  items: readonly PriceItem[],
  codes: readonly string[],
  { name, code }: { name: string; code?: string },
) => {
  let plan: Plan = { code: '', name: '', enabled: false };
  return items.map((item) => {
    if (codes.includes(item.planCode)) plan = { code: code ?? item.planCode, name, enabled: true };
    return { item, plan };
  });
};

const itemsOf = (person: PolicyInsurer | PolicyTraveller, reply: readonly PersonPricing[]) =>
  entriesOf(person, reply).flatMap(({ pricing }) => pricing);

/** The critical-illness line. Its price is the bundle's price minus that of term life alone. */
const riderLine = (
  { product, limit }: CriticalIllnessRider,
  life: PriceItem,
  isIncluded: boolean,
  name: string,
): ProductPlanLine => ({
  ...lineOf({ code: 'CI', name, enabled: isIncluded }, product),
  price: isIncluded ? 0 : cents(needed(product.price, 'critical illness') - (life.price ?? 0)),
  coverage: limit,
});

export const americanTermLifeLines = (
  persons: readonly PolicyInsurer[],
  reply: readonly PersonPricing[],
  text: Texts,
  rider?: CriticalIllnessRider | null,
  riderIncluded = false,
) =>
  withLines(persons, (person) =>
    withPlans(itemsOf(person, reply), americanTermLife, {
      name: text('pricing:p:life_insurance'),
      code: 'OCCIDENTAL_LIFE',
    })
      .flatMap(({ item, plan }) => {
        const life = lifeLineOf(plan, item);
        const illness = text('pricing:p:critical_illness_insurance');
        return rider ? [life, riderLine(rider, item, riderIncluded, illness)] : [life];
      })
      .sort(highestFirst),
  );

const insuredLines = (...plans: Parameters<typeof withPlans>) =>
  withPlans(...plans).map(({ item, plan }) => ({
    ...lineOf(plan, item),
    coverage: insuredAmount(item),
  }));

export const pandemicLines = (
  travellers: readonly PolicyTraveller[],
  reply: readonly PersonPricing[],
  text: Texts,
) => {
  const name = text('pricing:p:covid_insurance');
  const priced = withLines(travellers, (traveller) =>
    insuredLines(itemsOf(traveller, reply), pandemicCodes, { name }),
  );
  // A family's price can come with one traveller and include the others. Without any, all would be shown as "Included".
  needed(
    priced.flatMap(({ pricing = [] }) => pricing).find(({ enabled, price }) => enabled && price),
    'pandemic cover',
  );
  return priced;
};

export const kidsLines = (
  children: readonly PolicyInsurer[],
  reply: readonly PersonPricing[],
  text: Texts,
) => {
  const name = text('pricing:p:kids_insurance');
  let lines: ProductPlanLine[] = [];
  return withLines(children, (child) => {
    const entry = entriesOf(child, reply).at(-1);
    lines = entry
      ? insuredLines([needed(entry.pricing[0], 'a child')], ['MSHCA_KID_1'], { name })
      : // A family price comes with the first child and covers the others too.
        lines.map((line) => ({ ...line, price: 0, tax: 0 }));
    return lines;
  });
};
