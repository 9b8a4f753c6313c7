import { namedSlice } from '@/state/slice';
import type { EligibilityResponse } from '@/domain/eligibility';
import { payerIn } from '@/domain/pricedPlans';
import type { PersonPricing, PricedPlan, PriceItem } from '@/domain/pricing';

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

// A new empty list on every call would render its readers again at each change of the store.
const noPlans: PricedPlan[] = [];

/** The priced plans of the latest pricing reply. */
export const selectPricedPlans = ({ apiResponse }: { apiResponse: ApiResponseState }) =>
  payerIn(apiResponse.code?.quote ?? [])?.pricing ?? noPlans;

/** The same with the plans that can't be bought: they count where a plan is told by its place. */
export const selectAllPlans = ({ apiResponse }: { apiResponse: ApiResponseState }): PriceItem[] =>
  payerIn(apiResponse.code?.quote ?? [])?.allPlans ?? selectPricedPlans({ apiResponse });

export default slice.reducer;
