import { dayOf } from './days';
import { chosenLines, insuredPersons, priceGroup } from './persons';
import type { PolicyTraveller } from '@/domain/people';
import { needed } from '@/domain/planLines/lines';
import type { QuestionnaireAnswerBlock } from '@/domain/questionnaires';
import type { PricingRequest, QuoteRequest } from '@/domain/quotes';

export type PandemicInput = {
  travellers: readonly PolicyTraveller[];
  startDate: string;
  questionnaires: QuestionnaireAnswerBlock[];
  familyPlan: boolean;
};

const cover = ({ startDate, questionnaires, familyPlan }: PandemicInput) => ({
  effective_date: dayOf(startDate),
  price_group: priceGroup(familyPlan),
  ...(familyPlan && { pricing_type: 'FAMILY' as const }),
  questionnaires,
});

export const pandemicPricing = (input: PandemicInput): PricingRequest => ({
  ...cover(input),
  product_types: ['PANDEMIC'],
  insured_persons: insuredPersons(input.travellers),
});

export const pandemicQuote = (input: PandemicInput): QuoteRequest => ({
  ...cover(input),
  insured_persons: insuredPersons(input.travellers, (traveller) => ({
    plans: chosenLines(traveller).map(({ code }) => ({ plan_code: needed(code, 'a plan code') })),
  })),
});
