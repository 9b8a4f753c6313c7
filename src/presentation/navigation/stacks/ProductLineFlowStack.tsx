import { LifeCAStack } from './LifeCAStack';
import { LifeUSStack } from './LifeUSStack';
import { PropertyUSStack } from './PropertyUSStack';
import { TravelCAStack } from './TravelCAStack';
import { TravelUSStack } from './TravelUSStack';
import { Analytics } from '@/services/analytics';
import { ClosableFlow } from '@/presentation/navigation/ClosableFlow';
import { confidential } from '@/presentation/navigation/confidential';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { FlowRoutes } from '@/presentation/navigation/routes';
import { FinishedPurchaseScreen, QuoteSummaryScreen } from '@/presentation/screens/checkout';
import { BindingStopScreen } from '@/presentation/screens/flow/BindingStop';
import { CalendarScreen } from '@/presentation/screens/flow/Calendar';
import { CustomScreen } from '@/presentation/screens/flow/CustomScreen';
import { InsuredSelectionScreen } from '@/presentation/screens/flow/InsuredSelection';
import { ProductIntroductionScreen } from '@/presentation/screens/flow/Introduction';
import { MultiProvidersScreen } from '@/presentation/screens/flow/MultiProviders';
import { PaymentPlanScreen } from '@/presentation/screens/flow/PaymentPlan';
import { QuestionnaireScreen } from '@/presentation/screens/flow/Questionnaire';
import { QuoteScreen } from '@/presentation/screens/flow/Quote';

const Stack = createFlowStack<FlowRoutes>(
  {
    introduction: () => ProductIntroductionScreen,
    multi_providers_screen: () => MultiProvidersScreen,
    insured_selection: () => InsuredSelectionScreen,
    ...confidential({
      questionnaire: () => QuestionnaireScreen,
      binding_stop: () => BindingStopScreen,
    }),
    calendar: () => CalendarScreen,
    'custom-screen': () => CustomScreen,
    quote: () => QuoteScreen,
    choose_your_payment_plan: () => PaymentPlanScreen,
    'quote-summary': () => QuoteSummaryScreen,
    'finished-purchase': () => FinishedPurchaseScreen,
    'life-us-stack': () => LifeUSStack,
    'travel-us-stack': () => TravelUSStack,
    'life-ca-stack': () => LifeCAStack,
    'travel-ca-stack': () => TravelCAStack,
    'property-us-stack': () => PropertyUSStack,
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
