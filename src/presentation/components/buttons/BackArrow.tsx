import type { ComponentProps } from 'react';
import { IconButton } from './IconButton';
import { claimBack, useIsGoingBack } from '@/presentation/hooks/backPresses';

type BackArrowProps = Omit<ComponentProps<typeof IconButton>, 'name' | 'label' | 'onPress'> & {
  onPress: () => void;
};

/** The arrow of a header. A double tap goes back one page, not two. */
export const BackArrow = ({ onPress, style, ...icon }: BackArrowProps) => {
  const isGoingBack = useIsGoingBack();
  return (
    <IconButton
      {...icon}
      name="arrowleft"
      label="button:go_back"
      onPress={() => claimBack() && onPress()}
      style={[style, isGoingBack && { pointerEvents: 'none' }]}
    />
  );
};
