import { AppText } from '@/presentation/components/basics/AppText';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { IconWithText } from '@/presentation/screens/profile/parts/IconWithText';
import { colors } from '@/presentation/theme';

export const ArrowLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable hitSlop={14} onPress={onPress}>
    <IconWithText iconName="nothanksarrow" width={15} height={15} positionIcon="right">
      <AppText fontSize={14} mediumWeight color={colors.persianRose}>
        {text}
      </AppText>
    </IconWithText>
  </Touchable>
);
