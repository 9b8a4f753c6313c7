import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import type { SignedOutRoutes } from './routes';
import { startUp } from './startUp';
import { splash } from '@/platform/splash';

const Stack = createNativeStackNavigator<SignedOutRoutes>();

export const RootNavigation = () => {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    startUp().finally(() => {
      setReady(true);
      splash.hide();
    });
  }, []);
  if (!isReady) return null;
  return (
    <NavigationContainer documentTitle={{ formatter: () => 'Velko' }}>
      <StatusBar style="dark" />
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name="home"
          getComponent={() => require('../screens/entry/Welcome').WelcomeScreen}
        />
      </Stack.Navigator>
    </NavigationContainer>
  );
};
