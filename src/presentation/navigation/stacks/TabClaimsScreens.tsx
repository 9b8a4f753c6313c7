import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { ClaimsScreen } from '@/presentation/screens/claims/Claims';

export const TabClaimsScreens = createFlowStack<{ claims: undefined }>({
  claims: () => ClaimsScreen,
});
