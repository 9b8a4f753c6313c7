import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { SignedOutRoutes } from './routes';
import { TrackedNavigation } from './TrackedNavigation';

const Stack = createNativeStackNavigator<SignedOutRoutes>();

/** The first is where the area starts. */
const screens: Partial<Record<keyof SignedOutRoutes, () => ComponentType>> = {
  home: () => require('../screens/entry/Welcome').WelcomeScreen,
};

const names = Object.keys(screens) as (keyof SignedOutRoutes)[];

export const UnauthenticatedAreaNavigator = () => (
  <TrackedNavigation>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {names.map((name) => (
        <Stack.Screen key={name} name={name} getComponent={screens[name]!} />
      ))}
    </Stack.Navigator>
  </TrackedNavigation>
);
