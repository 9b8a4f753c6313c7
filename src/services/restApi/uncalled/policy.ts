import { buildQuery, checkedQuery, command } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readList, readRecord, readStored } from '@/services/http/replies';
import type { PurchaseReply } from '@/domain/payments';
import type { Policy, PolicyPerson } from '@/domain/policies';
import type { QuoteResponse } from '@/domain/quotes';

const purchase = (url: string, payment: { card: number } | { token: string }) =>
  checkedQuery(readRecord<PurchaseReply>, url, 'POST', payment);

/** "EXPIRED" asks for what was approved and has ended. */
const getFilteredPolicies = (status: string) => {
  const expired = status === 'EXPIRED';
  return checkedQuery(
    readList<Policy>,
    API.GET_FILTERED_POLICIES(expired ? 'APPROVED' : status, expired),
  );
};

export const PolicyApi = {
  getQuote: (quoteId: number) => checkedQuery(readStored<QuoteResponse>, API.GET_QUOTE(quoteId)),
  updateInsuredPersonPlan: (
    planId: number,
    plan_code: string,
    pre_existing_condition?: boolean,
    deductable_buyout?: number,
    sum_insured?: number,
  ) =>
    command(API.UPDATE_INSURED_PERSON_PLAN(planId), 'PUT', {
      plan_code,
      pre_existing_condition,
      deductable_buyout,
      sum_insured,
    }),
  setRenewPolicy: (policyId: number, auto_renew: boolean) =>
    command(API.SET_RENEW_POLICY(policyId), 'PUT', { auto_renew }),
  setCovidRenewal: ({ quoteId, auto_renew = true }: { quoteId: number; auto_renew?: boolean }) =>
    command(API.SET_COVID_RENEW_POLICY(quoteId), 'PUT', { auto_renew }),

  purchasePolicy: (policyId: number, card: number) =>
    purchase(API.PURCHASE_POLICY(policyId), { card }),
  purchaseDirect: (policyId: number, token: string) =>
    purchase(API.PURCHASE_DIRECT(policyId), { token }),
  purchaseDirectShoppingCart: (cartId: number, token: string) =>
    purchase(API.PURCHASE_DIRECT_SHOPPING_CART(cartId), { token }),

  getFilteredPolicies,
  getCurrentActivePolicies: () => getFilteredPolicies('APPROVED'),
  getPolicy: (policyId: number) => checkedQuery(readStored<Policy>, API.GET_POLICY(policyId)),
  getPolicyPdf: (policyId: number, language: string) =>
    checkedQuery(readRecord<{ url?: string }>, API.GET_POLICY_PDF(language, policyId)),
  getInsuredPerson: (personId: number) =>
    buildQuery<PolicyPerson>(API.GET_INSURED_PERSON(personId)),
};
