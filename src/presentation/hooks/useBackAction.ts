import {
  useIsFocused,
  useNavigation,
  usePreventRemove,
  type NavigationAction,
} from '@react-navigation/native';
import { createContext, use } from 'react';
import { backPriority, useSystemBack } from './systemBack';
import { useIsInFront } from './useIsInFront';
import { isIOS } from '@/presentation/theme/device';

/** The native stack reports a swipe as a pop with a target; `navigation.pop()` has none. */
const isSwipe = ({ type, target }: NavigationAction) => type === 'POP' && target !== undefined;

/** True for a page while a form lies over it: back is the form's then. */
export const IsUnderFormContext = createContext(false);

/**
 * Makes the header arrow, system back and the iOS swipe do the same while the screen is focused. Returns the arrow's
 * handler.
 *
 * `action` replaces going back, so it navigates by itself if the screen should close. Without one, all three go back.
 */
export const useBackAction = (action?: () => void) => {
  const navigation = useNavigation();
  const isInFront = useIsInFront();
  const isUnderForm = use(IsUnderFormContext);
  const isActive = useIsFocused() && action !== undefined && !isUnderForm;

  const goBack = () => {
    // Its arrow stays in sight while the screen slides away.
    if (!isInFront()) return;
    if (action) action();
    else navigation.goBack();
  };

  useSystemBack(backPriority.screen, isActive ? goBack : undefined);
  usePreventRemove(isIOS && isActive, ({ data }) => {
    if (isSwipe(data.action)) goBack();
    else navigation.dispatch(data.action);
  });
  return goBack;
};
