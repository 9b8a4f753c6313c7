import { StatusBar } from 'expo-status-bar';
import { useEffect, useState, type ComponentType } from 'react';
import { countFailedStart, useForgetFailedStarts } from './failedStarts';
import { isSignedIn } from './signedIn';
import { startUp } from './startUp';
import { AppOverlays } from '@/presentation/components/overlays/AppOverlays';
import { CustomModalProvider } from '@/presentation/components/overlays/customModal';
import { ErrorBoundary } from '@/presentation/components/overlays/ErrorBoundary';
import { LoadingIndicator } from '@/presentation/components/overlays/LoadingIndicator';
import { useAppSelector } from '@/state/hooks';
import { persistor, store, type RootState } from '@/state/store';

/** Saving what the agency sends at the start would delay the first screen. */
const resumeSaving = persistor.hold();

/** Begun before anything is drawn: the agency can answer meanwhile. */
const started = startUp();

/** Each loads when it is first shown. */
const areas = {
  get signedIn(): ComponentType {
    return (
      require('./AuthenticatedAreaNavigator') as typeof import('./AuthenticatedAreaNavigator')
    ).AuthenticatedAreaNavigator;
  },
  get signedOut(): ComponentType {
    return (
      require('./stacks/UnauthenticatedAreaNavigator') as typeof import('./stacks/UnauthenticatedAreaNavigator')
    ).UnauthenticatedAreaNavigator;
  },
};

/**
 * The page for developers that the browser's path names, if any. The bundler evaluates this condition and leaves `dev/`
 * out of release builds, so it must stay written out here.
 */
const DevPage: ComponentType | undefined =
  process.env.EXPO_OS === 'web' && (__DEV__ || process.env.EXPO_PUBLIC_DEV_PAGES === '1')
    ? (require('@/presentation/dev') as typeof import('@/presentation/dev')).devPageAt(
        location.pathname,
      )
    : undefined;

/** What the customer sees first, with the navigation around it. */
const firstScreens = {
  signedIn: () => [areas.signedIn, require('@/presentation/screens/home/Products')],
  signedOut: () => [areas.signedOut, require('@/presentation/screens/entry/Welcome')],
};

const areaOf = (state: RootState) => (isSignedIn(state) ? 'signedIn' : 'signedOut');

const CurrentArea = () => {
  const area = useAppSelector(areaOf);
  const Area = DevPage ?? areas[area];
  useForgetFailedStarts();
  return (
    <CustomModalProvider>
      <Area />
    </CustomModalProvider>
  );
};

export const RootNavigation = () => {
  const [isStarting, setStarting] = useState(true);
  useEffect(() => {
    // Reading the first screen's code takes a moment, and the app is waiting for the agency anyway.
    firstScreens[areaOf(store.getState())]();
    void started.finally(() => setStarting(false));
  }, []);
  useEffect(() => {
    if (!isStarting) resumeSaving();
  }, [isStarting]);
  const startAgain = () => {
    setStarting(true);
    void startUp().finally(() => setStarting(false));
  };
  const isChangingLanguage = useAppSelector((state) => state.ui.showLoadingChangeLanguage);
  return (
    <>
      <StatusBar style="dark" />
      {/* The overlay looks the same as the loading view: drawn over it, it would only take time. */}
      {isStarting || isChangingLanguage ? (
        <LoadingIndicator />
      ) : (
        <AppOverlays>
          <ErrorBoundary onError={countFailedStart} onRetry={startAgain}>
            <CurrentArea />
          </ErrorBoundary>
        </AppOverlays>
      )}
    </>
  );
};
