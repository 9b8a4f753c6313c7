import { View } from 'react-native';
import { AmountChooser, StepLabel, TermHeading } from './TermChooser';
import { useEstimate, type Country } from './termLife';
import type { TranslationKey } from '@/config/texts';
import { termsForAmount, yearsOf } from '@/domain/life/termEstimate';
import { insuredAmount, type PricedPlan } from '@/domain/pricing';
import {
  CoveragePage,
  Exclusions,
  LeadText,
  Note,
  PricedRows,
  Section,
} from '@/presentation/components/flowPages/CoveragePage';
import { useDocument } from '@/presentation/components/overlays/DocumentPopup';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import { colors } from '@/presentation/theme';
import { trackGotPricing } from '@/services/analytics';
import { useAppSelector } from '@/state/hooks';
import { selectInsuredPerson } from '@/state/rules/lifePurchase';
import { useMoney } from '@/state/rules/money';
import { getLifePolicyPdfSource } from '@/state/rules/policyDocuments';
import { useTexts } from '@/state/translation';

const texts = 'ca:termlife_insurance:coverage';

type TermCoveragePageProps = {
  country: Country;
  /** The chosen term and amount. */
  item?: PricedPlan;
  onSelect: (item: PricedPlan) => void;
  recommendedPlan?: string;
  exclusions: readonly TranslationKey[];
  onContinue: (item: PricedPlan) => void;
};

/** The final choice of a term-life amount and term, from the prices of the estimate. */
export const TermCoveragePage = ({
  country,
  item,
  onSelect,
  recommendedPlan,
  exclusions,
  onContinue,
}: TermCoveragePageProps) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const showDocument = useDocument({ opensEmpty: true });
  const { estimate, maxAmount } = useEstimate(country);
  const firstName = useAppSelector((state) => selectInsuredPerson(state)?.firstName ?? '');
  useOnFocus(trackGotPricing);

  const maxCoverage = convertToCurrency(maxAmount, { maximumFractionDigits: 0 });
  const rows = termsForAmount(estimate, insuredAmount(item)).map((term) => ({
    term,
    id: term.planCode,
    label: `${yearsOf(term.planCode)} ${strings('yrs')}.`,
    price: term.price,
    isTicked: term.planCode === item?.planCode,
    badge:
      term.planCode === recommendedPlan
        ? strings('us:pet_insurance:coverage:p:recommended')
        : undefined,
  }));
  const wording = strings(`${texts}:exclusion_wording`);
  const openWording = () =>
    showDocument(getLifePolicyPdfSource(undefined, true, item?.planCode), wording);

  return (
    <CoveragePage
      title={`${texts}:p:title`}
      lead={<LeadText text={`${texts}:p:text`} params={{ firstName, maxCoverage }} fontSize={14} />}
      total={item?.price}
      showsExactTotal
      period="month"
      onContinue={() => item && onContinue(item)}
    >
      <Section>
        <AmountChooser
          step={1}
          country={country}
          items={item && estimate[item.planCode]}
          selected={item}
          onSelect={onSelect}
        />
      </Section>
      <Section>
        <StepLabel step={2} />
        <TermHeading country={country} />
        <View role="radiogroup">
          <PricedRows rows={rows} period="month" onTick={({ term }) => onSelect(term)} />
        </View>
      </Section>
      <Section>
        <Note
          text={strings('life_coverage:p:exclusions_title')}
          mediumWeight
          color={colors.purpleGrey}
        />
        <Exclusions items={exclusions} fontSize={11} />
        <Note
          text={`${strings(`${texts}:exclusion_note_1`)} <bold><u>${wording}</u></bold> ${strings(`${texts}:exclusion_note_2`)}`}
          links={{ u: openWording }}
          fontSize={10}
          lineHeight={15}
        />
      </Section>
    </CoveragePage>
  );
};
