import { useEffect, useState, type ReactElement } from 'react';
import { Animated, View } from 'react-native';
import { layers } from '@/presentation/components/basics/layers';
import { spring, useAnimatedValue } from '@/presentation/components/basics/motion';
import { backPriority, useSystemBack } from '@/presentation/hooks/systemBack';

export type CardSide = 'front' | 'back';

/** Each face shows on its half of the turn. */
const faces = {
  front: { rotation: ['0deg', '180deg'], opacity: [1, 1, 0, 0] },
  back: { rotation: ['180deg', '360deg'], opacity: [0, 0, 1, 1] },
};

type FlipCardProps = {
  frontCard: ReactElement;
  backCard: ReactElement;
  activeSide: CardSide;
  setActiveSide: (side: CardSide) => void;
};

/** A popup with two faces. The hidden one keeps what was typed into it, and system back turns to the front first. */
export const FlipCard = ({ frontCard, backCard, activeSide, setActiveSide }: FlipCardProps) => {
  useSystemBack(
    backPriority.popup,
    activeSide === 'back' ? () => setActiveSide('front') : undefined,
  );
  const angle = useAnimatedValue(0);
  const [restingSide, setRestingSide] = useState(activeSide);
  useEffect(() => {
    const toValue = activeSide === 'back' ? 180 : 0;
    const turn = spring(angle, 180, { toValue, friction: 8, tension: 10 });
    turn.start(({ finished }) => finished && setRestingSide(activeSide));
    return () => turn.stop();
  }, [angle, activeSide]);

  const face = (side: CardSide, card: ReactElement) => {
    const isActive = side === activeSide;
    const { rotation, opacity } = faces[side];
    return (
      <Animated.View
        style={[
          isActive ? layers.over : layers.untouchable,
          {
            alignItems: 'center',
            justifyContent: 'center',
            zIndex: isActive ? 1 : 0,
            // Out of the way of the keyboard and of screen readers too.
            display: isActive || restingSide !== activeSide ? 'flex' : 'none',
            opacity: angle.interpolate({ inputRange: [0, 89, 90, 180], outputRange: opacity }),
            transform: [
              { perspective: 1000 },
              { rotateY: angle.interpolate({ inputRange: [0, 180], outputRange: rotation }) },
            ],
          },
        ]}
      >
        {card}
      </Animated.View>
    );
  };

  return (
    <View style={layers.fill}>
      {face('front', frontCard)}
      {face('back', backCard)}
    </View>
  );
};
