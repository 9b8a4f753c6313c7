import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorLabel } from './ErrorLabel';
import { ModalExitQuoteSummary } from './ModalExitQuoteSummary';
import { UnconfirmedNotice } from './UnconfirmedNotice';
import { useCheckout } from './useCheckout';
import { layers } from '@/presentation/components/basics/layers';
import { PolicyCard } from '@/presentation/screens/checkout/PolicyCard';
import { BottomSheet } from '@/presentation/screens/checkout/PricingDrawer';
import { usePopup } from '@/presentation/hooks/usePopup';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { moderateScale } from '@/presentation/theme';
import type { CheckoutRoutes } from '@/presentation/navigation/checkoutRoutes';
import { hasPaymentFailure, isPartlyPaid } from '@/domain/checkout/quoteSummary';
import { sleep } from '@/domain/sleep';
import { selectCheckout } from '@/services/checkout/checkout';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const pauseBeforeRefresh = 1000;
/** The open drawer lifts its see-through shadow above the header, so that the title doesn't show through. */
const drawerShadow = moderateScale(12);
const buttonHeight = moderateScale(65);

/** The checkout of every product: what is in the cart, what it costs, and the way to buy it. */
export const QuoteSummaryScreen = () => {
  const { strings } = useTexts();
  const { top, bottom } = useSafeAreaInsets();
  const closeModalHandler = useCloseFlow();
  const { params } = useRoute<RouteProp<CheckoutRoutes, 'quote-summary'>>();
  const popup = usePopup();
  const { isUnconfirmed, refresh, pressMainButton } = useCheckout();
  // The summary from before an unconfirmed purchase shows as due what may be paid.
  const checkout = useAppSelector((state) => (isUnconfirmed ? undefined : selectCheckout(state)));
  const [isCovered, setCovered] = useState(false);
  const isRefused = checkout !== undefined && hasPaymentFailure(checkout);
  const isPartlyBought = checkout !== undefined && isPartlyPaid(checkout);

  const askToLeave = () =>
    popup.open(
      <ModalExitQuoteSummary
        closeModal={popup.close}
        exitQuoteSummary={() => {
          popup.close();
          closeModalHandler();
        }}
      />,
    );

  // The pages of a flow lead to a new quote, so they are closed once something is bought or may have been.
  const mayBeBought = isUnconfirmed || isPartlyBought !== false;
  const canGoBack = !params?.shoppingCart && !mayBeBought;
  const goBack = useBackAction(canGoBack ? undefined : askToLeave);

  return (
    <View style={{ flex: 1 }}>
      <ScreenLayout
        title={strings('quote_summary:p:title')}
        contentScrolls
        hasContentAnimated
        isCovered={isCovered}
        onPressBackButton={canGoBack ? goBack : undefined}
        onPressCloseButton={askToLeave}
        onRefresh={async (done) => {
          await sleep(pauseBeforeRefresh);
          done();
          refresh();
        }}
        fixedButtonText={strings(
          isUnconfirmed ? 'quote_summary:unconfirmed:check' : 'button:buy_now',
        )}
        fixedButtonAction={isUnconfirmed ? refresh : pressMainButton}
      >
        {isUnconfirmed && <UnconfirmedNotice />}
        {isRefused && <ErrorLabel />}
        <Spacer height={5} />
        {checkout?.policies?.map((policy) => (
          <PolicyCard
            key={policy.id}
            policy={policy}
            quoteSummaryContainsPaymentFailure={isPartlyBought}
          />
        ))}
        <Spacer height={15} />
        {checkout?.pricingDetails.total && <Spacer height={100} />}
      </ScreenLayout>
      <View style={[layers.over, { top: top - drawerShadow, bottom: bottom + buttonHeight }]}>
        <BottomSheet quoteSummaryPricingDetails={checkout?.pricingDetails} onCover={setCovered} />
      </View>
    </View>
  );
};
