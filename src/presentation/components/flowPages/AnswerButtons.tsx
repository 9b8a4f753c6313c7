import { ReadFirst } from './ReadFirst';
import { useFirstPress } from './useFirstPress';
import { IconRegistry, type IconName } from '@/presentation/assets/icons';
import { AppText } from '@/presentation/components/basics/AppText';
import { AnimatedButton } from '@/presentation/components/buttons/AnimatedButton';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { ImageChoiceButton } from '@/presentation/components/buttons/ImageChoiceButton';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors, moderateScale } from '@/presentation/theme';

export type Answer = {
  label: string;
  /** White with a pink border instead of filled. */
  outlined?: boolean;
  /** A pink text instead of a button. */
  isLink?: boolean;
  /** Answers with pictures stand side by side. */
  picture?: IconName;
  disabled?: boolean;
  /** For an animated button, which otherwise vibrates. */
  noHaptic?: boolean;
  /** For a plain button, which otherwise doesn't vibrate. */
  vibration?: boolean;
  /** The other answers stay locked until a returned promise settles. */
  onPress: () => unknown;
};

export type AnswerButtonsProps = {
  answers: readonly Answer[];
  /** `AppButton`s, which act at once, instead of `AnimatedButton`s, which pulse and vibrate first. */
  plainButtons?: boolean;
};

const column = { gap: moderateScale(10) };
const row = {
  flexDirection: 'row',
  justifyContent: 'space-around',
  gap: moderateScale(15),
} as const;
const link = { minHeight: 44, justifyContent: 'center' } as const;
const pictureSize = { width: 123, height: 123 };

/** The answers to one question. The first press wins, and a double tap on the previous page can't reach them. */
export const AnswerButtons = ({ answers, plainButtons }: AnswerButtonsProps) => {
  const { claim, run, press } = useFirstPress();
  return (
    <ReadFirst style={answers[0]?.picture ? row : column}>
      {answers.map((answer, place) => {
        const { label, outlined, isLink, picture, disabled, noHaptic, vibration, onPress } = answer;
        const button = { text: label, disabled, onClick: () => press(onPress) };
        if (picture) {
          const icon = IconRegistry[picture];
          return <ImageChoiceButton key={place} {...button} icon={icon} buttonSize={pictureSize} />;
        }
        if (isLink) {
          return (
            <Touchable key={place} disabled={disabled} onPress={button.onClick} style={link}>
              <AppText fontSize={14} mediumWeight color={colors.persianRose} textAlign="center">
                {label}
              </AppText>
            </Touchable>
          );
        }
        return plainButtons ? (
          <AppButton
            key={place}
            {...button}
            vibration={vibration}
            variant={outlined ? 'light' : ''}
          />
        ) : (
          <AnimatedButton
            key={place}
            {...button}
            vibration={!noHaptic}
            variant={outlined}
            acceptsPress={claim}
            onClick={() => run(onPress)}
          />
        );
      })}
    </ReadFirst>
  );
};
