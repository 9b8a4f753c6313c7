import { useState } from 'react';
import styled from 'styled-components/native';
import { AmountChooser, TermChips, TermHeading } from './TermChooser';
import { termTexts, useEstimate, type Country } from './termLife';
import { itemForAmount } from '@/domain/life/termEstimate';
import { insuredAmount, type PricedPlan } from '@/domain/pricing';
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
import { appWindow } from '@/presentation/theme/window';
import { trackGotPricing } from '@/services/analytics';
import { useAppSelector } from '@/state/hooks';
import { selectInsuredPerson } from '@/state/rules/lifePurchase';
import { useMoney } from '@/state/rules/money';
import { useTexts } from '@/state/translation';

/** On a short phone the end of the page is out of sight, so the price stays above Continue while the rest scrolls. */
const isPricePinned = appWindow.height < 800;

const Section = styled.View<{ $isLast?: boolean }>`
  gap: ${moderateScale(isPricePinned ? 6 : 12)}px;
  padding: ${moderateScale(isPricePinned ? 8 : 18)}px ${moderateScale(baseMargin)}px;
  border-bottom-width: ${({ $isLast }) => ($isLast ? 0 : moderateScale(6))}px;
  border-bottom-color: ${colors.whiteXLight};
`;

const Pinned = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${moderateScale(8)}px ${moderateScale(baseMargin)}px;
  background-color: ${colors.whiteXLight};
`;

const Price = ({ label, item }: { label: string; item?: PricedPlan }) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const [amountSize, periodSize] = isPricePinned ? [28, 14] : [51, 22];
  return (
    <>
      <AppText
        fontSize={12}
        mediumWeight
        textAlign={isPricePinned ? 'left' : 'center'}
        style={{ flexShrink: 1 }}
      >
        {label}
      </AppText>
      <AppText
        testID="estimate"
        aria-live="polite"
        fontSize={amountSize}
        mediumWeight
        textAlign="center"
      >
        {item?.price !== undefined && convertToCurrency(item.price)}
        <AppText fontSize={periodSize}>{` / ${strings('life_coverage:p:month')}`}</AppText>
      </AppText>
    </>
  );
};

/** Lets the customer try amounts and terms against the monthly price. Nothing chosen here is stored. */
const Estimate = ({ country, onContinue }: { country: Country; onContinue: () => void }) => {
  const { strings } = useTexts();
  const { convertToCurrency } = useMoney();
  const goBack = useBackAction();
  const leaveFlow = useLeaveFlow();
  const { estimate, shortest, maxAmount } = useEstimate(country);
  const firstName = useAppSelector((state) => selectInsuredPerson(state)?.firstName ?? '');
  const texts = termTexts[country];

  const [plan, setPlan] = useState(shortest);
  const [item, setItem] = useState<PricedPlan | undefined>(estimate[plan]?.[0]);
  useOnFocus(() => setItem(estimate[plan]?.[0]));
  const selectPlan = (next: string) => {
    setPlan(next);
    if (item && next !== plan) setItem(itemForAmount(estimate[next], insuredAmount(item)));
  };

  const plans = Object.keys(estimate);
  const isTermFixed = country === 'CA' && plans.length <= 1;
  const coverageMax = convertToCurrency(maxAmount, { maximumFractionDigits: 0 });
  const price = (
    <Price label={strings(`${texts}:quote_estimate:p:quote_estimate_text`)} item={item} />
  );
  return (
    <PricedFlowLayout
      aboveButton={isPricePinned && <Pinned>{price}</Pinned>}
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
        <TermHeading country={country} onlyPlan={isTermFixed ? plan : undefined} />
        {!isTermFixed && <TermChips plans={plans} selected={plan} onSelect={selectPlan} />}
      </Section>
      <Section $isLast>
        {!isPricePinned && price}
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
