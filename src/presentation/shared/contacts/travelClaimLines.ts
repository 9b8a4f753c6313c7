/** The travel insurer's claim lines, as text keys. */
export const travelClaimLines = [
  {
    label: 'report_claim_3:p:within_canada',
    number: 'report_claim_3:p:travel_within_canada_phone',
  },
  { label: 'report_claim_3:p:from_mexico', number: 'report_claim_3:p:travel_from_mexico_phone' },
  {
    label: 'report_claim_3:p:international',
    number: 'report_claim_3:p:travel_international_phone',
  },
  { label: 'report_claim_3:p:outside', number: 'report_claim_3:p:travel_outside_phone' },
] as const;
