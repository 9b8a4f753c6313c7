import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { startUp } from './startUp';
import { splash } from '@/platform/splash';

export type SignedOutRoutes = { home: undefined };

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
