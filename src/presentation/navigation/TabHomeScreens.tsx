import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { HomeRoutes } from './routes';

const Stack = createNativeStackNavigator<HomeRoutes>();

export const TabHomeScreens = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen
      name="products"
      getComponent={() => require('../screens/home/Products').ProductsScreen}
    />
  </Stack.Navigator>
);
