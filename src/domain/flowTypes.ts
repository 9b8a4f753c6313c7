/** The travel product being bought, refined as the customer tells about the trip. */
export type TravelFlowType =
  | 'single-trip'
  | 'multi-trip'
  | 'covid-insurance'
  | 'tripcanint'
  | 'tripint'
  | 'top-up'
  | 'trip-protection'
  | 'pre-departure'
  | 'post-departure'
  | 'multitrip-pre-departure'
  | 'multitrip-post-departure'
  | 'topup-pre-departure'
  | 'topup-post-departure'
  | 'velko-international'
  | 'velko-international-post-departure'
  | 'velko-usa-plus';

export type LifeFlowType =
  | 'term-life-insurance'
  | 'group-life-insurance'
  | 'critical-illness-insurance'
  | 'cancer-insurance'
  | 'accident-insurance'
  | 'kids-insurance'
  | 'income-protection-insurance'
  | 'hospital-cash-insurance'
  | 'life-insurance-usa'
  | 'accident-insurance-usa';

/** What is being bought. Screens also test for parts of these texts ("multitrip", "post-departure"). */
export type FlowType = TravelFlowType | LifeFlowType | 'pet-insurance';
