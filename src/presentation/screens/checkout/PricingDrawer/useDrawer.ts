import { useEffect, useState } from 'react';
import { PanResponder, type LayoutChangeEvent } from 'react-native';
import { glide, useAnimatedValue } from '../../../components/motion';

/** A finger that moves less has only pressed. */
const shortestDrag = 8;
/** How far a drag must go to change the position. */
const decisiveDrag = 40;

/** A panel as high as its parent that rests with `visible` points in sight, or all of it. */
export const useDrawer = (visible: number) => {
  const [height, setHeight] = useState(0);
  const [isExpanded, setExpanded] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const collapsed = Math.max(0, height - visible);
  const offset = useAnimatedValue(10_000);
  const turn = useAnimatedValue(0);

  // Until it is measured the drawer waits below the screen.
  useEffect(() => {
    if (!height) return;
    glide(turn, isExpanded ? 1 : 0).start();
    const move = glide(offset, isExpanded ? 0 : collapsed);
    move.start(({ finished }) => finished && setOpen(isExpanded));
    return () => move.stop();
  }, [height, collapsed, isExpanded, offset, turn]);

  const settle = (expands: boolean) => {
    setOpen(true);
    if (expands === isExpanded) glide(offset, expands ? 0 : collapsed).start();
    setExpanded(expands);
  };

  const dragging = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > shortestDrag,
    onPanResponderGrant: () => setOpen(true),
    onPanResponderMove: (_, { dy }) =>
      offset.setValue(Math.min(collapsed, Math.max(0, (isExpanded ? 0 : collapsed) + dy))),
    onPanResponderRelease: (_, { dy }) => settle(Math.abs(dy) > decisiveDrag ? dy < 0 : isExpanded),
    onPanResponderTerminate: () => settle(isExpanded),
  });

  return {
    offset,
    rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] }),
    isExpanded,
    /** The content is in sight, at least in part. */
    isOpen,
    toggle: () => settle(!isExpanded),
    dragHandlers: dragging.panHandlers,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
  };
};
