import { IncomeProtectionCoverageDetailModal } from './IncomeProtectionCoverageDetailModal';
import { useWording } from './useWording';
import {
  chosenLineOf,
  hospitalCashPlan,
  incomeProtectionPlan,
  withIncomeProtectionAlone,
} from '@/domain/life/incomeProtection';
import { fullName } from '@/domain/people';
import {
  Benefits,
  CoveragePage,
  CoveredTabs,
  InsuredPeople,
  LeadText,
  Note,
  ReferenceNotes,
  type BenefitCard,
} from '@/presentation/components/flowPages/CoveragePage';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import { useQuoteAndGoOn } from '@/presentation/screens/life/ca/useQuoteAndGoOn';
import { trackGotPricing } from '@/services/analytics';
import { priceHospitalCashOffer, quoteIncomeProtection } from '@/services/life/incomeProtection';
import { useAppSelector } from '@/state/hooks';
import { keepLifeLines, selectEligibleProducts, selectLifeTotal } from '@/state/rules/lifePurchase';
import { useTexts } from '@/state/translation';

const keys = 'ca:incomeprotection_insurance:coverage:p';

const cards: BenefitCard[] = [
  { icon: 'iconincomereplacement', title: 'ca:incomeprotection_plan:income_replacement' },
  { icon: 'iconaccidentaldeath', title: 'ca:incomeprotection_plan:accidental_death' },
  { icon: 'iconpermanentdisability', title: 'ca:incomeprotection_plan:permanent_disability' },
  { icon: 'accidentalMedica', title: 'ca:incomeprotection_plan:accidental_medical' },
];

/** Income protection and its monthly price. Continue offers hospital cash first, if the person may buy that. */
export const IncomeProtectionCoverage = () => {
  const { strings } = useTexts();
  const popup = usePopup();
  const { goTo } = useFlowNavigation<LifeCARoutes>();
  const insurers = useAppSelector((state) => state.newPolicy.life.insurers);
  const total = useAppSelector(selectLifeTotal);
  const mayBuyHospitalCash = useAppSelector(selectEligibleProducts).includes(hospitalCashPlan);
  const openWording = useWording(incomeProtectionPlan);

  useOnDisplay(trackGotPricing);
  // Coming back from the offer drops what was ticked there.
  useOnFocus(() => keepLifeLines(insurers.map(withIncomeProtectionAlone)));

  const quote = useQuoteAndGoOn(quoteIncomeProtection);
  const openOffer = useSubmit(async () => {
    // Without prices the offer has no amounts, but income protection can still be bought from it.
    await priceHospitalCashOffer();
    goTo('UpsellHospitalCash');
  });

  return (
    <CoveragePage
      title="ca:incomeprotection_insurance:introduction:p:title"
      lead={<LeadText text={`${keys}:text`} />}
      total={total}
      period="month"
      onContinue={mayBuyHospitalCash ? openOffer : quote}
    >
      <InsuredPeople
        title="ci_coverage:p:insured_title"
        period="month"
        people={insurers.map((person) => ({
          id: person.id,
          name: fullName(person),
          price: chosenLineOf(person, incomeProtectionPlan)?.price,
        }))}
      />
      <CoveredTabs
        coveredTitle="ci_coverage:p:benefit_title"
        covered={
          <Benefits
            cards={cards}
            seeAllText="ci_coverage:p:see_full_list"
            onSeeAll={() =>
              popup.open(<IncomeProtectionCoverageDetailModal onClose={popup.close} />)
            }
          />
        }
        notCoveredTitle="ci_coverage:p:exclusions_title"
        notCovered={
          <>
            <Note text={strings(`${keys}:exclusions_details`)} fontSize={14} lineHeight={22} />
            <Note text={strings(`${keys}:notes`)} links={{ u: openWording }} />
          </>
        }
      />
      <ReferenceNotes notes={[`${keys}:foot_notes`]} />
    </CoveragePage>
  );
};
