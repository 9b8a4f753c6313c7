import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How much of a screen's lower edge the home indicator or Android's buttons cover. Above the tab bar that is 0. */
export const useBottomInset = () => {
  const { bottom } = useSafeAreaInsets();
  return use(BottomTabBarHeightContext) === undefined ? bottom : 0;
};
