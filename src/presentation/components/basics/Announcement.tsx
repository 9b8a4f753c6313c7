import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Has VoiceOver and TalkBack speak the text when it appears or changes; renders nothing. Only browsers speak
 * `role="alert"` by themselves. An `AppText` with that role is announced already.
 */
export const Announcement = ({ text }: { text: string }) => {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return null;
};
