import { useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import { glide, glideLayout, useAnimatedValue } from '@/presentation/components/basics/motion';

/**
 * A section that opens below (or above) its header. Closed content isn't drawn at all, so that neither the keyboard nor a
 * screen reader wanders into it; the section opens as soon as its content has a height.
 */
export const useCollapsible = ({
  closedHeight = 0,
  headerHeight = 0,
  /** Drops presses while the section moves; otherwise they turn it round. */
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
