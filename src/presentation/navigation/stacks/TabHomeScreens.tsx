import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { HomeRoutes } from '@/presentation/navigation/routes';

const Stack = createNativeStackNavigator<HomeRoutes>();

export const TabHomeScreens = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen
      name="products"
      getComponent={() => require('@/presentation/screens/home/Products').ProductsScreen}
    />
  </Stack.Navigator>
);
