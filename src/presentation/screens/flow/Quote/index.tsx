import { RenderComponent } from '@/presentation/shared/configuredContent';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { useConfiguredScreen } from '@/presentation/screens/flow/useConfiguredScreen';
import { useOnDisplay } from '@/presentation/hooks/useOnDisplay';
import { colors } from '@/presentation/theme';
import type { IconName } from '@/presentation/assets/icons';
import { GetPricing } from '@/domain/pricedPlans';
import { sleep } from '@/domain/sleep';
import { CleverTapService, EventName, trackPurchaseStep } from '@/services/analytics';
import { explainSilence } from '@/services/http/httpClient';
import { getPricingInterceptor } from '@/services/flow/providerHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { insertApiResponse } from '@/state/slices/apiResponse';
import { closeToastStatus, updateIsLoading } from '@/state/slices/ui';

/** The prices need a moment to be drawn under the overlay. */
const pause = 500;

/** What was chosen, and what it costs. */
export const QuoteScreen = () => {
  const dispatch = useAppDispatch();
  const total = useAppSelector((state) => state.payment.totalPrice);
  const { product, group, screen, run, stepBack, leaveFlow } = useConfiguredScreen('quote');

  const price = async () => {
    if (!product) return;
    const keep = (data: unknown) => dispatch(insertApiResponse({ code: 'quote', data }));
    // What other dates or people cost must not be seen, let alone bought.
    keep([]);
    dispatch(closeToastStatus());
    dispatch(updateIsLoading(true));
    try {
      keep(GetPricing.execute(await getPricingInterceptor(product)));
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
