import { createFlowStack } from '@/presentation/navigation/createFlowStack';

export const TabClaimsScreens = createFlowStack<{ claims: undefined }>({
  claims: () =>
    (
      require('@/presentation/screens/claims/Claims') as typeof import('@/presentation/screens/claims/Claims')
    ).ClaimsScreen,
});
