import { useEffect, useRef } from 'react';
import { ScrollView, View, type ScrollViewProps } from 'react-native';
import { useFieldInSight } from '@/presentation/hooks/useFieldInSight';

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
  const content = useFieldInSight(scroll, fieldAboveKeyboard);

  useEffect(() => {
    if (revealsEnd) scroll.current?.scrollToEnd();
  }, [revealsEnd]);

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
