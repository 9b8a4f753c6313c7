import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { CheckoutRoutes } from '@/presentation/navigation/checkoutRoutes';
import { LoadingIndicator } from '@/presentation/components/overlays/LoadingIndicator';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { ClosableFlow } from '@/presentation/navigation/ClosableFlow';
import { updateIsLoading } from '@/state/slices/ui';
import { store } from '@/state/store';
import { FinishedPurchaseScreen, QuoteSummaryScreen } from '@/presentation/screens/checkout';

type CartRoutes = { Loading: undefined } & CheckoutRoutes;

const pauseBeforeSummary = 800;

/** Lets the modal slide in before the work begins. */
const Loading = ({ navigation }: NativeStackScreenProps<CartRoutes, 'Loading'>) => {
  useEffect(() => {
    const timer = setTimeout(() => {
      store.dispatch(updateIsLoading(true));
      navigation.replace('quote-summary', { shoppingCart: true });
    }, pauseBeforeSummary);
    return () => clearTimeout(timer);
  }, [navigation]);
  return <LoadingIndicator />;
};

const Stack = createFlowStack<CartRoutes>(
  {
    Loading: () => Loading,
    'quote-summary': () => QuoteSummaryScreen,
    'finished-purchase': () => FinishedPurchaseScreen,
  },
  { lastPages: ['finished-purchase'] },
);

/** The checkout of a cart that a link named. */
export const QuoteSummaryStack = ({ closeModalHandler }: { closeModalHandler: () => void }) => (
  <ClosableFlow onClose={closeModalHandler}>
    <Stack />
  </ClosableFlow>
);
