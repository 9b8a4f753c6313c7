import { namedSlice } from '@/state/slice';
import type { EligibilityResponse } from '@/domain/eligibility';
import { GetPricing } from '@/domain/pricedPlans';
import type { PersonPricing, PricedPlan } from '@/domain/pricing';

/** The replies that screens keep under fixed ids. Configuration names the ids of the others. */
type FlowReplies = { insured_selection: EligibilityResponse; quote: PersonPricing<PricedPlan>[] };

type ApiResponseState = {
  /** Server replies that later screens of a flow read, by the id they were kept under. */
  code: (Partial<FlowReplies> & Record<string, unknown>) | null;
};

const slice = namedSlice<ApiResponseState>('apiResponse', { code: null });

export const insertApiResponse = slice.on(
  'insertApiResponse',
  (replies, { code, data }: { code: string; data: unknown }) => {
    replies.code = { ...replies.code, [code]: data };
  },
);
export const resetApiResponse = slice.reset('resetApiResponse', 'code');

/** `insertApiResponse` for a fixed id, with the reply's type checked. */
export const insertFlowReply = <Code extends keyof FlowReplies>(
  code: Code,
  data: FlowReplies[Code],
) => insertApiResponse({ code, data });

const noPlans: PricedPlan[] = [];

/** The priced plans of the latest pricing reply. */
export const selectPricedPlans = ({ apiResponse }: { apiResponse: ApiResponseState }) => {
  const plans = GetPricing.execute(apiResponse.code?.quote ?? []);
  // A new empty list on every call would render its readers again at each change of the store.
  return plans.length ? plans : noPlans;
};

export default slice.reducer;
