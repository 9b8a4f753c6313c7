import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { ProfileScreen } from '@/presentation/screens/profile/Profile';

export const TabProfileScreens = createFlowStack<{ profile: undefined }>({
  profile: () => ProfileScreen,
});
