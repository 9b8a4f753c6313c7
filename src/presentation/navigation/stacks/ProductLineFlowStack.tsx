import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { FlowRoutes } from '@/presentation/navigation/routes';
import { StackInWindow } from '@/presentation/navigation/StackInWindow';
import { Analytics } from '@/services/analytics';
import { flowClosed } from '@/state/flowClosed';

const Stack = createNativeStackNavigator<FlowRoutes>();

const productStack = () => require('./laterProductStacks').LaterProductStack;

/** The first is where every flow begins. */
const screens: Record<keyof FlowRoutes, () => ComponentType> = {
  introduction: () => require('@/presentation/screens/flow/Introduction').ProductIntroductionScreen,
  multi_providers_screen: () =>
    require('@/presentation/screens/flow/MultiProviders').MultiProvidersScreen,
  insured_selection: () =>
    require('@/presentation/screens/flow/InsuredSelection').InsuredSelectionScreen,
  questionnaire: () => require('@/presentation/screens/flow/Questionnaire').QuestionnaireScreen,
  binding_stop: () => require('@/presentation/screens/flow/BindingStop').BindingStopScreen,
  calendar: () => require('@/presentation/screens/flow/Calendar').CalendarScreen,
  'custom-screen': () => require('@/presentation/screens/flow/CustomScreen').CustomScreen,
  quote: () => require('@/presentation/screens/flow/Quote').QuoteScreen,
  choose_your_payment_plan: () =>
    require('@/presentation/screens/flow/PaymentPlan').PaymentPlanScreen,
  'quote-summary': () => require('@/presentation/screens/checkout').QuoteSummaryScreen,
  'finished-purchase': () => require('@/presentation/screens/checkout').FinishedPurchaseScreen,
  'life-us-stack': productStack,
  'travel-us-stack': productStack,
  'life-ca-stack': productStack,
  'travel-ca-stack': productStack,
  'property-us-stack': productStack,
};

const names = Object.keys(screens) as (keyof FlowRoutes)[];

/** What is bought can't be quoted again. */
const lastPages: (keyof FlowRoutes)[] = ['finished-purchase'];

/** One purchase, in the window that home opens for it. */
export const ProductLineFlowStack = ({ closeModalHandler }: { closeModalHandler: () => void }) => {
  const close = () => {
    Analytics.trackEvent('close_modal');
    closeModalHandler();
    flowClosed();
  };
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false }}
      layout={(stack) => <StackInWindow {...stack} lastPages={lastPages} />}
    >
      {names.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={screens[name]}
          options={{ gestureEnabled: !lastPages.includes(name) }}
          initialParams={name === 'custom-screen' ? undefined : { closeModalHandler: close }}
        />
      ))}
    </Stack.Navigator>
  );
};
