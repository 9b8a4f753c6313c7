import { API } from '@/services/http/endpoints';
import { checked, HttpClient, ensureArray, saved } from '@/services/http/httpClient';
import { readPrices } from '@/services/http/replies';
import type { Policy } from '@/domain/policies';
import { rentersQuote } from '@/domain/quoteBodies/renters';
import type { PricingRequest, QuoteRequest, QuoteResponse } from '@/domain/quotes';

type Renters = Parameters<typeof rentersQuote>;

export const PolicyService = {
  policies: (status: string, expired: boolean) =>
    ensureArray(HttpClient.get<Policy[]>(API.GET_FILTERED_POLICIES(status, expired))),
  policyPdf: (policyId: number, language: string) =>
    HttpClient.get<{ url: string }>(API.GET_POLICY_PDF(language, policyId)),
  autorenew: (policyId: number, auto_renew: boolean) =>
    HttpClient.put<{ auto_renew?: boolean }>(API.SET_AUTO_RENEW(policyId), { auto_renew }),

  newPolicy: (type: string, provider: string, quote: QuoteRequest) =>
    saved(HttpClient.post<QuoteResponse>(API.CREATE_PROVIDER_QUOTE(type, provider), quote)),
  updateNewPolicy: (quoteId: number, type: string, provider: string, quote: QuoteRequest) =>
    HttpClient.put<Partial<QuoteResponse>>(
      API.UPDATE_PROVIDER_QUOTE(type, provider, quoteId),
      quote,
    ),
  newPolicyMSI: (...quote: Renters) =>
    saved(HttpClient.post<QuoteResponse>(API.CREATE_MSI_RENTER_QUOTE, rentersQuote(...quote))),
  updateMSI: (quoteId: number, ...quote: Renters) =>
    HttpClient.put<Partial<QuoteResponse>>(
      API.UPDATE_MSI_RENTER_QUOTE(quoteId),
      rentersQuote(...quote),
    ),
};

export const QuoteService = {
  retrievePricing: (type: string, provider: string, asked: PricingRequest) =>
    checked(HttpClient.post(API.GET_PROVIDER_PRICING(type, provider), asked), readPrices),
  retrieveRentersQuote: (...asked: Renters) =>
    checked(HttpClient.post(API.GET_MSI_RENTER_PRICING, rentersQuote(...asked)), readPrices),
};
