import { useEffect, useRef } from 'react';
import { Keyboard, ScrollView, TextInput, View, type ScrollViewProps } from 'react-native';

type ScrollBodyProps = Pick<ScrollViewProps, 'children' | 'style'> & {
  sideMargin?: number;
  /** How far above the keyboard a focused field comes to stand. Without it, the page stays where it is. */
  fieldAboveKeyboard?: number;
  /** Scrolls to the end when this becomes true, to show a result that has appeared there. */
  revealsEnd?: boolean;
};

export const ScrollBody = ({
  children,
  style,
  sideMargin,
  fieldAboveKeyboard,
  revealsEnd,
}: ScrollBodyProps) => {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);

  useEffect(() => {
    if (revealsEnd) scroll.current?.scrollToEnd();
  }, [revealsEnd]);

  useEffect(() => {
    if (!fieldAboveKeyboard) return;
    const watching = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      const field = TextInput.State.currentlyFocusedInput();
      const page = content.current;
      if (!field || !page) return;
      scroll.current?.getNativeScrollRef()?.measureInWindow((_left, viewTop) => {
        const lowest = endCoordinates.screenY - viewTop - fieldAboveKeyboard;
        field.measureLayout(page, (_x, top, _width, height) => {
          // A high field shows its beginning.
          const y = Math.max(0, Math.min(top, top + height - lowest));
          scroll.current?.scrollTo({ y });
        });
      });
    });
    return () => watching.remove();
  }, [fieldAboveKeyboard]);

  return (
    <ScrollView
      ref={scroll}
      style={style}
      contentContainerStyle={{ flexGrow: 1 }}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      tabIndex={0} // lets a keyboard scroll a page of plain text
    >
      <View ref={content} style={{ flexGrow: 1, paddingHorizontal: sideMargin }}>
        {children}
      </View>
    </ScrollView>
  );
};
