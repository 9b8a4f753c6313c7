import { CICoverageDetailModal } from './benefits';
import { BenefitTabs, PreExistingNote } from './sections';
import { useGroupPurchase } from './useGroupPurchase';
import { guaranteedAmount } from '@/domain/life/groupAmounts';
import {
  CoveragePage,
  InsuredPeople,
  LeadText,
  ReferenceNotes,
} from '@/presentation/components/flowPages/CoveragePage';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { usePopup } from '@/presentation/hooks/usePopup';
import { CICoverageInfoModal } from '@/presentation/screens/life/shared/criticalIllnessPopups';
import { useAmountRows } from '@/presentation/screens/life/shared/useAmountRows';
import { useQuoteAndGoOn } from '@/presentation/screens/life/ca/useQuoteAndGoOn';
import { quoteGroupCover } from '@/services/life/groupQuote';
import { chooseLifeAmount } from '@/state/rules/lifePurchase';

const code = 'IA_CI';

/** Critical illness cover: the person's age decides the amount. */
export const CICoverage = () => {
  const popup = usePopup();
  const { id, fullName, total, standing } = useGroupPurchase();
  const amount = guaranteedAmount(standing.isOver55);
  const [row] = useAmountRows(code, [amount]);
  const quote = useQuoteAndGoOn(() => quoteGroupCover(code));
  useOnDisplay(() => chooseLifeAmount(code, amount));

  return (
    <CoveragePage
      title="ci_coverage:p:title"
      lead={
        <LeadText text={standing.isOver55 ? 'ci_coverage:p:text_25K' : 'ci_coverage:p:text_50K'} />
      }
      total={total}
      period="month"
      onContinue={quote}
    >
      <InsuredPeople
        title="ci_coverage:p:insured_title"
        onInfo={() => popup.open(<CICoverageInfoModal onClose={popup.close} />)}
        people={[{ id, name: fullName, price: row?.price }]}
        period="month"
      />
      <BenefitTabs
        texts="ci_coverage"
        cards={[
          { icon: 'advancecare', title: 'ci_plan:p:advance_care' },
          { icon: 'multipleevents', title: 'ci_plan:p:multiple_events' },
          { icon: 'conditionscovered', title: 'ci_plan:p:conditions_covered' },
        ]}
        DetailModal={CICoverageDetailModal}
        exclusionsTitle="ci_coverage:p:exclusions_title"
        exclusions={[
          'ci_coverage:p:exclusion_1',
          'ci_coverage:p:exclusion_2',
          'ci_coverage:p:exclusion_3',
        ]}
      />
      <PreExistingNote texts="ci_coverage:p:foot_notes" />
      <ReferenceNotes notes={['ci_coverage:p:note']} />
    </CoveragePage>
  );
};
