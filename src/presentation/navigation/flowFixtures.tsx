import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeProvider } from 'styled-components/native';
import { CustomModalProvider } from '@/presentation/components/overlays/customModal';
import { doubleTapTime } from '@/presentation/hooks/useIgnoresTaps';
import { CloseFlowContext } from '@/presentation/hooks/useCloseFlow';
import { theme } from '@/presentation/theme';
import { sleep } from '@/domain/sleep';
import { store } from '@/state/store';

/** For tests: renders a stack, opens a route, and returns a function that names the route in front. */
export const openRoute = (Flow: ComponentType, route: string, closeFlow = () => {}) => {
  const container = createNavigationContainerRef<ParamListBase>();
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets: { top: 0, right: 0, bottom: 0, left: 0 } }}>
      <Provider store={store}>
        <ThemeProvider theme={theme}>
          <NavigationContainer ref={container}>
            <CloseFlowContext value={closeFlow}>
              <CustomModalProvider>
                <Flow />
              </CustomModalProvider>
            </CloseFlowContext>
          </NavigationContainer>
        </ThemeProvider>
      </Provider>
    </SafeAreaProvider>,
  );
  act(() => container.navigate(route));
  return () => container.getCurrentRoute()?.name;
};

/** For tests: presses the back arrow, and waits until a second press isn't taken for a double tap. */
export const goBack = async () => {
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Go Back' })));
  await act(() => sleep(doubleTapTime + 100));
};
