import { entriesOf, needed, withLines } from './lines';
import { isTermLife, pandemicCodes } from './productCodes';
import { cents } from '@/domain/money';
import type { PersonId, PolicyInsurer, PolicyTraveller } from '@/domain/people';
import {
  type CriticalIllnessRider,
  insuredAmount,
  type PersonPricing,
  type PricedPlan,
  type ProductPlanLine,
} from '@/domain/pricing';

type TextKey =
  | `pricing:p:${'life' | 'critical_illness' | 'cancer' | 'accident' | 'hospital_cash' | 'kids' | 'covid'}_insurance`
  | 'ca:life_home:button:income_protection_insurance'
  | 'accident_insurance_us:p:title';
type Texts = (key: TextKey) => string;

type Reply = readonly PersonPricing<PricedPlan>[];

/** What a line sells, apart from its price. */
type Plan = Pick<ProductPlanLine, 'code' | 'name' | 'enabled'>;

const lineOf = (plan: Plan, { price, tax, coverageLimits }: PricedPlan): ProductPlanLine => ({
  ...plan,
  displayText: plan.name,
  price,
  tax: tax ?? 0,
  coverage: coverageLimits?.[0]?.limit ?? 0,
});

const lifeLineOf = (plan: Plan, item: PricedPlan): ProductPlanLine => ({
  ...lineOf(plan, item),
  term: item.options?.term ?? null,
});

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

const termLife: LifePlan = { text: 'pricing:p:life_insurance', code: 'TEACHERS_LIFE', flow: '' };

const lifePlans: Partial<Record<string, LifePlan>> = {
  IA_LIFE: { text: 'pricing:p:life_insurance', flow: 'group-life-insurance', isFirstOnly: true },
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
};

/** Undefined for a plan whose code or amount says nothing to the app: it can't be shown or sold as another one. */
const lifePlanOf = (item: PricedPlan) => {
  if (!insuredAmount(item)) return undefined;
  return isTermLife(item.planCode, 'CA') ? termLife : lifePlans[item.planCode];
};

const beginsEnabled = (plan: LifePlan, item: PricedPlan, index: number, flowType: string) =>
  (plan.amount === undefined || plan.amount === insuredAmount(item)) &&
  (!plan.isFirstOnly || index === 0) &&
  flowType.includes(plan.flow);

/** Canadian life and health products, and accident insurance of both countries. */
export const lifeLines = (
  persons: readonly PolicyInsurer[],
  reply: Reply,
  flowType: string,
  text: Texts,
) =>
  withLines(persons, (person) =>
    entriesOf(person, reply)
      .flatMap(({ pricing }) =>
        pricing
          .flatMap((item) => {
            const plan = lifePlanOf(item);
            return plan ? [{ item, plan }] : [];
          })
          .map(({ item, plan }, index) => {
            const enabled = beginsEnabled(plan, item, index, flowType);
            return lifeLineOf(
              { code: plan.code ?? item.planCode, name: text(plan.text), enabled },
              item,
            );
          }),
      )
      .sort(highestFirst),
  );

const itemsOf = (person: PolicyInsurer | PolicyTraveller, reply: Reply) =>
  entriesOf(person, reply).flatMap(({ pricing }) => pricing);

/** The critical-illness line. Its price is the bundle's price minus that of term life alone. */
const riderLine = (
  { product, limit }: CriticalIllnessRider,
  life: PricedPlan,
  isIncluded: boolean,
  name: string,
): ProductPlanLine => ({
  ...lineOf({ code: 'CI', name, enabled: isIncluded }, product),
  price: isIncluded ? 0 : cents(product.price - life.price),
  coverage: limit,
});

export const americanTermLifeLines = (
  persons: readonly PolicyInsurer[],
  reply: Reply,
  text: Texts,
  rider?: CriticalIllnessRider | null,
  riderIncluded = false,
) =>
  withLines(persons, (person) => {
    const illness = text('pricing:p:critical_illness_insurance');
    const plan = { code: 'OCCIDENTAL_LIFE', name: text('pricing:p:life_insurance'), enabled: true };
    return itemsOf(person, reply)
      .filter(({ planCode }) => isTermLife(planCode, 'US'))
      .flatMap((item) => {
        const life = { ...lifeLineOf(plan, item), planCode: item.planCode };
        return rider ? [life, riderLine(rider, item, riderIncluded, illness)] : [life];
      })
      .sort(highestFirst);
  });

type FamilyOffer = {
  codes: readonly string[];
  name: string;
  isFamily: boolean;
  /** Their age doesn't matter: somebody whom the reply leaves out has the line of the one before. */
  costAlike?: boolean;
};

/** What is to be paid can come with nobody, or with a parent who isn't insured. Then the first person pays it. */
const forThoseInsured = (persons: readonly { id: PersonId }[], reply: Reply): Reply => {
  const paid = reply.filter(({ pricing }) => pricing.some(({ price }) => price));
  return persons.some((person) => entriesOf(person, paid).length)
    ? reply
    : paid.map((entry) => ({ ...entry, personId: persons[0]?.id }));
};

/**
 * One line for each person of a product that a family can buy together. The family's price covers whoever has none of their
 * own: they have the same plan for nothing. Throws if nobody pays, or if anybody else has no price.
 */
const familyLines = <Person extends PolicyInsurer | PolicyTraveller>(
  persons: readonly Person[],
  reply: Reply,
  { codes, name, isFamily, costAlike }: FamilyOffer,
) => {
  const entries = forThoseInsured(persons, reply);
  const priced = withLines(persons, (person) =>
    entriesOf(person, entries)
      .flatMap(({ pricing }) => pricing.find(({ planCode }) => codes.includes(planCode)) ?? [])
      .slice(-1)
      .map((plan) => lineOf({ code: plan.planCode, name, enabled: true }, plan)),
  );
  const paid = needed(
    priced.flatMap(({ pricing = [] }) => pricing).find(({ price }) => price),
    'a plan that costs something',
  );
  let before = paid;
  return withLines(priced, (person) => {
    const [own] = person.pricing ?? [];
    if (isFamily) return [own ?? { ...paid, price: 0, tax: 0 }];
    const isAsBefore = costAlike && !entriesOf(person, entries).length;
    before = needed(own ?? (isAsBefore ? before : null), 'a plan for everybody');
    return [before];
  });
};

export const pandemicLines = (
  travellers: readonly PolicyTraveller[],
  reply: Reply,
  isFamily: boolean,
  text: Texts,
) =>
  familyLines(travellers, reply, {
    codes: pandemicCodes,
    name: text('pricing:p:covid_insurance'),
    isFamily,
  });

export const kidsLines = (
  children: readonly PolicyInsurer[],
  reply: Reply,
  isFamily: boolean,
  text: Texts,
) =>
  familyLines(children, reply, {
    codes: ['MSHCA_KID_1'],
    name: text('pricing:p:kids_insurance'),
    isFamily,
    costAlike: true,
  });
