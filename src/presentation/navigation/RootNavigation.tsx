import { StatusBar } from 'expo-status-bar';
import { useEffect, useState, type ComponentType } from 'react';
import { AuthenticatedAreaNavigator } from './AuthenticatedAreaNavigator';
import { countFailedStart, useForgetFailedStarts } from './failedStarts';
import { isSignedIn } from './signedIn';
import { UnauthenticatedAreaNavigator } from './stacks/UnauthenticatedAreaNavigator';
import { startUp } from './startUp';
import { AppOverlays } from '@/presentation/components/overlays/AppOverlays';
import { CustomModalProvider } from '@/presentation/components/overlays/customModal';
import { ErrorBoundary } from '@/presentation/components/overlays/ErrorBoundary';
import { useOnceModalsAreOpen } from '@/presentation/components/overlays/FullScreenModal/useDismissal';
import { LoadingIndicator } from '@/presentation/components/overlays/LoadingIndicator';
import { useTakesLong } from '@/presentation/hooks/useTakesLong';
import { WelcomeScreen } from '@/presentation/screens/entry/Welcome';
import { ProductsScreen } from '@/presentation/screens/home/Products';
import { activityEnded } from '@/presentation/screens/home/Products/useLinks';
import { useAppSelector } from '@/state/hooks';
import { persistor, store } from '@/state/store';

/** Saving what the agency sends at the start would delay the first screen. */
const resumeSaving = persistor.hold();

/** Begun before anything is drawn: the agency can answer meanwhile. */
const started = startUp();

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

/** Reads the code of what the customer sees first, with the navigation around it. */
const loadFirstScreen = () =>
  isSignedIn(store.getState())
    ? [AuthenticatedAreaNavigator, ProductsScreen]
    : [UnauthenticatedAreaNavigator, WelcomeScreen];

const CurrentArea = () => {
  const isCustomer = useOnceModalsAreOpen(useAppSelector(isSignedIn));
  const Area = DevPage ?? (isCustomer ? AuthenticatedAreaNavigator : UnauthenticatedAreaNavigator);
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
    // It takes a moment, and the app is waiting for the agency anyway.
    loadFirstScreen();
    void started.finally(() => setStarting(false));
    return () => activityEnded();
  }, []);
  useEffect(() => {
    if (!isStarting) resumeSaving();
  }, [isStarting]);
  const startAgain = () => {
    setStarting(true);
    void startUp().finally(() => setStarting(false));
  };
  const isChangingLanguage = useAppSelector((state) => state.ui.showLoadingChangeLanguage);
  // The phone has switched at once; only the account may still have to hear of it.
  const savesLong = useTakesLong(isChangingLanguage);
  return (
    <>
      <StatusBar style="dark" />
      {/* The overlay looks the same as the loading view: drawn over it, it would only take time. */}
      {isStarting || (isChangingLanguage && !savesLong) ? (
        <LoadingIndicator />
      ) : (
        <AppOverlays isRoot>
          <ErrorBoundary onError={countFailedStart} onRetry={startAgain}>
            <CurrentArea />
          </ErrorBoundary>
        </AppOverlays>
      )}
    </>
  );
};
