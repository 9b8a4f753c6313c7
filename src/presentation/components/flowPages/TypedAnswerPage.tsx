import { useState, type ReactNode } from 'react';
import { Keyboard, View, type TextInputProps } from 'react-native';
import { questionFrame, type QuestionFrame } from './questionFrame';
import { useFirstPress } from './useFirstPress';
import { AppText } from '@/presentation/components/basics/AppText';
import { Html } from '@/presentation/components/basics/Html';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { HeaderTitle } from '@/presentation/components/layouts/classic/headings';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

export type FieldRule = Pick<TextInputProps, 'maxLength' | 'keyboardType'> & {
  /** Continue waits for this many characters; 1 by default, 0 for a field that may stay empty. */
  minLength?: number;
  /** Formats each change of the text. */
  mask?: (previous: { value: string }, text: string) => string;
  /** Takes the formatting out of the answer. */
  unmask?: (text: string) => string;
};

type TypedAnswerPageProps = QuestionFrame & {
  title?: string;
  /** Draws the title as a `HeaderTitle` instead of a `ScreenTitle`. */
  semiboldTitle?: boolean;
  /** Marked-up text under the title. */
  text?: string;
  fields: readonly (FieldRule & { code: string; label: string })[];
  note?: string;
  footer?: ReactNode;
  /** Gets one "code:text" for each field. */
  onContinue: (entries: string[]) => unknown;
};

/** A question that is answered by typing into one or more fields. Products list theirs with `questionScreens`. */
export const TypedAnswerPage = ({
  title,
  semiboldTitle,
  text: lead,
  fields,
  note,
  footer,
  onContinue,
  ...frame
}: TypedAnswerPageProps) => {
  const { strings } = useTexts();
  const { press } = useFirstPress();
  const [typed, setTyped] = useState<Partial<Record<string, string>>>({});
  const textIn = (code: string) => typed[code] ?? '';
  const Title = semiboldTitle ? HeaderTitle : ScreenTitle;

  const isComplete =
    fields.length > 0 &&
    fields.every(({ code, minLength = 1 }) => textIn(code).length >= minLength);
  const entries = fields.map(({ code, unmask = String }) => `${code}:${unmask(textIn(code))}`);
  const goOn = () => {
    // Android would keep the keyboard over the next page's answers.
    Keyboard.dismiss();
    return onContinue(entries);
  };
  return (
    <ClassicScreenLayout
      {...questionFrame(frame)}
      isWhiteBackground
      background={colors.white}
      headerFill
      noHeaderShadow
      contentWrap
      noVerticalPadding
      headerContent={
        <>
          {Boolean(title) && <Title aria-level={1}>{title}</Title>}
          {lead ? (
            <Html
              text={lead}
              fontSize={12}
              lineHeight={18}
              style={{ marginTop: moderateScale(15) }}
            />
          ) : null}
          <Spacer height={30} />
          {fields.map(({ code, label, minLength = 1, maxLength, keyboardType, mask }) => (
            <LabeledTextInput
              key={code}
              label={label.toUpperCase()}
              text={textIn(code)}
              isUnfinished={textIn(code).length < minLength}
              maxLength={maxLength}
              keyboardType={keyboardType}
              // Keeps identity numbers out of the keyboard's dictionary and the phone's autofill.
              autoCorrect={false}
              autoCompleteType="off"
              read={mask && ((text) => mask({ value: textIn(code) }, text))}
              onUpdate={(text) => setTyped((known) => ({ ...known, [code]: text }))}
            />
          ))}
          {Boolean(note) && (
            <AppText fontSize={12} lineHeight={18} color={colors.greyMidDarkMedium}>
              {note}
            </AppText>
          )}
        </>
      }
      fixedButtonText={strings('button:continue')}
      fixedButtonDisabled={!isComplete}
      fixedButtonAction={() => press(goOn)}
    >
      {footer && <View style={{ paddingVertical: moderateScale(8) }}>{footer}</View>}
    </ClassicScreenLayout>
  );
};
