import type { EligibilityResponse } from '@/domain/eligibility';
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
