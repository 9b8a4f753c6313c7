import { Round } from './styles';
import { shadow } from '../shadow';
import { moderateScale } from '../../theme';

/** Hangs over the upper edge of a card. */
export const RoundCloseButton = ({ onPress }: { onPress: () => void }) => (
  <Round
    name="close"
    label="button:hide"
    width={13}
    height={13}
    onPress={onPress}
    style={shadow(4, 0.1, moderateScale(6))}
  />
);
