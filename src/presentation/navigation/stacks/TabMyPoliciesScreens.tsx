import { createFlowStack } from '@/presentation/navigation/createFlowStack';

export const TabMyPoliciesScreens = createFlowStack<{ MyPoliciesScreen: undefined }>({
  MyPoliciesScreen: () =>
    (
      require('@/presentation/screens/policies/MyPolicies') as typeof import('@/presentation/screens/policies/MyPolicies')
    ).MyPoliciesScreen,
});
