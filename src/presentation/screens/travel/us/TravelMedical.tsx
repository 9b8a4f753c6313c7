/*
 * Describes the travel medical plan of a US resident to `UsPlanPage`, which draws it and quotes.
 * `outsideUSA` in the store decides between the plan for the USA and the plans abroad, and abroad
 * the flow type decides between those for before and after departure. The plans are constants put
 * together from shared benefit cards; only the lead text depends on the travellers' ages or on the
 * state.
 */
import { UsaCoverageDetailModal } from './coverageTables';
import { UsaDeductibleSelector } from './UsaDeductibleSelector';
import { useStateCoverage } from './useStateCoverage';
import { UsPlanPage, type UsPlan } from './UsPlanPage';
import { ageGroupAbroad } from '@/domain/travel/usPlans';
import { LeadText, type BenefitCard } from '@/presentation/components/flowPages/CoveragePage';
import { useAppSelector } from '@/state/hooks';

const titles = 'travel_medical_plan:p';
const medical: BenefitCard = { icon: 'travelmedicalplan', title: `${titles}:travel_medical` };
/**
 * Part of all three plans below, so a change here shows on each of them.
 */
const everywhere: BenefitCard[] = [
  { icon: 'repatriation', title: `${titles}:repatriation` },
  { icon: 'accident', title: `${titles}:accidental_death` },
];
const onlyAbroad: BenefitCard[] = [
  { icon: 'prescriptiondrugplan', title: `${titles}:prescription_drug` },
  { icon: 'ambulanceservice', title: `${titles}:ambulance_service` },
  { icon: 'returnchildren', title: `${titles}:return_children` },
  { icon: 'reunionplan', title: `${titles}:emergency_reunion` },
];

/**
 * The only plan here that repeats the trip cost and has notes. The numbers in `exclusions`
 * complete text keys, so leaving out 1 and 3 hides those two sentences.
 */
const insideUsa: UsPlan = {
  benefits: [
    medical,
    ...everywhere,
    { icon: 'emergencyevacuation', title: `${titles}:emergency_evacuation` },
    { icon: 'tripcancellationplan', title: `${titles}:trip_cancellation` },
    { icon: 'tripinterruption', title: `${titles}:trip_interruption` },
  ],
  exclusions: [2, 4, 5, 6, 7],
  tripCostText: 'travel_medical:p:total_trip_cost',
  notes: ['travel_medical_usa:p:notes_1', 'travel_medical_usa:p:notes_2'],
};

/**
 * Used for 'velko-international' alone. Compared with `afterDeparture` it adds evacuation and
 * exclusion 3, and has its own title for the medical benefit.
 */
const beforeDeparture: UsPlan = {
  benefits: [
    { icon: 'travelmedicalplan', title: `${titles}:travel_medical_international` },
    { icon: 'emergencyevacuation', title: `${titles}:emergency_evacuation_international` },
    ...everywhere,
    ...onlyAbroad,
  ],
  exclusions: [2, 3, 4, 5, 6, 7],
};

const afterDeparture: UsPlan = {
  benefits: [medical, ...everywhere, ...onlyAbroad],
  exclusions: [2, 4, 5, 6, 7],
};

/**
 * Looked up by the result of `ageGroupAbroad` with nothing to fall back on, so the keys must match
 * its group names exactly.
 */
const leadsAbroad = {
  'under 65': 'travel_medical_usa:p:under_65_text',
  '65 to 69': 'travel_medical_usa:p:between_66_69_text',
  '70 to 79': 'travel_medical_usa:p:between_70_79_text',
} as const;

/** Says nothing if the insurer's settings name no limit, rather than a sentence with a gap. */
const LeadInsideUsa = () => {
  const { isSpecialState, medicalLimit } = useStateCoverage();
  // A special state comes first: its 20,000 is shown even if the settings name another limit.
  const value = isSpecialState ? '20,000' : medicalLimit;
  return value ? <LeadText text="travel_medical_usa:p:usa_plus_text" params={{ value }} /> : null;
};

/** The travel medical plan of a US resident: inside the USA, or abroad with a choice of deductibles. */
export const TravelMedical = () => {
  const { flowType, travel } = useAppSelector((state) => state.newPolicy);
  return travel.usFlow.outsideUSA ? (
    <UsPlanPage
      title="travel_medical:p:international_title"
      lead={<LeadText text={leadsAbroad[ageGroupAbroad(travel.travellers)]} />}
      Table={UsaCoverageDetailModal}
      plan={flowType === 'velko-international' ? beforeDeparture : afterDeparture}
    >
      <UsaDeductibleSelector />
    </UsPlanPage>
  ) : (
    <UsPlanPage
      title="travel_medical:p:domestic_title"
      lead={<LeadInsideUsa />}
      Table={UsaCoverageDetailModal}
      plan={insideUsa}
    />
  );
};
