import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { MyPoliciesScreen } from '@/presentation/screens/policies/MyPolicies';

export const TabMyPoliciesScreens = createFlowStack<{ MyPoliciesScreen: undefined }>({
  MyPoliciesScreen: () => MyPoliciesScreen,
});
