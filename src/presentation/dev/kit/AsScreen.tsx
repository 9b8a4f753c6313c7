import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { nothing } from './samples';
import { CloseFlowContext } from '@/presentation/hooks/useCloseFlow';

const Stack = createNativeStackNavigator();

/** Gives a page the navigator and the flow that its hooks need; the kit itself has neither. */
export const AsScreen = ({ children }: { children: ReactNode }) => (
  <NavigationIndependentTree>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="example">
          {() => <CloseFlowContext value={nothing}>{children}</CloseFlowContext>}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </NavigationIndependentTree>
);
