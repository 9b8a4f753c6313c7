import { PolicyService, QuoteService } from '@/services/api/policyService';
import { isVisitingFamily, visitorsPricing, visitorsQuote } from '@/domain/flow/visitors';
import type { EligibilityResponse } from '@/domain/eligibility';
import { onlyPlans } from '@/domain/pricedPlans';
import { insuredAmount, type PersonPricing, type PricedPlan } from '@/domain/pricing';
import { checked } from '@/services/http/httpClient';
import type { SelectedProduct } from '@/state/slices/products';
import { store } from '@/state/store';

export type SelectedPerson = EligibilityResponse['persons'][number];

/** What configuration can't say about a product: how to ask the server for it, and what it asks about the insured. */
export type FlowPlugIn = {
  price: () => Promise<PersonPricing<PricedPlan>[]>;
  /** Changes the policy with this id, or gives the id of a new one. */
  quote: (policyId?: number) => Promise<number | null>;
  /** Whether these people may be a family, who pay less together. */
  isFamily?: (selected: readonly SelectedPerson[]) => boolean;
};

type LloydsProduct = {
  path: string;
  /** Under which name the health answers are kept, and the insurer's name for them. */
  health: { answers: string; code: string };
  hasFamilyPrice?: boolean;
};

const lloyds = ({ path, health, hasFamilyPrice = false }: LloydsProduct): FlowPlugIn => {
  const chosen = () => {
    const answers = store.getState().answers.code;
    const { calendar, insured_selection, coverage, family } = answers ?? {};
    if (!calendar || !insured_selection) throw new Error('Nobody is chosen yet, or no dates.');
    return {
      ...{ calendar, insured_selection, coverage },
      family: hasFamilyPrice && family,
      healthAnswers: (answers?.[health.answers] ?? []) as string[],
    };
  };
  return {
    // What the visitors pay together comes with one of them.
    price: async () =>
      checked(QuoteService.retrievePricing('travel', path, visitorsPricing(chosen())), (reply) =>
        onlyPlans(reply, insuredAmount),
      ),
    quote: async (policyId) => {
      const { coverage, healthAnswers, ...rest } = chosen();
      if (!coverage) throw new Error('No coverage is chosen yet.');
      const body = visitorsQuote(
        { ...rest, coverage },
        { code: health.code, answers: healthAnswers },
      );
      if (policyId) {
        await PolicyService.updateNewPolicy(policyId, 'travel', path, body);
        return null;
      }
      return (await PolicyService.newPolicy('travel', path, body)).id;
    },
    isFamily: hasFamilyPrice ? isVisitingFamily : undefined,
  };
};

/** By provider and product group. */
const plugIns: Partial<Record<string, Partial<Record<string, FlowPlugIn>>>> = {
  LLOYDS_VTC: {
    visitors_to_canada: lloyds({
      path: 'lloyds-vtc',
      health: { answers: 'vtc_health', code: 'VTC-1' },
      hasFamilyPrice: true,
    }),
  },
  LLOYDS_SUPER_VISA: {
    super_visa: lloyds({
      path: 'lloyds-super-visa',
      health: { answers: 'super_visa_health', code: 'SUPER-VISA-1' },
    }),
  },
};

export const plugInOf = (product: SelectedProduct | null) =>
  product ? plugIns[product.providerId]?.[product.productGroupId] : undefined;
