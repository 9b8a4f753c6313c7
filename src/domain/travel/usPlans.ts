/** What the US travel plans cost and cover, by deductible, age and state. */
import { isAgeBetween } from '@/domain/ages';
import { cents } from '@/domain/money';
import type { PolicyTraveller } from '@/domain/people';
import { withLines } from '@/domain/planLines/lines';
import type { CoverageGroup } from '@/domain/serverSettings';
import { sumPrices } from '@/domain/shownPrices';

type Travellers = readonly PolicyTraveller[];

/** The line that a traveller buys. */
export const chosenLine = (traveller?: PolicyTraveller) =>
  traveller?.pricing?.find(({ enabled }) => enabled);

/** Switches everybody to a deductible. A traveller who has no price for it keeps their line. */
export const withUsDeductible = (travellers: Travellers, amount: number) =>
  withLines(travellers, ({ pricing }) => {
    const chosen = pricing?.find(({ deductible }) => deductible === amount);
    return chosen ? pricing?.map((line) => ({ ...line, enabled: line === chosen })) : pricing;
  });

/** Every priced deductible, lowest first, with what it changes in the total compared with the lowest. */
export const deductibleOptions = (travellers: Travellers) => {
  const totalAt = (amount: number) =>
    sumPrices(
      withUsDeductible(travellers, amount).map((traveller) => chosenLine(traveller)?.price),
    );
  const lines = travellers.flatMap(({ pricing = [] }) => pricing);
  const amounts = [...new Set(lines.flatMap(({ deductible }) => deductible ?? []))].sort(
    (one, other) => one - other,
  );
  const [lowest = 0] = amounts;
  return amounts.map((amount) => ({
    amount,
    difference: cents(totalAt(amount) - totalAt(lowest)),
  }));
};

/** The age group whose medical maximum is shown for a trip abroad. With both older groups present, the younger wins. */
export const ageGroupAbroad = (travellers: Travellers) => {
  const hasAge = (from: number, to: number) =>
    travellers.some(({ birthday }) => isAgeBetween(birthday, from, to));
  if (hasAge(65, 69)) return '65 to 69';
  return hasAge(70, 79) ? '70 to 79' : 'under 65';
};

/** The limits of cover inside the USA for the residents of a state. The insurer's first group is the default. */
export const coverageInState = (groups: readonly Partial<CoverageGroup>[], state = '') => {
  const [first] = groups;
  const own = groups.find(({ states }) => states?.includes(state)) ?? first;
  return {
    medicalLimit: own?.medical_coverage,
    benefits: (own?.coverage_amounts?.length ? own : first)?.coverage_amounts ?? [],
  };
};
