import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { HomeRoutes } from '@/presentation/navigation/routes';

export const TabHomeScreens = createFlowStack<HomeRoutes>({
  products: () =>
    (
      require('@/presentation/screens/home/Products') as typeof import('@/presentation/screens/home/Products')
    ).ProductsScreen,
});
