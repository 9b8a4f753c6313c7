import { useEffect, useRef, type RefObject } from 'react';
import { Keyboard, TextInput, type ScrollView, type View } from 'react-native';
import { toAppPoints } from '@/presentation/components/layouts/FittedWindow';

/**
 * Scrolls to the focused field when the keyboard comes, so that it stands `distance` above it and clear of what rises with
 * it. Without a distance the page stays where it is. Returns the ref for the view inside the scroll view.
 */
export const useFieldInSight = (scroll: RefObject<ScrollView | null>, distance?: number) => {
  const content = useRef<View>(null);
  useEffect(() => {
    if (!distance) return;
    const watching = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      const field = TextInput.State.currentlyFocusedInput();
      const page = content.current;
      if (!field || !page) return;
      scroll.current
        ?.getNativeScrollRef()
        ?.measureInWindow((_left, viewTop, _width, viewHeight) => {
          const lowest = Math.min(
            toAppPoints(viewHeight),
            endCoordinates.screenY - toAppPoints(viewTop) - distance,
          );
          field.measureLayout(page, (_x, top, _fieldWidth, height) => {
            // A high field shows its beginning.
            const y = Math.max(0, Math.min(top, top + height - lowest));
            scroll.current?.scrollTo({ y });
          });
        });
    });
    return () => watching.remove();
  }, [scroll, distance]);
  return content;
};
