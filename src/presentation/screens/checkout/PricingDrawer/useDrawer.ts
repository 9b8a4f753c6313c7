import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { createDrag } from './drag';
import { glide, useAnimatedValue } from '@/presentation/components/basics/motion';

/** A panel as high as its parent that rests with `visible` points in sight, or all of it. */
export const useDrawer = (visible: number) => {
  const [height, setHeight] = useState(0);
  const [isExpanded, setExpanded] = useState(false);
  const [isMoving, setMoving] = useState(false);
  const collapsed = Math.max(0, height - visible);
  // Until it is measured the drawer waits below the screen.
  const offset = useAnimatedValue(10_000);
  const turn = useAnimatedValue(0);

  const [drag] = useState(() =>
    createDrag(offset, {
      onBegin: () => setMoving(true),
      onStay: () => setMoving(false),
      onTurn: setExpanded,
    }),
  );

  useEffect(() => {
    drag.rest(isExpanded, collapsed);
    if (!height) return;
    glide(turn, isExpanded ? 1 : 0).start();
    const move = glide(offset, isExpanded ? 0 : collapsed);
    move.start(({ finished }) => finished && setMoving(false));
    return () => move.stop();
  }, [drag, height, collapsed, isExpanded, offset, turn]);

  return {
    offset,
    rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] }),
    isExpanded,
    /** The content is in sight, at least in part. */
    isOpen: isExpanded || isMoving,
    toggle: () => {
      if (drag.hasJustEnded()) return;
      setMoving(true);
      setExpanded(!isExpanded);
    },
    dragHandlers: drag.panHandlers,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
  };
};
