import { useEffect } from 'react';
import { AppState, LogBox, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { FittedInsets, FittedWindow } from './components/layouts/FittedWindow';
import { RootNavigation } from './navigation/RootNavigation';
import { theme } from './theme';
import { persistor, store } from '@/state/store';

// Flows pass callbacks as route params. That is safe here, because the navigation state is never saved.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

export const AppRoot = () => {
  // The phone may end an app in the background without a word.
  useEffect(() => {
    const watching = AppState.addEventListener('change', persistor.flush);
    return () => watching.remove();
  }, []);
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <ThemeProvider theme={theme}>
          <FittedInsets>
            <View role="main" style={{ flex: 1 }}>
              <FittedWindow>
                <RootNavigation />
              </FittedWindow>
            </View>
          </FittedInsets>
        </ThemeProvider>
      </Provider>
    </SafeAreaProvider>
  );
};
