import type { FlowType, TravelFlowType } from '@/domain/flowTypes';

/** The Canadian medical products: the flow type on entry, and what it becomes before and after leaving Canada. */
const products = [
  { base: 'single-trip', before: 'pre-departure', after: 'post-departure' },
  { base: 'multi-trip', before: 'multitrip-pre-departure', after: 'multitrip-post-departure' },
  { base: 'top-up', before: 'topup-pre-departure', after: 'topup-post-departure' },
] as const satisfies Record<string, TravelFlowType>[];

/** The product that a flow type belongs to. One that names none counts as a single trip. */
export const medicalProduct = (flowType?: FlowType | '') =>
  products.find((product) => Object.values<unknown>(product).includes(flowType)) ?? products[0];

/** The flow type once the customer has said whether the trip has begun. Cancellation cover has no such variants. */
export const departureFlowType = (flowType: FlowType | '' | undefined, hasLeft: boolean) =>
  flowType === 'tripcanint' ? flowType : medicalProduct(flowType)[hasLeft ? 'after' : 'before'];

/** In dollars. The server adds it to the price; the app only announces it. */
export const postDepartureFee = 15;
