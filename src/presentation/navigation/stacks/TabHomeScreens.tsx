import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { HomeRoutes } from '@/presentation/navigation/routes';
import { ProductsScreen } from '@/presentation/screens/home/Products';

export const TabHomeScreens = createFlowStack<HomeRoutes>({
  products: () => ProductsScreen,
});
