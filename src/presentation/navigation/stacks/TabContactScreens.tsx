import { createFlowStack } from '@/presentation/navigation/createFlowStack';

export const TabContactScreens = createFlowStack<{ contact: undefined }>({
  contact: () =>
    (
      require('@/presentation/screens/contact/Contact') as typeof import('@/presentation/screens/contact/Contact')
    ).ContactScreen,
});
