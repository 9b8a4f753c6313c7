import { AccessibilityInfo, Platform, type View } from 'react-native';

/** Has keyboards, switches and screen readers go on from this view. */
export const moveFocusTo = (view: View | null) => {
  if (!view) return;
  if (Platform.OS === 'web') return view.focus();
  // React Native's `focus()` is for fields. Android gives keyboards the focus at this property.
  if (Platform.OS === 'android') view.setNativeProps({ hasTVPreferredFocus: true });
  // A button that has that focus already gets no event by it, and TalkBack would stay where it is.
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};
