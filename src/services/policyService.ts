/*
 * Turns typed arguments into the HTTP requests for policies, prices and quotes. Ids and names go
 * into the URL through the `path` tag, and quotes and changes go into the body. Replies that
 * should be lists pass through `list`, and those of created or updated quotes through `saved`. The
 * renters calls build their body with `renters`, so a price is asked for with the same fields as
 * the quote that follows.
 */
import { HttpClient, list, saved } from './httpClient';
import { path } from './path';
import type { InsuredAddress } from '@/domain/people';
import type { Policy } from '@/domain/policies';
import type { PersonPricing } from '@/domain/pricing';
import type {
  InsuredPersonEntry,
  PricingRequest,
  QuoteRequest,
  QuoteResponse,
} from '@/domain/quotes';

/** Everything about a home that renters insurance depends on. */
const renters = (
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

/**
 * Lets the renters calls forward their arguments unchanged, so a new parameter of `renters`
 * reaches them all. `extra` is spread last and replaces a built field of the same name.
 */
type Renters = Parameters<typeof renters>;

export const PolicyService = {
  policies: (status: string, expired: boolean) =>
    list(
      HttpClient.get<Policy[]>(path`/policies?policy_status=${status}&expired=${String(expired)}`),
    ),
  // The language comes before the id in the URL, the reverse of the parameters.
  policyPdf: (policyId: number, language: string) =>
    HttpClient.get<{ url: string }>(path`/policies/pdf/${language}/${policyId}`),
  autorenew: (policyId: number, auto_renew: boolean) =>
    HttpClient.put(path`/policies/auto-renew/${policyId}`, { auto_renew }),

  newPolicy: (type: string, provider: string, quote: QuoteRequest) =>
    saved(HttpClient.post<QuoteResponse>(path`/policies/${type}/${provider}/quote`, quote)),
  updateNewPolicy: (quoteId: number, type: string, provider: string, quote: QuoteRequest) =>
    saved(
      HttpClient.put<QuoteResponse>(path`/policies/${type}/${provider}/update/${quoteId}`, quote),
    ),
  newPolicyMSI: (...quote: Renters) =>
    saved(
      HttpClient.post<QuoteResponse>('/policies/property/renter-msi/quote/', renters(...quote)),
    ),
  // Takes the quote's id first; the rest are the arguments of `newPolicyMSI`, and the whole body
  // is sent again.
  updateMSI: (quoteId: number, ...quote: Renters) =>
    saved(
      HttpClient.put<QuoteResponse>(
        path`/policies/property/renter-msi/update/${quoteId}`,
        renters(...quote),
      ),
    ),
};

export const QuoteService = {
  retrievePricing: (type: string, provider: string, asked: PricingRequest) =>
    list(
      HttpClient.post<PersonPricing[]>(path`/policies/${type}/${provider}/pricing/quote`, asked),
    ),
  retrieveRentersQuote: (...asked: Renters) =>
    list(
      HttpClient.post<PersonPricing[]>(
        '/policies/property/renter-msi/pricing/quote',
        renters(...asked),
      ),
    ),
};
