import type { PolicyTraveller } from '../people';
import { needed } from '../planLines/lines';
import type { QuestionnaireAnswerBlock } from '../questionnaires';
import type { PricingRequest, QuoteRequest } from '../quotes';
import { dayOf } from './days';
import { chosenLines, insuredPersons, priceGroup } from './persons';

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
