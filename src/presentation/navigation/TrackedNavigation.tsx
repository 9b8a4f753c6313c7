import {
  NavigationContainer,
  useNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { useRef, type ReactNode } from 'react';
import { Analytics, AnalyticsHelper } from '@/services/analytics';

/** The US health questions count as one screen: which of them open, and which is the last, would tell the answers. */
const reportedName = (route?: string) => route?.replace(/^Q\d+_(?=health_02$)/, '');

/** The navigation container of one area. Reports each screen change to analytics. */
export const TrackedNavigation = ({ children }: { children: ReactNode }) => {
  const navigation = useNavigationContainerRef<ParamListBase>();
  const last = useRef<string>(undefined);
  const report = () => {
    const name = reportedName(navigation.getCurrentRoute()?.name);
    if (name && name !== last.current) Analytics.trackScreen(AnalyticsHelper.formatName(name));
    last.current = name;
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
