import { createFlowStack } from '@/presentation/navigation/createFlowStack';

export const TabProfileScreens = createFlowStack<{ profile: undefined }>({
  profile: () =>
    (
      require('@/presentation/screens/profile/Profile') as typeof import('@/presentation/screens/profile/Profile')
    ).ProfileScreen,
});
