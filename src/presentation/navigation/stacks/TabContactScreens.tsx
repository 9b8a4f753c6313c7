import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { ContactScreen } from '@/presentation/screens/contact/Contact';

export const TabContactScreens = createFlowStack<{ contact: undefined }>({
  contact: () => ContactScreen,
});
