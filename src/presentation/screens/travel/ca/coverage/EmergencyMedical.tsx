import { DeductibleSelector } from './DeductibleSelector';
import { EmergencyMedicalCoverageDetailModal } from './EmergencyMedicalCoverageDetailModal';
import { CovidInfoModal } from './popups';
import { useTravelCover } from './useTravelCover';
import { fullName, type PolicyTraveller } from '@/domain/people';
import { tripVariant } from '@/domain/quoteBodies/trips';
import { priceOrShare } from '@/domain/shownPrices';
import { afterEmergencyMedical } from '@/domain/travel/coverageSteps';
import { BASE_DEDUCTIBLE, medicalPremium } from '@/domain/travel/medicalCover';
import { daysOfTripLength } from '@/domain/travel/multiTrip';
import { AppText } from '@/presentation/components/basics/AppText';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import {
  Benefits,
  CoveragePage,
  CoveredTabs,
  Exclusions,
  InsuredPeople,
  LeadText,
  NoteWithLink,
  ReferenceNotes,
  Row,
  type BenefitCard,
} from '@/presentation/components/flowPages/CoveragePage';
import { useDocument } from '@/presentation/components/overlays/DocumentPopup';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { usePopup } from '@/presentation/hooks/usePopup';
import { getPolicyPdfSource } from '@/state/rules/policyDocuments';
import { chooseDeductible } from '@/state/rules/travelCover';
import { useTexts } from '@/state/translation';

const benefits: BenefitCard[] = [
  { icon: 'hospitalservices', title: 'ca:emergency_medical_plan:p:hospital_service' },
  { icon: 'ambulanceservices', title: 'ca:emergency_medical_plan:p:ambulance_service' },
  { icon: 'prescriptiondrugplan', title: 'ca:emergency_medical_plan:p:prescription_drug' },
  { icon: 'emergencyair', title: 'ca:emergency_medical_plan:p:emergency_air' },
  { icon: 'returnchildrenpets', title: 'ca:emergency_medical_plan:p:return_children' },
];

const exclusions = ([2, 3, 4, 5, 6, 7] as const).map(
  (number) => `ca:emergency_medical:p:not_covered_content_${number}` as const,
);

const LongestTrip = ({ days, onEdit }: { days: number; onEdit: () => void }) => {
  const { strings } = useTexts();
  const label = 'ca:multitrip_coverage:p:max_length_per_trip';
  return (
    <Row>
      <AppText fontSize={14} mediumWeight style={{ flex: 1 }}>
        {strings(label)}
      </AppText>
      <AppText fontSize={14}>{`${days} ${strings('p:days')}`}</AppText>
      <IconButton name="editpink" label={label} width={18} height={18} onPress={onEdit} />
    </Row>
  );
};

/** The medical plan of a single trip, a top-up or a year of trips: its price for each traveller, and the deductible. */
export const EmergencyMedical = () => {
  const { strings } = useTexts();
  const popup = usePopup();
  const openDocument = useDocument({ opensEmpty: true });
  const { trip, total, goTo, goOn } = useTravelCover();
  const { isMultiTrip } = tripVariant(trip.flowType);
  const isUnstableIncluded = afterEmergencyMedical(trip) === 'quote';

  useOnDisplay(() => chooseDeductible(BASE_DEDUCTIBLE));

  const editLongestTrip = () => goTo('MultiTripCoverage');
  const openWording = () =>
    openDocument(getPolicyPdfSource(), strings('ca:emergency_medical:p:exclusion_wording'));
  const priceOf = (traveller: PolicyTraveller) => {
    const price = priceOrShare(medicalPremium(traveller), total, trip.travellers.length);
    return price === 0 && trip.familyPlan ? strings('p:included') : price;
  };

  return (
    <CoveragePage
      title="ca:emergency_medical:p:title"
      caption={isMultiTrip ? 'multitrip_medical_insurance:p:title' : undefined}
      lead={
        <>
          <LeadText text="ca:emergency_medical:p:text" />
          {isMultiTrip && (
            <LongestTrip
              days={daysOfTripLength(trip.multiTrip.activeTrip)}
              onEdit={editLongestTrip}
            />
          )}
          <Touchable
            hitSlop={14}
            onPress={() => popup.open(<CovidInfoModal onClose={popup.close} />)}
          >
            <AppText fontSize={14} textDecorationLine="underline">
              {strings('ca:travel_insurance:p:covid_modal:link')}
            </AppText>
          </Touchable>
        </>
      }
      total={total}
      showsExactTotal
      onContinue={() => goOn(afterEmergencyMedical(trip))}
    >
      <DeductibleSelector />
      <InsuredPeople
        title="ca:emergency_medical:p:traveller_title"
        people={trip.travellers.map((traveller) => ({
          id: traveller.id,
          name: fullName(traveller),
          price: priceOf(traveller),
        }))}
      />
      <CoveredTabs
        coveredTitle="ca:emergency_medical:p:whats_covered"
        covered={
          <Benefits
            cards={benefits}
            seeAllText="ca:emergency_medical:p:see_full_list"
            onSeeAll={() =>
              popup.open(
                <EmergencyMedicalCoverageDetailModal
                  onClose={popup.close}
                  onWording={openWording}
                />,
              )
            }
          />
        }
        notCoveredTitle="ca:emergency_medical:p:whats_not_covered"
        notCovered={
          <>
            <Exclusions
              items={
                isUnstableIncluded
                  ? exclusions
                  : ['ca:emergency_medical:p:not_covered_content_1', ...exclusions]
              }
            />
            <NoteWithLink
              text="ca:emergency_medical:p:exclusion_note"
              link="ca:emergency_medical:p:exclusion_wording"
              onPress={openWording}
            />
          </>
        }
      />
      <ReferenceNotes
        titlesOf="ca:emergency_medical"
        notes={['ca:emergency_medical:p:notes_1', 'ca:emergency_medical:p:notes_2']}
      />
    </CoveragePage>
  );
};
