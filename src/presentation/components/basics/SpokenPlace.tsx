import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
  type RefObject,
} from 'react';
import { AccessibilityInfo, Text, TextInput, type TextProps, type View } from 'react-native';
import { isAndroid, isIOS } from '@/presentation/theme/device';

type Spot = RefObject<View | Text | null>;

/** Long enough for what opens to stand still, and for a popup that closes to open the next page. */
const settleTime = 500;

let timer: ReturnType<typeof setTimeout>;

/** Moves TalkBack or VoiceOver. The last call within `settleTime` counts. */
const moveTo = (find: () => Spot | undefined) => {
  if (!isIOS && !isAndroid) return;
  clearTimeout(timer);
  timer = setTimeout(() => {
    const spot = find()?.current;
    // A field that is being typed into keeps the focus.
    if (!spot || TextInput.State.currentlyFocusedInput()) return;
    AccessibilityInfo.sendAccessibilityEvent(spot, 'focus');
  }, settleTime);
};

let lastPressed: Spot | undefined;

/** Called by every button: it may open something, and gets the focus back when that closes. */
export const rememberPress = (button: Spot) => {
  lastPressed = button;
};

/** Takes the headings of one place, in their order. */
const PlaceContext = createContext<(heading: Spot) => void>(() => undefined);

type SpokenPlaceProps = {
  /** False while it slides away. */
  isOpen?: boolean;
  children: ReactNode;
};

/**
 * Something that opens over what was there without the system's knowing it for a new screen: a popup, a form in a flow, a
 * page of Android's stack. Screen readers go to its first heading, and back to the button that opened it when it closes.
 */
export const SpokenPlace = ({ isOpen = true, children }: SpokenPlaceProps) => {
  const navigation = use(NavigationContext);
  const goBackTo = useEffectEvent((opener: Spot | undefined) =>
    // A next page speaks for itself.
    moveTo(() => ((navigation?.isFocused() ?? true) ? opener : undefined)),
  );
  useEffect(() => {
    if (!isOpen) return;
    const opener = lastPressed;
    // What opens next without a press, or by a link in a text, isn't this button's.
    lastPressed = undefined;
    return () => {
      if (opener?.current) goBackTo(opener);
    };
  }, [isOpen]);

  const [addHeading] = useState(() => {
    const headings: Spot[] = [];
    return (heading: Spot) => {
      headings.push(heading);
      if (headings.length === 1) moveTo(() => headings.find(({ current }) => current));
    };
  });
  return <PlaceContext value={addHeading}>{children}</PlaceContext>;
};

/** The `Text` of all headings. */
export const HeadingText = (props: TextProps & { 'aria-level'?: number }) => {
  const heading = useRef<Text>(null);
  const addHeading = use(PlaceContext);
  useEffect(() => addHeading(heading), [addHeading]);
  return <Text ref={heading} allowFontScaling={false} role="heading" aria-level={1} {...props} />;
};
