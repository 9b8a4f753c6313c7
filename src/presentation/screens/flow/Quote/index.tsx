import { RenderComponent } from '@/presentation/shared/configuredContent';
import { useCoverageChoice } from '@/presentation/shared/configuredContent/useCoverageChoice';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { useConfiguredScreen } from '@/presentation/screens/flow/useConfiguredScreen';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { colors } from '@/presentation/theme';
import type { IconName } from '@/presentation/assets/icons';
import { recommendedIndexIn } from '@/domain/flow/coverageChoice';
import { priceWithTax } from '@/domain/pricedPlans';
import { sleep } from '@/domain/sleep';
import { CleverTapService, EventName, trackPurchaseStep } from '@/services/analytics';
import { explainSilence } from '@/services/http/httpClient';
import { getPricingInterceptor } from '@/services/flow/providerHooks';
import { useAppDispatch } from '@/state/hooks';
import { insertAnswers } from '@/state/slices/answers';
import { insertFlowReply } from '@/state/slices/apiResponse';
import { updateTotalPrice } from '@/state/slices/payment';
import { closeToastStatus, updateIsLoading } from '@/state/slices/ui';

/** Lets the prices render before the overlay goes. */
const pause = 500;

/** What was chosen, and what it costs. */
export const QuoteScreen = () => {
  const dispatch = useAppDispatch();
  const { product, group, screen, run, stepBack, leaveFlow } = useConfiguredScreen('quote');
  const { chosen } = useCoverageChoice(recommendedIndexIn(screen?.content.components));
  const total = chosen && priceWithTax(chosen);

  const price = async () => {
    if (!product) return;
    // What other dates or people cost must not be seen, let alone bought.
    dispatch(insertFlowReply('quote', []));
    dispatch(closeToastStatus());
    dispatch(updateIsLoading(true));
    try {
      dispatch(insertFlowReply('quote', await getPricingInterceptor(product)));
    } catch (error) {
      explainSilence(error);
      stepBack();
    }
    await sleep(pause);
    dispatch(updateIsLoading(false));
  };
  useOnDisplay(() => {
    void price();
    trackPurchaseStep('af_got_pricing');
    CleverTapService(EventName.GOT_PRICING);
  });

  const goOn = () => {
    if (total === undefined) return;
    // The toast of an earlier attempt would hide that this one failed too.
    dispatch(closeToastStatus());
    dispatch(insertAnswers({ code: 'coverage', answers: chosen }));
    dispatch(updateTotalPrice(total));
    void run(screen?.main_button?.actions);
    trackPurchaseStep('af_quote_received');
  };

  return (
    <ScreenLayout
      contentScrolls
      removeHorizontalMargin
      hasCustomLogo
      customLogoName={group?.iconName as IconName | undefined}
      onPressBackButton={stepBack}
      onPressCloseButton={leaveFlow}
      backgroundColor={colors.white}
      backgroundColorContent={colors.white}
      navigationBackgroundColor={colors.white}
      fixedButtonWithPrice={total}
      fixedButtonSuffixText={
        screen?.content.monthlyCoverage ? 'i18n:life_coverage:p:month' : undefined
      }
      fixedButtonAction={goOn}
    >
      {RenderComponent.execute(screen?.content.components)}
    </ScreenLayout>
  );
};
