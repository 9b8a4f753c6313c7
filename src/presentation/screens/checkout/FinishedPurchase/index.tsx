import { useRoute, type RouteProp } from '@react-navigation/native';
import { View } from 'react-native';
import { Banner } from './Banner';
import { CreditCardInfo } from './CreditCardInfo';
import { PurchasedPolicyCard } from './PurchasedPolicyCard';
import { useFirstDisplay } from './useFirstDisplay';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { spaces } from '@/presentation/theme';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import type { CheckoutRoutes } from '@/presentation/navigation/checkoutRoutes';
import { useAppDispatch } from '@/state/hooks';
import { updateShowInAppReview } from '@/state/slices/userAppInfo';
import { useTexts } from '@/state/translation';

/** What the customer has bought. */
export const FinishedPurchaseScreen = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<CheckoutRoutes, 'finished-purchase'>>();
  const { finishedPurchase, shoppingCart: isFromLink = false } = params;
  const closeModalHandler = useCloseFlow();
  const shareableLink = useFirstDisplay(!isFromLink);
  if (!finishedPurchase) return null;
  const { policies, recurring_payment_info, banner } = finishedPurchase;
  return (
    <View style={{ flex: 1 }}>
      <ScreenLayout
        title={strings(isFromLink ? 'policy:link:my_policies' : 'payment:success')}
        contentScrolls
        removeHorizontalMargin
        onPressCloseButton={() => {
          closeModalHandler();
          dispatch(updateShowInAppReview(true));
        }}
      >
        <View style={{ marginHorizontal: spaces.margin }}>
          {policies.map((policy) => (
            <PurchasedPolicyCard key={policy.policy_id} policy={policy} />
          ))}
          <CreditCardInfo paymentsInfo={recurring_payment_info} />
        </View>
        <Spacer height={30} />
      </ScreenLayout>
      <Banner banner={banner} shareableLink={shareableLink} closeModalHandler={closeModalHandler} />
    </View>
  );
};
