import { Animated, View } from 'react-native';
import type { Answer } from './AnswerButtons';
import { useFirstPress } from './useFirstPress';
import { AppText } from '@/presentation/components/basics/AppText';
import { glide, useAnimatedValue, useBump } from '@/presentation/components/basics/motion';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';

const size = moderateScale(60);
const circle = { width: size, height: size, borderRadius: size / 2 };

type RoundButtonProps = { label: string; acceptsPress: () => boolean; onClick: () => void };

/** Springs and turns from pink to navy, then calls `onClick`. */
const RoundButton = ({ label, acceptsPress, onClick }: RoundButtonProps) => {
  const { scale, bump } = useBump(5);
  const navy = useAnimatedValue(0);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Touchable
        pressedOpacity={1}
        onPress={() => acceptsPress() && bump([glide(navy, 1)], onClick)}
        style={[
          circle,
          { alignItems: 'center', justifyContent: 'center', backgroundColor: LegacyColors.pink },
        ]}
      >
        <Animated.View
          style={[
            circle,
            { position: 'absolute', opacity: navy, backgroundColor: LegacyColors.darkBlue },
          ]}
        />
        <AppText fontSize={20} mediumWeight color={LegacyColors.white}>
          {label}
        </AppText>
      </Touchable>
    </Animated.View>
  );
};

/** A row of round buttons for answers that are numbers. The first press wins. */
export const RoundAnswers = ({ answers }: { answers: readonly Answer[] }) => {
  const { claim, run } = useFirstPress();
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
      {answers.map(({ label, onPress }) => (
        <RoundButton key={label} label={label} acceptsPress={claim} onClick={() => run(onPress)} />
      ))}
    </View>
  );
};
