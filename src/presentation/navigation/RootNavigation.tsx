import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { isSignedIn } from './signedIn';
import { startUp } from './startUp';
import { AppOverlays } from '../components/AppOverlays';
import { LoadingIndicator } from '../components/LoadingIndicator';
import { useAppSelector } from '@/state/hooks';

/** Begun before anything is drawn: the agency can answer meanwhile. */
const started = startUp();

const areas = {
  signedIn: () => require('./AuthenticatedAreaNavigator').AuthenticatedAreaNavigator,
  signedOut: () => require('./UnauthenticatedAreaNavigator').UnauthenticatedAreaNavigator,
};

export const RootNavigation = () => {
  const [isStarting, setStarting] = useState(true);
  useEffect(() => {
    void started.then(() => setStarting(false));
  }, []);
  const isChangingLanguage = useAppSelector((state) => state.ui.showLoadingChangeLanguage);
  const Area = areas[useAppSelector(isSignedIn) ? 'signedIn' : 'signedOut']();
  return (
    <>
      <StatusBar style="dark" />
      {isStarting || isChangingLanguage ? <LoadingIndicator /> : <Area />}
      <AppOverlays />
    </>
  );
};
