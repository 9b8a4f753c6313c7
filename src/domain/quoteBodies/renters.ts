import type { InsuredAddress } from '@/domain/people';
import type { InsuredPersonEntry, QuoteRequest } from '@/domain/quotes';

/** The request body for renters prices and quotes. `extra` is what only a quote says. */
export const rentersQuote = (
  address: InsuredAddress,
  insured_persons: InsuredPersonEntry[],
  answers: string[],
  effective_date: string,
  extra: Partial<QuoteRequest> = {},
): QuoteRequest => ({
  effective_date,
  insured_persons,
  insured_property: [{ id: null, address }],
  questionnaires: [
    { code: 'MSI-RENTER-1', data: { provider: 'MSI', language: 'en', version: 1, answers } },
  ],
  ...extra,
});
