import { useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { useIsInFront } from '@/presentation/hooks/useIsInFront';

/** What is shown in a window that closes can appear again in the next, such as a toast; it is spoken once. */
const repeatTime = 1000;
let latest = { text: '', at: 0 };

const speak = (text: string) => {
  const isRepeated = text === latest.text && Date.now() - latest.at < repeatTime;
  latest = { text, at: Date.now() };
  // Most texts change after a press, while VoiceOver is still speaking of the pressed button.
  if (!isRepeated) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
};

type AnnouncementProps = {
  text: string;
  /** Says nothing when the text first appears with its page. */
  onlyChanges?: boolean;
};

/**
 * Has VoiceOver and TalkBack speak the text when it appears or changes, unless its page is covered by another; renders
 * nothing. Only browsers speak `role="alert"` and `aria-live` by themselves. An `AppText` with one of them is announced
 * already.
 */
export const Announcement = ({ text, onlyChanges }: AnnouncementProps) => {
  const isInFront = useIsInFront();
  const last = useRef(onlyChanges ? text : '');
  const speakChange = useEffectEvent(() => {
    if (text && text !== last.current && Platform.OS !== 'web' && isInFront()) speak(text);
    last.current = text;
  });
  useEffect(() => speakChange(), [text]);
  return null;
};
