/*
 * Shows the US trip protection plan through `UsPlanPage`. The state alone decides about the
 * limits: `useStateCoverage` tells whether it is a special one, and one of two ready plans is
 * passed on.
 */
import { TripProtectionCoverageDetailModal } from './coverageTables';
import { useStateCoverage } from './useStateCoverage';
import { UsPlanPage, type UsPlan } from './UsPlanPage';
import { LeadText } from '@/presentation/components/flowPages/CoveragePage';

const keys = 'trip_protection_plan:p';

/**
 * Cancellation is 100% in both plans, so only the two limits that differ are asked for.
 */
const planWith = (limits: { interruption: string; medical: string }): UsPlan => ({
  benefits: [
    { icon: 'tripcancellationplan', title: `${keys}:trip_cancellation`, limit: '100%' },
    { icon: 'tripinterruption', title: `${keys}:trip_interruption`, limit: limits.interruption },
    { icon: 'tripprotectionplan', title: `${keys}:accident_sickness`, limit: limits.medical },
  ],
  exclusions: [1, 2, 3, 4, 5, 6, 7],
  tripCostText: `${keys}:total_trip_cost`,
  notes: [`${keys}:notes_1`, `${keys}:notes_2`],
});

const usualPlan = planWith({ interruption: '150%', medical: '$250,000' });
/**
 * Interruption drops from 150% to 100% and medical cover from $250,000 to $20,000. The lead of
 * `TravelMedical` names the same 20,000 for these states, so the two need to change together.
 */
const specialStatePlan = planWith({ interruption: '100%', medical: '$20,000' });

/** Trip cancellation and interruption together with emergency medical cover, for a US resident. */
export const TripProtection = () => {
  const { isSpecialState } = useStateCoverage();
  return (
    <UsPlanPage
      title={`${keys}:title`}
      lead={<LeadText text={`${keys}:text`} />}
      Table={TripProtectionCoverageDetailModal}
      plan={isSpecialState ? specialStatePlan : usualPlan}
    />
  );
};
