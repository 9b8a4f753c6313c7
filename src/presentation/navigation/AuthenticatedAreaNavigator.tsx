import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TabRoutes } from './routes';
import { TabIcon } from './TabIcon';
import { TrackedNavigation } from './TrackedNavigation';
import { TabClaimsScreens } from './stacks/TabClaimsScreens';
import { TabContactScreens } from './stacks/TabContactScreens';
import { TabHomeScreens } from './stacks/TabHomeScreens';
import { TabMyPoliciesScreens } from './stacks/TabMyPoliciesScreens';
import { TabProfileScreens } from './stacks/TabProfileScreens';
import { Covered } from '@/presentation/components/overlays/Covered';
import { backPriority, useSystemBack } from '@/presentation/hooks/systemBack';
import { colors, fonts, moderateScale } from '@/presentation/theme';
import { isAndroid, isIphone8, isTablet } from '@/presentation/theme/device';
import type { IconName } from '@/presentation/assets/icons';
import type { TranslationKey } from '@/config/texts';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const Tabs = createBottomTabNavigator<TabRoutes>();

type Tab = {
  name: keyof TabRoutes;
  title: TranslationKey;
  icon: IconName;
  getComponent: () => ComponentType;
};

/** The first is where the area starts. */
const tabs: Tab[] = [
  {
    name: 'tab-home',
    title: 'bottomtab:p:home',
    icon: 'navigationhome',
    getComponent: () => TabHomeScreens,
  },
  {
    name: 'tab-claims',
    title: 'bottomtab:p:claims',
    icon: 'navigationclaim',
    getComponent: () => TabClaimsScreens,
  },
  {
    name: 'tab-my-policies',
    title: 'bottomtab:p:my_policies',
    icon: 'navigationpolicies',
    getComponent: () => TabMyPoliciesScreens,
  },
  {
    name: 'tab-contact',
    title: 'bottomtab:p:contact',
    icon: 'navigationcontact',
    getComponent: () => TabContactScreens,
  },
  {
    name: 'tab-profile',
    title: 'bottomtab:p:profile',
    icon: 'navigationprofile',
    getComponent: () => TabProfileScreens,
  },
];

/** Without the bottom inset. Other phones have the system's usual bar, which adds the inset itself. */
const barSize =
  isAndroid || isIphone8
    ? {
        height: moderateScale(60),
        paddingTop: moderateScale(7),
        paddingBottom: moderateScale(15),
      }
    : isTablet
      ? { height: 70, paddingTop: 8, paddingBottom: 9 }
      : undefined;

const screenOptions: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarActiveTintColor: colors.persianRose,
  tabBarInactiveTintColor: 'gray',
  tabBarLabelStyle: {
    fontFamily: fonts.familyRegular,
    fontSize: moderateScale(isTablet ? 11 : 10),
    flexShrink: 0,
  },
  tabBarAllowFontScaling: false,
};

/** A browser keeps hidden tabs in the page: the keyboard must skip them. */
const TabContent = ({ children }: { children: ReactNode }) => (
  <Covered when={!useIsFocused()}>{children}</Covered>
);

type BackToHomeProps = { onBack?: () => void; children: ReactNode };

/** Takes system back over from the navigator, which would leave the app at the second of two quick presses. */
const BackToHome = ({ onBack, children }: BackToHomeProps) => {
  useSystemBack(backPriority.closeFlow, onBack);
  return children;
};

export const AuthenticatedAreaNavigator = () => {
  const { strings } = useTexts();
  const unread = useAppSelector((state) => state.ui.missedMessageCount);
  const { bottom } = useSafeAreaInsets();
  const tabBarStyle = barSize && {
    ...barSize,
    height: barSize.height + bottom,
    paddingBottom: barSize.paddingBottom + bottom,
  };
  return (
    <TrackedNavigation>
      <Tabs.Navigator
        screenOptions={{ ...screenOptions, tabBarStyle }}
        layout={({ state, navigation, children }) => (
          <BackToHome onBack={state.index > 0 ? () => navigation.goBack() : undefined}>
            {children}
          </BackToHome>
        )}
        screenLayout={({ children }) => <TabContent>{children}</TabContent>}
      >
        {tabs.map(({ name, title, icon, getComponent }) => (
          <Tabs.Screen
            key={name}
            name={name}
            getComponent={getComponent}
            options={{
              title: strings(title),
              tabBarIcon: ({ color }) => (
                <TabIcon name={icon} color={color} unread={name === 'tab-contact' ? unread : 0} />
              ),
            }}
          />
        ))}
      </Tabs.Navigator>
    </TrackedNavigation>
  );
};
