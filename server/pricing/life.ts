/*
 * Prices life, illness, accident and income cover by the month, and cover for children by the
 * year. Most products go from a plan's table of rates and amounts through premium to one item for
 * each amount. Group life then picks from these items by age, and term life multiplies the premium
 * by a factor for its years. The order of the amounts matters, since guaranteedOnly keeps the
 * first item of group life.
 */
import type { PersonPricing } from '../../src/domain/pricing';
import { forAge, item, type ByAge, type Prices } from './items';
import type { Insured } from './people';

/** A month of cover costs the fee and, for every thousand insured, an amount by age. */
const fee = 4;
const smoker = 1.7;

const death: ByAge = [
  [30, 0.07],
  [40, 0.09],
  [50, 0.19],
  [60, 0.48],
  [70, 1.1],
  [Infinity, 2.6],
];
const illness: ByAge = [
  [30, 0.16],
  [40, 0.26],
  [50, 0.6],
  [60, 1.3],
  [Infinity, 2.7],
];
/**
 * A single row: accident cover costs the same at every age.
 */
const accident: ByAge = [[Infinity, 0.03]];
/**
 * Also a rate for a thousand, though the amounts are small: 50 a day at 45 costs 4 + 0.05 * 110 =
 * 9.50 a month.
 */
const hospitalDay: ByAge = [
  [50, 110],
  [60, 160],
  [Infinity, 240],
];
const lostWeek: ByAge = [
  [50, 62],
  [Infinity, 78],
];

const accidentAmounts = [50_000, 100_000, 150_000, 200_000, 250_000];
const plans = {
  IA_LIFE: { category: 'LIFE', rates: death, amounts: [25_000, 50_000, 75_000, 100_000] },
  IA_CI: { category: 'CI', rates: illness, amounts: [25_000, 50_000] },
  IA_CANCER: { category: 'CANCER', rates: illness, amounts: [25_000] },
  IA_ADD: { category: 'ADD', rates: accident, amounts: accidentAmounts },
  AIG_US_ADD: { category: 'ADD', rates: accident, amounts: [200_000] },
  HOSPITAL_CASH_1: { category: 'HOSPITAL_CASH', rates: hospitalDay, amounts: [50, 75, 100] },
  INCOME_PROTECTION_1: { category: 'INCOME', rates: lostWeek, amounts: [375] },
};
type PlanCode = keyof typeof plans;

const premium = (person: Insured, rates: ByAge, amount: number) => {
  // The tables are compared by identity, so a copy of death or illness would lose the smoker's
  // factor. A smoker of 35 pays 50 * 0.09 * 1.7 = 7.65 for 50,000 of life cover, before the fee.
  const dearer = person.smokes && (rates === death || rates === illness) ? smoker : 1;
  return (amount / 1000) * forAge(person, rates) * dearer;
};

const monthly = (person: Insured, code: PlanCode) => {
  const { category, rates, amounts } = plans[code];
  return amounts.map((limit) =>
    item(code, person, fee + premium(person, rates, limit), [{ category, limit }]),
  );
};

const each = (people: Insured[], pricing: (person: Insured) => PersonPricing['pricing']) =>
  people.map((person) => ({ personId: person.id, pricing: pricing(person) }));

export const single =
  (code: PlanCode): Prices =>
  (people) =>
    each(people, (person) => monthly(person, code));

/** Everyone is taken into the group for 50,000, from a rounded age of 55 for 25,000. */
export const group: Prices = (people, { product_types }) =>
  each(people, (person) => {
    const accidents = monthly(person, 'IA_ADD');
    if (product_types?.includes('ADD')) return accidents;
    // Someone of 54.5 already rounds to 55. The amount is the least life cover on offer but the
    // most illness cover: at 40 life starts at 50,000, while illness cover ends there.
    const guaranteed = Math.round(person.age) < 55 ? 50_000 : 25_000;
    return [
      ...monthly(person, 'IA_LIFE').filter(({ coverageLimits: [of] }) => of!.limit >= guaranteed),
      ...monthly(person, 'IA_CI').filter(({ coverageLimits: [of] }) => of!.limit <= guaranteed),
      ...monthly(person, 'IA_CANCER'),
      ...accidents,
    ];
  });

/** Leaves out the amounts of group life that need a health check: all but the first. */
export const guaranteedOnly = (person: PersonPricing): PersonPricing => {
  // Relies on the rising amounts that monthly keeps. The items are then left out by identity, so
  // they must come from this same list.
  const higher = person.pricing.filter(({ planCode }) => planCode === 'IA_LIFE').slice(1);
  return { ...person, pricing: person.pricing.filter((each) => !higher.includes(each)) };
};

/** A price that stays for years is higher from the start. */
const terms = Object.entries({ 10: 1, 15: 1.25, 20: 1.55, 25: 1.9, 30: 2.3 }).map(
  ([years, factor]) => ({ term: Number(years), factor }),
);
const termAmounts = [100_000, 250_000, 500_000, 750_000, 1_000_000];
/**
 * A term has to end before this age, except that ten years are offered at any age. At 60, 15 years
 * end at 75 and are offered, but 20 are not.
 */
const lastAge = 80;
/** With this much life cover, critical illness cover costs nothing extra. */
const freeRiderFrom = 1_000_000;

const termLife =
  (country: 'CA' | 'US', offered: number[], rider = 0): Prices =>
  (people) =>
    each(people, (person) =>
      terms
        .filter(({ term }) => offered.includes(term))
        .filter(({ term }) => term === 10 || person.age + term < lastAge)
        .flatMap(({ term, factor }) =>
          termAmounts.flatMap((limit) => {
            // These codes must match those in products.ts, or groupOfPlan finds no group for them.
            const code = `TERM_LIFE_${country}_${term}`;
            const price = fee + premium(person, death, limit) * factor;
            const life = { category: 'LIFE', limit };
            const alone = item(code, person, price, [life], { options: { term } });
            if (!rider) return [alone];
            // The factor raises the premiums but not the fee. At 35, a non-smoker's 500,000 for 20
            // years costs 4 + 45 * 1.55 = 73.75, and 93.90 with a rider of 50,000.
            const withIllness =
              price + (limit < freeRiderFrom ? premium(person, illness, rider) * factor : 0);
            // Life stays first, because chosenItem compares the first limit with the chosen
            // amount.
            const both = [life, { category: 'CI', limit: rider }];
            return [alone, item(code, person, withIllness, both, { options: { term } })];
          }),
        ),
    );

export const canadianTermLife = termLife('CA', [10, 15, 20, 25]);
export const americanTermLife = termLife('US', [10, 20, 30], 50_000);

/** A year for one child. */
export const kids: Prices = (people) =>
  each(people, (person) => [
    item('MSHCA_KID_1', person, 69 * person.share, [{ category: 'KIDS', limit: 10_000 }]),
  ]);
