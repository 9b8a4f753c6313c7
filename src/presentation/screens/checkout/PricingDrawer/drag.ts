import { PanResponder, type Animated } from 'react-native';
import { glide } from '@/presentation/components/basics/motion';

/** A finger that moves less has only pressed. */
const shortestDrag = 8;
/** How far a drag must go to change the position. */
const decisiveDrag = 40;

type Reports = {
  onBegin: () => void;
  /** The drawer is back where it was. */
  onStay: () => void;
  onTurn: (isExpanded: boolean) => void;
};

/** Lets a drawer follow the finger. A drag lasts over several renders, so this keeps its own copy of where the drawer rests. */
export const createDrag = (offset: Animated.Value, { onBegin, onStay, onTurn }: Reports) => {
  let isExpanded = false;
  let collapsed = 0;
  let endedAt = -Infinity;

  const end = (dy: number) => {
    endedAt = performance.now();
    const expands = Math.abs(dy) > decisiveDrag ? dy < 0 : isExpanded;
    if (expands === isExpanded) glide(offset, expands ? 0 : collapsed).start(onStay);
    else onTurn(expands);
  };

  return {
    /** Browsers take the end of a drag for a press too. */
    hasJustEnded: () => performance.now() - endedAt < 50,
    rest: (expanded: boolean, collapsedOffset: number) => {
      isExpanded = expanded;
      collapsed = collapsedOffset;
    },
    ...PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > shortestDrag,
      onPanResponderGrant: onBegin,
      onPanResponderMove: (_, { dy }) =>
        offset.setValue(Math.min(collapsed, Math.max(0, (isExpanded ? 0 : collapsed) + dy))),
      onPanResponderRelease: (_, { dy }) => end(dy),
      onPanResponderTerminate: () => end(0),
    }),
  };
};
