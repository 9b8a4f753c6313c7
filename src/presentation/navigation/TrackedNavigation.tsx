import {
  NavigationContainer,
  useNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { useRef, type ReactNode } from 'react';
import { isConfidential } from './confidential';
import { Analytics, AnalyticsHelper } from '@/services/analytics';

/** The navigation container of one area. Reports each screen change to analytics; confidential screens are one to it. */
export const TrackedNavigation = ({ children }: { children: ReactNode }) => {
  const navigation = useNavigationContainerRef<ParamListBase>();
  const last = useRef<string>(undefined);
  const report = () => {
    const route = navigation.getCurrentRoute()?.name;
    const name = route && isConfidential(route) ? 'confidential' : route;
    if (!name || name === last.current) return;
    last.current = name;
    Analytics.trackScreen(AnalyticsHelper.formatName(name));
  };
  return (
    <NavigationContainer
      ref={navigation}
      onStateChange={report}
      documentTitle={{ formatter: () => 'Velko' }}
    >
      {children}
    </NavigationContainer>
  );
};
