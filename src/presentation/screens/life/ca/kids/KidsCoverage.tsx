import { KidsCoverageDetailModal } from './KidsCoverageDetailModal';
import { KidsWordingNote } from './KidsWordingNote';
import { fullName } from '@/domain/people';
import type { ProductPlanLine } from '@/domain/pricing';
import {
  Benefits,
  CoveragePage,
  CoveredTabs,
  Exclusions,
  InsuredPeople,
  LeadText,
  ReferenceNotes,
  type BenefitCard,
} from '@/presentation/components/flowPages/CoveragePage';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useQuoteAndGoOn } from '@/presentation/screens/life/ca/useQuoteAndGoOn';
import { quoteKids } from '@/services/life/kidsQuote';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectLifeTotal } from '@/state/rules/lifePurchase';
import { useMoney } from '@/state/rules/money';
import { resetSiblingPlan } from '@/state/slices/newPolicy';
import { useTexts } from '@/state/translation';

const keys = 'ca:kids_insurance:coverage:p';

const cards: BenefitCard[] = [
  { icon: 'planeyebrokenglass', title: `${keys}:plan_broken_eyeglass` },
  { icon: 'planAccidentalDental', title: `${keys}:plan_accidental_dental` },
  { icon: 'plancriticalillness', title: `${keys}:plan_critical_illness` },
  { icon: 'planhospitalexpenses', title: `${keys}:plan_hospital_express` },
  { icon: 'iconplanmedicalequipment', title: `${keys}:plan_medical_equipment` },
  { icon: 'planemergencytransportation', title: `${keys}:plan_emergency_transportation` },
  { icon: 'plantutoring', title: `${keys}:plan_tutor` },
];

const exclusions = ([1, 2, 3, 4, 5, 6, 7] as const).map(
  (line) => `${keys}:not_covered_content_${line}` as const,
);

/** What the kids plan covers, and what it costs a year for each child. */
export const KidsCoverage = () => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const dispatch = useAppDispatch();
  const popup = usePopup();
  const { goBack } = useFlowNavigation();
  const insurers = useAppSelector((state) => state.newPolicy.life.insurers);
  const total = useAppSelector(selectLifeTotal);
  const quote = useQuoteAndGoOn(quoteKids);

  const priceText = ({ price }: ProductPlanLine) =>
    price > 0
      ? `${convertToCurrency(price)} / ${strings('p:year').toLowerCase()}`
      : strings('p:included');
  const onBack = () => {
    dispatch(resetSiblingPlan());
    goBack();
  };

  return (
    <CoveragePage
      title="ca:kids_insurance:introduction:p:title"
      lead={<LeadText text={`${keys}:text`} />}
      total={total}
      period="year"
      onContinue={quote}
      onBack={onBack}
    >
      <InsuredPeople
        // In French, one child and several have headings of their own.
        title={insurers.length > 1 ? 'add_coverage:p:insured_title' : 'ci_coverage:p:insured_title'}
        people={insurers.map((child) => ({
          id: child.id,
          name: fullName(child),
          price: child.pricing?.map(priceText)[0],
        }))}
      />
      <CoveredTabs
        coveredTitle="ca:emergency_medical:p:whats_covered"
        covered={
          <Benefits
            cards={cards}
            seeAllText="add_coverage:p:see_full_list"
            onSeeAll={() => popup.open(<KidsCoverageDetailModal onClose={popup.close} />)}
          />
        }
        notCoveredTitle="ca:emergency_medical:p:whats_not_covered"
        notCovered={
          <>
            <Exclusions items={exclusions} isNumbered />
            <KidsWordingNote text={`${keys}:see_full_text`} />
          </>
        }
      />
      <ReferenceNotes notes={[`${keys}:notes_1`, `${keys}:notes_2`]} />
    </CoveragePage>
  );
};
