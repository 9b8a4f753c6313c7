import { ADDCoverageDetailModal } from './ADDCoverageDetailModal';
import { useDocumentLinks } from './useDocumentLinks';
import { americanAccidentAmount } from '@/domain/life/groupAmounts';
import { fullName } from '@/domain/people';
import {
  Benefits,
  CoveragePage,
  CoveredTabs,
  Exclusions,
  InsuredPeople,
  LeadText,
  ReferenceNotes,
} from '@/presentation/components/flowPages/CoveragePage';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import { usePopup } from '@/presentation/hooks/usePopup';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import { useAmountRows } from '@/presentation/screens/life/shared/useAmountRows';
import { trackGotPricing, trackPurchaseStep } from '@/services/analytics';
import { useAppSelector } from '@/state/hooks';
import { chooseLifeAmount, selectInsuredPerson, selectLifeTotal } from '@/state/rules/lifePurchase';

const code = 'AIG_US_ADD';

/** US accidental death and dismemberment cover, which is sold for one amount. */
export const ADDCoverageUS = () => {
  const popup = usePopup();
  const { goTo } = useFlowNavigation<LifeUSRoutes>();
  const { exclusions, summary, mail } = useDocumentLinks();
  const person = useAppSelector(selectInsuredPerson);
  const total = useAppSelector(selectLifeTotal);
  const [row] = useAmountRows(code, [americanAccidentAmount]);
  useOnFocus(() => {
    chooseLifeAmount(code, americanAccidentAmount);
    trackGotPricing();
  });
  const goOn = () => {
    goTo('InfoReplacement');
    trackPurchaseStep('af_quote_received');
  };

  return (
    <CoveragePage
      title="accident_insurance_us:p:title"
      lead={
        <LeadText
          text="us:accident_insurance:coverage:p:text"
          params={{ name: person?.firstName ?? '' }}
          lineHeight={20}
        />
      }
      total={total}
      period="month"
      onContinue={goOn}
    >
      <InsuredPeople
        title="policy:p:insured"
        people={person ? [{ id: person.id, name: fullName(person), price: row?.price }] : []}
        period="month"
      />
      <CoveredTabs
        coveredTitle="covid_coverage:p:benefit_title"
        covered={
          <Benefits
            cards={[
              { icon: 'iconaccidentaldeath', title: 'us:accidental_plan:accidental_death' },
              { icon: 'icondismemberment', title: 'us:accidental_plan:accidental_disability' },
              { icon: 'iconpermanentdisability', title: 'us:accidental_plan:permanent_disability' },
              { icon: 'iconfuneralplanning', title: 'us:accidental_plan:funeral_planning' },
            ]}
            seeAllText="travel_medical:p:see_full_list"
            onSeeAll={() => popup.open(<ADDCoverageDetailModal onClose={popup.close} />)}
          />
        }
        notCoveredTitle="covid_coverage:p:exclusions_title"
        notCovered={
          <Exclusions
            items={['us:accidental_insurance:coverage:p:exclusions_details']}
            links={{ link1: exclusions }}
            fontSize={13}
          />
        }
      />
      <ReferenceNotes
        notes={['us:accidental_insurance:coverage:p:foot_notes']}
        links={{ link1: summary, link2: mail }}
      />
    </CoveragePage>
  );
};
