import { AccidentCoverageDetailModal } from './benefits';
import { BenefitTabs } from './sections';
import { useGroupPurchase } from './useGroupPurchase';
import {
  accidentAmounts,
  initialAmount,
  recommendedAccidentAmount,
} from '@/domain/life/groupAmounts';
import {
  CoveragePage,
  LeadText,
  PricedRows,
  ReferenceNotes,
  Section,
} from '@/presentation/components/flowPages/CoveragePage';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useAmountRows } from '@/presentation/screens/life/shared/useAmountRows';
import { useQuoteAndGoOn } from '@/presentation/screens/life/ca/useQuoteAndGoOn';
import { quoteGroupCover } from '@/services/life/groupQuote';
import { chooseLifeAmount } from '@/state/rules/lifePurchase';
import { useTexts } from '@/state/translation';

const code = 'IA_ADD';

/** Accidental death and dismemberment cover: one of five amounts. */
export const ADDCoverage = () => {
  const { strings } = useTexts();
  const { name, total } = useGroupPurchase();
  const remark = strings('ca:travel_unstable:p:recommended');
  const rows = useAmountRows(code, accidentAmounts).map((row) =>
    row.id === recommendedAccidentAmount ? { ...row, remark } : row,
  );
  const quote = useQuoteAndGoOn(() => quoteGroupCover(code));
  useOnDisplay(() => chooseLifeAmount(code, initialAmount(rows, recommendedAccidentAmount)));

  return (
    <CoveragePage
      title="add_coverage:p:title"
      lead={<LeadText text="add_coverage:p:text" params={{ name }} />}
      total={total}
      period="month"
      onContinue={quote}
    >
      <Section title="p:coverage_amount">
        <PricedRows rows={rows} period="month" onTick={({ id }) => chooseLifeAmount(code, id)} />
      </Section>
      <BenefitTabs
        texts="add_coverage"
        cards={[
          { icon: 'homevehicle', title: 'add_plan:p:home_vehicle_alteration' },
          { icon: 'rehabilitationbenefit', title: 'add_plan:p:rehabilitation' },
          { icon: 'retrainingbenefit', title: 'add_plan:p:retraining' },
          { icon: 'daycarebenefit', title: 'add_plan:p:daycare' },
          { icon: 'repatriationbenefit', title: 'add_plan:p:repatriation' },
          { icon: 'educationbenefit', title: 'add_plan:p:education' },
        ]}
        DetailModal={AccidentCoverageDetailModal}
        exclusionsTitle="add_coverage:p:exclusion_title"
        exclusions={([1, 2, 3, 4, 5] as const).map((n) => `add_coverage:p:exclusion_${n}` as const)}
      />
      <ReferenceNotes notes={['add_coverage:p:foot_note']} />
    </CoveragePage>
  );
};
