import { useWording } from './useWording';
import { initialAmount } from '@/domain/life/groupAmounts';
import {
  hospitalCashPlan,
  offeredDailyAmounts,
  recommendedDailyAmount,
} from '@/domain/life/incomeProtection';
import {
  CoveragePage,
  LeadText,
  Note,
  PricedRows,
  ReferenceNotes,
  Section,
} from '@/presentation/components/flowPages/CoveragePage';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useQuoteAndGoOn } from '@/presentation/screens/life/ca/useQuoteAndGoOn';
import { useAmountRows, type AmountRow } from '@/presentation/screens/life/shared/useAmountRows';
import { quoteHospitalCash, quoteIncomeProtection } from '@/services/life/incomeProtection';
import { useAppSelector } from '@/state/hooks';
import { chooseLifeAmount, selectLifeTotal } from '@/state/rules/lifePurchase';
import { useTexts } from '@/state/translation';

const keys = 'ca:hospitalcash_insurance:coverage:p';
const offerKeys = 'ca:incomeprotection_insurance:upsell:p';

/** The priced daily amounts, largest first; with `amounts`, only those. */
const useDailyRows = (recommended: number, amounts?: readonly number[]) => {
  const { strings } = useTexts();
  return useAmountRows(hospitalCashPlan, amounts).map((row) => ({
    ...row,
    label: `${row.label} ${strings(`${keys}:per_day`)}`,
    badge: row.id === recommended ? strings('us:pet_insurance:coverage:p:recommended') : undefined,
  }));
};

const choose = ({ id }: AmountRow) => chooseLifeAmount(hospitalCashPlan, id);

/** Hospital cash bought alone: one daily amount, at first the recommended one. */
export const HospitalCashCoverage = () => {
  const { strings } = useTexts();
  const total = useAppSelector(selectLifeTotal);
  const rows = useDailyRows(recommendedDailyAmount.alone);
  const openWording = useWording(hospitalCashPlan);
  const quote = useQuoteAndGoOn(quoteHospitalCash);
  useOnDisplay(() =>
    chooseLifeAmount(hospitalCashPlan, initialAmount(rows, recommendedDailyAmount.alone)),
  );
  return (
    <CoveragePage
      title="pricing:p:hospital_cash_insurance"
      lead={<LeadText text={`${keys}:text`} />}
      total={total}
      period="month"
      onContinue={quote}
    >
      <Section title="p:coverage_amount">
        <PricedRows rows={rows} period="month" hidesCents onTick={choose} />
      </Section>
      <Section title={`${keys}:exclusions`}>
        <Note text={strings(`${keys}:exclusions_details`)} lineHeight={20} />
        <Note text={strings(`${keys}:notes`)} links={{ u: openWording }} />
      </Section>
    </CoveragePage>
  );
};

/** Offers hospital cash as a second policy beside income protection. Nothing is ticked at first. */
export const UpsellHospitalCash = () => {
  const total = useAppSelector(selectLifeTotal);
  const rows = useDailyRows(recommendedDailyAmount.besideIncomeProtection, offeredDailyAmounts);
  const openWording = useWording(hospitalCashPlan);
  const quote = useQuoteAndGoOn(quoteIncomeProtection);
  return (
    <CoveragePage
      title="ca:hospitalcash_insurance:introduction:p:title"
      caption="add_upsell:p:optional_coverage"
      lead={<LeadText text={`${offerKeys}:text`} />}
      total={total}
      period="month"
      onContinue={quote}
    >
      <Section title={`${offerKeys}:daily_payment`}>
        <PricedRows
          rows={[...rows].reverse()}
          period="month"
          isExtra
          hidesCents
          hasDiagonalBadge
          onTick={choose}
          onUntick={() => chooseLifeAmount(hospitalCashPlan, null)}
        />
      </Section>
      <ReferenceNotes
        notes={[`${offerKeys}:foot_notes`, `${offerKeys}:notes`]}
        links={{ u: openWording }}
      />
    </CoveragePage>
  );
};
