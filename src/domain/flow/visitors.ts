import { amountOf } from './coverageChoice';
import type { EligibilityResponse } from '@/domain/eligibility';
import { entriesOf, isLeftOut } from '@/domain/planLines/lines';
import { onlyPlans } from '@/domain/pricedPlans';
import { insuredAmount, type PersonPricing, type PricedPlan } from '@/domain/pricing';
import type { FlowAnswers } from '@/domain/questionnaires';
import type { PricingRequest, QuoteRequest } from '@/domain/quotes';

type Person = Pick<EligibilityResponse['persons'][number], 'id' | 'age'>;

type Chosen = Pick<FlowAnswers, 'calendar' | 'insured_selection'> & { family?: boolean | null };

const shared = ({ calendar, family }: Chosen) => ({
  ...calendar,
  ...(family && { price_group: 'FAMILY' as const }),
});

/** What visitors to Canada are asked to pay for. */
export const visitorsPricing = (chosen: Chosen): PricingRequest => ({
  ...shared(chosen),
  insured_persons: chosen.insured_selection,
});

/**
 * Leaves only the plans that say how much they insure and that everybody has a price for: what they cost together comes
 * with one person, and is 0 for the others. A family's price also covers those whom the reply leaves out. Undefined if
 * there is nothing left to buy.
 */
export const pricesForAll = (
  reply: readonly PersonPricing<PricedPlan>[],
  { insured_persons, price_group }: PricingRequest,
) => {
  const persons = insured_persons
    .map(({ traveller_id }) => ({ id: traveller_id ?? 0 }))
    .filter((person) => price_group !== 'FAMILY' || !isLeftOut(person, reply));
  const isForAll = (plan: PricedPlan) =>
    persons.every((person) =>
      entriesOf(person, reply)
        .flatMap(({ pricing }) => pricing)
        .some((own) => own.planCode === plan.planCode && amountOf(own) === amountOf(plan)),
    );
  return onlyPlans(reply, (plan) => insuredAmount(plan) && isForAll(plan));
};

export const visitorsQuote = (
  chosen: Chosen & Pick<FlowAnswers, 'coverage'>,
  health: { code: string; answers: string[] },
): QuoteRequest => {
  const { planCode, coverageLimits } = chosen.coverage;
  const plans = [{ plan_code: planCode, coverage: coverageLimits?.[0]?.limit ?? 0 }];
  return {
    ...shared(chosen),
    insured_persons: chosen.insured_selection.map((person) => ({ plans, ...person })),
    questionnaires: [
      { code: health.code, data: { language: 'en', version: 1, answers: health.answers } },
    ],
  };
};

const isAdult = ({ age }: Person) => age >= 18 && age <= 69;

/** Two adults, the first that were chosen, and at least one child or grandchild. */
export const isVisitingFamily = (selected: readonly Person[]) => {
  const adults = selected.filter(isAdult).slice(0, 2);
  return (
    selected.length > 2 &&
    adults.length === 2 &&
    selected.every((person) => adults.includes(person) || person.age <= 20)
  );
};
