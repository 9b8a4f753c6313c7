import { useNavigation } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { CheckoutRoutes } from '@/presentation/navigation/checkoutRoutes';
import { LoadingIndicator } from '@/presentation/components/overlays/LoadingIndicator';
import { flowClosed } from '@/state/flowClosed';
import { updateIsLoading } from '@/state/slices/ui';
import { store } from '@/state/store';

const Stack = createNativeStackNavigator<CheckoutRoutes>();

const pauseBeforeSummary = 800;

/** Lets the window slide in before the work begins. */
const Loading = () => {
  const navigation = useNavigation<NativeStackNavigationProp<CheckoutRoutes, 'Loading'>>();
  useEffect(() => {
    const timer = setTimeout(() => {
      store.dispatch(updateIsLoading(true));
      navigation.replace('quote-summary');
    }, pauseBeforeSummary);
    return () => clearTimeout(timer);
  }, [navigation]);
  return <LoadingIndicator />;
};

/** The checkout of a cart that a link named. */
export const QuoteSummaryStack = ({ closeModalHandler }: { closeModalHandler: () => void }) => {
  const hosted = {
    shoppingCart: true,
    closeModalHandler: () => {
      closeModalHandler();
      flowClosed();
    },
  };
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Loading" component={Loading} />
      <Stack.Screen
        name="quote-summary"
        getComponent={() => require('@/presentation/screens/checkout').QuoteSummaryScreen}
        initialParams={hosted}
      />
      <Stack.Screen
        name="finished-purchase"
        getComponent={() => require('@/presentation/screens/checkout').FinishedPurchaseScreen}
        initialParams={hosted}
      />
    </Stack.Navigator>
  );
};
