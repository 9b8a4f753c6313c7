import { useState } from 'react';
import styled from 'styled-components/native';
import { AmountChooser, TermChips, TermHeading } from './TermChooser';
import { termLife, type Country } from './termLife';
import { amountOf, highestAmount, itemForAmount } from '@/domain/life/termEstimate';
import type { PriceItem } from '@/domain/pricing';
import { AppText } from '@/presentation/components/basics/AppText';
import { Html } from '@/presentation/components/basics/Html';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { PricedFlowLayout } from '@/presentation/components/layouts/classic/PricedFlowLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import { colors, moderateScale } from '@/presentation/theme';
import { baseMargin } from '@/presentation/theme/device';
import { trackGotPricing } from '@/services/life/firstPrices';
import { useAppSelector } from '@/state/hooks';
import { selectInsuredPerson } from '@/state/rules/lifePurchase';
import { useMoney } from '@/state/rules/money';
import { useTexts } from '@/state/translation';

const Section = styled.View<{ $isLast?: boolean }>`
  gap: ${moderateScale(12)}px;
  padding: ${moderateScale(18)}px ${moderateScale(baseMargin)}px;
  border-bottom-width: ${({ $isLast }) => ($isLast ? 0 : moderateScale(6))}px;
  border-bottom-color: ${colors.whiteXLight};
`;

/** Lets the customer try amounts and terms against the monthly price. Nothing chosen here is stored. */
const Estimate = ({ country, onContinue }: { country: Country; onContinue: () => void }) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const goBack = useBackAction();
  const leaveFlow = useLeaveFlow();
  const estimate = useAppSelector((state) => state.newPolicy.life.priceEstimate);
  const firstName = useAppSelector((state) => selectInsuredPerson(state)?.firstName ?? '');
  const { texts, firstPlan } = termLife[country];

  const [plan, setPlan] = useState<string>(firstPlan);
  const [item, setItem] = useState<PriceItem | undefined>(estimate[plan]?.[0]);
  useOnFocus(() => setItem(estimate[plan]?.[0]));
  const selectPlan = (next: string) => {
    setPlan(next);
    if (item && next !== plan) setItem(itemForAmount(estimate[next], amountOf(item)));
  };

  const plans = Object.keys(estimate);
  const isTermFixed = country === 'CA' && plans.length <= 1;
  const coverageMax = convertToCurrency(highestAmount(estimate[firstPlan]), {
    maximumFractionDigits: 0,
  });
  return (
    <PricedFlowLayout
      contentScrolls
      noHorizontalPadding
      navBackAction={goBack}
      navCloseAction={leaveFlow}
      fixedButtonText={strings('button:continue')}
      fixedButtonAction={onContinue}
    >
      <Section>
        <ScreenTitle>{strings(`${texts}:quote_estimate:p:title`)}</ScreenTitle>
        <Html
          text={strings(`${texts}:quote_estimate:p:text`, false, { firstName, coverageMax })}
          fontSize={14}
          lineHeight={22}
          color={colors.greyXDark}
        />
      </Section>
      <Section>
        <AmountChooser
          country={country}
          items={estimate[plan]}
          selected={item}
          onSelect={setItem}
        />
      </Section>
      <Section>
        <TermHeading country={country} isFixed={isTermFixed} />
        {!isTermFixed && <TermChips plans={plans} selected={plan} onSelect={selectPlan} />}
      </Section>
      <Section $isLast>
        <AppText fontSize={12} mediumWeight textAlign="center">
          {strings(`${texts}:quote_estimate:p:quote_estimate_text`)}
        </AppText>
        <AppText testID="estimate" aria-live="polite" fontSize={51} mediumWeight textAlign="center">
          {item?.price !== undefined && convertToCurrency(item.price)}
          <AppText fontSize={22}>{` / ${strings('life_coverage:p:month')}`}</AppText>
        </AppText>
        <AppText fontSize={12} lineHeight={18} color={colors.greyMidDarkMedium} textAlign="center">
          {strings(`${texts}:quote_estimate:p:foot_note`)}
        </AppText>
      </Section>
    </PricedFlowLayout>
  );
};

export const TermLifeEstimateUS = () => {
  const { goTo } = useFlowNavigation<LifeUSRoutes>();
  useOnDisplay(trackGotPricing);
  return <Estimate country="US" onContinue={() => goTo('LetsGetStarted')} />;
};

export const TermLifeEstimate = () => {
  const { goTo } = useFlowNavigation<LifeCARoutes>();
  useOnFocus(trackGotPricing);
  return <Estimate country="CA" onContinue={() => goTo('GetStartedTerm')} />;
};
