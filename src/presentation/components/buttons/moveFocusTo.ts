import { AccessibilityInfo, Platform, type View } from 'react-native';

/** Has keyboards, switches and screen readers go on from this view. */
export const moveFocusTo = (view: View | null) => {
  if (!view) return;
  if (Platform.OS === 'ios') AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  // React Native's `focus()` is for fields. Android asks for the focus at this property, and TalkBack follows it.
  else if (Platform.OS === 'android') view.setNativeProps({ hasTVPreferredFocus: true });
  else view.focus();
};
