import { IconWithText } from './IconWithText';
import { AppText } from '@/presentation/components/basics/AppText';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors, moderateScale } from '@/presentation/theme';
import type { TranslationKey } from '@/config/texts';
import { useTexts } from '@/state/translation';

/** The link under a list that adds an entry. */
export const AddLink = ({ text, onPress }: { text: TranslationKey; onPress: () => void }) => {
  const { strings } = useTexts();
  return (
    <Touchable
      hitSlop={14}
      onPress={onPress}
      style={{ alignSelf: 'center', marginTop: moderateScale(20) }}
    >
      <IconWithText iconName="pluspink" width={15} height={15}>
        <AppText fontSize={14} mediumWeight color={colors.persianRose}>
          {strings(text)}
        </AppText>
      </IconWithText>
    </Touchable>
  );
};
