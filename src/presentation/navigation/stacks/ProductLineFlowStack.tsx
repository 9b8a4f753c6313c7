import type { FlowRoutes } from '@/presentation/navigation/routes';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { ClosableFlow } from '@/presentation/navigation/ClosableFlow';
import { Analytics } from '@/services/analytics';

const Stack = createFlowStack<FlowRoutes>(
  {
    introduction: () =>
      (
        require('@/presentation/screens/flow/Introduction') as typeof import('@/presentation/screens/flow/Introduction')
      ).ProductIntroductionScreen,
    multi_providers_screen: () =>
      (
        require('@/presentation/screens/flow/MultiProviders') as typeof import('@/presentation/screens/flow/MultiProviders')
      ).MultiProvidersScreen,
    insured_selection: () =>
      (
        require('@/presentation/screens/flow/InsuredSelection') as typeof import('@/presentation/screens/flow/InsuredSelection')
      ).InsuredSelectionScreen,
    questionnaire: () =>
      (
        require('@/presentation/screens/flow/Questionnaire') as typeof import('@/presentation/screens/flow/Questionnaire')
      ).QuestionnaireScreen,
    binding_stop: () =>
      (
        require('@/presentation/screens/flow/BindingStop') as typeof import('@/presentation/screens/flow/BindingStop')
      ).BindingStopScreen,
    calendar: () =>
      (
        require('@/presentation/screens/flow/Calendar') as typeof import('@/presentation/screens/flow/Calendar')
      ).CalendarScreen,
    'custom-screen': () =>
      (
        require('@/presentation/screens/flow/CustomScreen') as typeof import('@/presentation/screens/flow/CustomScreen')
      ).CustomScreen,
    quote: () =>
      (
        require('@/presentation/screens/flow/Quote') as typeof import('@/presentation/screens/flow/Quote')
      ).QuoteScreen,
    choose_your_payment_plan: () =>
      (
        require('@/presentation/screens/flow/PaymentPlan') as typeof import('@/presentation/screens/flow/PaymentPlan')
      ).PaymentPlanScreen,
    'quote-summary': () =>
      (
        require('@/presentation/screens/checkout') as typeof import('@/presentation/screens/checkout')
      ).QuoteSummaryScreen,
    'finished-purchase': () =>
      (
        require('@/presentation/screens/checkout') as typeof import('@/presentation/screens/checkout')
      ).FinishedPurchaseScreen,
    'life-us-stack': () => (require('./LifeUSStack') as typeof import('./LifeUSStack')).LifeUSStack,
    'travel-us-stack': () =>
      (require('./TravelUSStack') as typeof import('./TravelUSStack')).TravelUSStack,
    'life-ca-stack': () => (require('./LifeCAStack') as typeof import('./LifeCAStack')).LifeCAStack,
    'travel-ca-stack': () =>
      (require('./TravelCAStack') as typeof import('./TravelCAStack')).TravelCAStack,
    'property-us-stack': () =>
      (require('./PropertyUSStack') as typeof import('./PropertyUSStack')).PropertyUSStack,
  },
  // What is bought can't be quoted again.
  { lastPages: ['finished-purchase'] },
);

/** One purchase, in the modal that home opens for it. `closeModalHandler` also forgets the flow's answers and cart. */
export const ProductLineFlowStack = ({ closeModalHandler }: { closeModalHandler: () => void }) => {
  const close = () => {
    Analytics.trackEvent('close_modal');
    closeModalHandler();
  };
  return (
    <ClosableFlow onClose={close}>
      <Stack />
    </ClosableFlow>
  );
};
