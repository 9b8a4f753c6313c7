import type { ReactNode } from 'react';
import { View } from 'react-native';
import { amountTyped } from '@/domain/life/termEstimate';
import { Announcement } from '@/presentation/components/basics/Announcement';
import { AppText } from '@/presentation/components/basics/AppText';
import { ExpandableSection } from '@/presentation/components/basics/ExpandableSection';
import { Html } from '@/presentation/components/basics/Html';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import type { Country } from '@/presentation/screens/life/shared/termLife';
import { colors, moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useMoney } from '@/state/rules/money';
import {
  updateAnnualIncome,
  updateDebts,
  updateMortgages,
  updateTotalAssets,
} from '@/state/slices/newPolicy';
import { useTexts } from '@/state/translation';

/** The start of the form's text keys, in both countries. */
export const needsTexts = 'ca:termlife_insurance:need_analysis_modal:p';

const fields = [
  { name: 'annualIncome', text: 'annual_income', update: updateAnnualIncome },
  { name: 'mortgages', text: 'outstanding_mortgages', update: updateMortgages },
  { name: 'debts', text: 'other_debts', update: updateDebts },
  { name: 'totalAssets', text: 'total_assets', update: updateTotalAssets },
] as const;

type NeedsAnalysisFormProps = {
  country: Country;
  /** Null hides the recommendation and its disclaimer. */
  recommended: number | null;
  /** The popup's button. */
  children?: ReactNode;
};

/** The four amounts of the needs calculator, and the cover that they call for. */
export const NeedsAnalysisForm = ({ country, recommended, children }: NeedsAnalysisFormProps) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const dispatch = useAppDispatch();
  const amounts = useAppSelector((state) => state.newPolicy.life.needsAnalysis);

  const lead =
    country === 'US'
      ? `<bold>${strings('termlife_insurance:need_analysis_modal:p:text:disclaimer')}</bold> `
      : '';
  const disclaimer = recommended !== null && (
    <Html text={lead + strings(`${needsTexts}:disclaimer`)} fontSize={10} textAlign="center" />
  );
  const recommendation = recommended !== null && {
    lead: strings(`${needsTexts}:recommend_1`),
    amount: convertToCurrency(recommended, { maximumFractionDigits: 0 }),
    reason: strings(`${needsTexts}:recommend_2`),
  };
  return (
    <View style={{ gap: moderateScale(16), paddingVertical: moderateScale(16) }}>
      <Announcement text={Object.values(recommendation).join(' ')} onlyChanges />
      <ScreenTitle>{strings(`${needsTexts}:title`)}</ScreenTitle>
      <AppText fontSize={14} lineHeight={20} color={LegacyColors.greyMedium}>
        {strings(`${needsTexts}:text`)}
      </AppText>
      <View>
        {fields.map(({ name, text, update }) => (
          <ExpandableSection
            key={name}
            collapsedTitle={strings(`${needsTexts}:${text}_title`)}
            expandedTitle={strings(`${needsTexts}:${text}_title`)}
            color={colors.blackXDark}
            isPinkArrow
            withInput
            inputWidth={112}
            inputPrefix="$"
            inputType="number-pad"
            inputData={amounts[name]}
            inputOnUpdate={(typed) => dispatch(update(amountTyped(typed)))}
          >
            <AppText fontSize={12} lineHeight={18} color={LegacyColors.greyMedium}>
              {strings(`${needsTexts}:${text}_text`)}
            </AppText>
          </ExpandableSection>
        ))}
      </View>
      {recommendation && (
        <View style={{ gap: moderateScale(6) }}>
          <AppText fontSize={14} textAlign="center">
            {recommendation.lead}
          </AppText>
          <AppText fontSize={24} mediumWeight color={LegacyColors.pinkDark} textAlign="center">
            {recommendation.amount}
          </AppText>
          <AppText fontSize={14} textAlign="center">
            {recommendation.reason}
          </AppText>
        </View>
      )}
      {country === 'CA' && disclaimer}
      {children}
      {country === 'US' && disclaimer}
    </View>
  );
};
