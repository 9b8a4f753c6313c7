import { useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import { glide, glideLayout, useAnimatedValue } from '@/presentation/components/basics/motion';

/**
 * State and animation of a collapsible section. Render the content only while `isDrawn`, so that keyboard focus and screen
 * readers can't reach it when closed, and give it `onContentLayout`: the section opens once the content is measured.
 */
export const useCollapsible = ({
  closedHeight = 0,
  headerHeight = 0,
  /** Ignores presses during the animation. By default a press reverses it. */
  finishesMoves = false,
} = {}) => {
  const [isOpen, setOpen] = useState(false);
  const [isDrawn, setDrawn] = useState(false);
  const contentHeight = useRef(0);
  const isMoving = useRef(false);
  const turn = useAnimatedValue(0);
  const height = useAnimatedValue(closedHeight);

  const move = (opens: boolean) =>
    Animated.parallel([
      glide(turn, opens ? 1 : 0),
      glideLayout(height, opens ? contentHeight.current + headerHeight : closedHeight),
    ]).start(({ finished }) => {
      if (!finished) return;
      isMoving.current = false;
      if (opens) return;
      contentHeight.current = 0;
      setDrawn(false);
    });

  return {
    isOpen,
    isDrawn,
    height,
    rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] }),
    toggle: () => {
      if (finishesMoves && isMoving.current) return;
      isMoving.current = true;
      setOpen(!isOpen);
      setDrawn(true);
      if (isOpen || contentHeight.current) move(!isOpen);
    },
    onContentLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const isFirst = contentHeight.current === 0;
      contentHeight.current = nativeEvent.layout.height;
      if (isFirst) move(true);
    },
  };
};
