import { useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { Block, Cover, Field, LabelRow, Mark, Prefix, PrefixRow, Toggle } from './styles';
import { Announcement } from '@/presentation/components/basics/Announcement';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';
import { FieldLabel } from '@/presentation/components/inputs/FieldLabel';
import { FieldReason } from '@/presentation/components/inputs/FieldReason';

export type LabeledTextInputProps = Pick<
  TextInputProps,
  | 'placeholder'
  | 'keyboardType'
  | 'autoFocus'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'textContentType'
  | 'onFocus'
  | 'onBlur'
  | 'multiline'
  | 'aria-label'
> & {
  text?: string | number;
  onUpdate?: (text: string) => void;
  label?: string;
  /** Hides what is typed until the customer asks to see it. */
  secureText?: boolean;
  hasValidation?: boolean;
  validationTest?: (text: string) => boolean;
  /** Isn't right yet: marks the value as wrong once the customer has left the field. */
  isUnfinished?: boolean;
  /** Can't be right, however it goes on: marks the value as wrong at once. */
  isInvalid?: boolean;
  /** What is said beside the label of such a value; by default only that it is wrong. */
  errorMessage?: string;
  /** Makes the value of what is typed or pasted. */
  read?: (typed: string) => string;
  /** A longer value is refused as a whole, and the field says why. A phone would cut what is pasted. */
  maxLength?: number;
  autoCompleteType?: TextInputProps['autoComplete'];
  fontSize?: number;
  textAlign?: 'left' | 'center' | 'right';
  /** In points. */
  width?: number;
  inputPrefix?: string;
  editable?: boolean;
  onTouch?: TextInputProps['onTouchStart'];
  /** Underlines the field in pink without focus, as while its picker is open. */
  hasNoEditableFocus?: boolean;
  /** Raises the mark of a valid or wrong value. */
  validImageFixed?: boolean;
  /** Keeps the text clear of an icon that the parent draws over the field's right end. */
  paddingRight?: number;
};

/** Except at the end: a keyboard puts one there, which an e-mail address loses at once. */
const blanks = /\s(?!$)/g;
const blanksAndMarks = /[()-]|\s(?!$)/g;

/** Whether two texts differ in nothing but capitals and what `ignored` matches. */
const isSame = (one: string, other: string, ignored: RegExp) =>
  one.replace(ignored, '').toLowerCase() === other.replace(ignored, '').toLowerCase();

export const LabeledTextInput = ({
  text,
  onUpdate,
  label,
  secureText = false,
  hasValidation = false,
  validationTest,
  isUnfinished = false,
  isInvalid = false,
  errorMessage,
  read = String,
  maxLength = Infinity,
  autoCompleteType,
  onFocus,
  onBlur,
  fontSize = 18,
  textAlign = 'left',
  width,
  inputPrefix,
  editable = true,
  onTouch,
  hasNoEditableFocus = false,
  validImageFixed,
  paddingRight = 0,
  ...rest
}: LabeledTextInputProps) => {
  const { strings } = useTexts();
  const field = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const [isHidden, setHidden] = useState(secureText);

  // The mark waits until the customer has left the field.
  const value = String(text ?? '');
  const isMarked = hasValidation && !isFocused && value !== '';
  const isWrongForScreen = isInvalid || isUnfinished;
  const isRight = !isWrongForScreen && (!hasValidation || (validationTest?.(value) ?? true));
  const isWrong = value !== '' && !isRight && (isInvalid || !isFocused);
  const name = rest['aria-label'] || label || rest.placeholder;

  // Rewriting a text moves the cursor, and makes some Android keyboards double letters. So until the customer leaves the field,
  // it shows their own capitals and blanks. While a number is corrected inside, its brackets and dashes stay as they are, too,
  // until a typed digit makes it whole.
  const [typed, setTyped] = useState({ text: '', isInside: false, isBackspace: false });
  const keepsMarks = typed.isInside && (isUnfinished || typed.isBackspace);
  const isAsTyped = isSame(typed.text, value, keepsMarks ? blanksAndMarks : blanks);
  const shown = isFocused && isAsTyped ? typed.text : value;

  const [hasRefused, setRefused] = useState(false);
  const type = (changed: string) => {
    const next = read(changed);
    // A stored text may be too long already, and can then be shortened.
    const isRefused = next.length > Math.max(maxLength, value.length - 1);
    setRefused(isRefused);
    if (isRefused) return;
    const isInside = !changed.startsWith(shown) && !shown.startsWith(changed);
    setTyped({ text: changed, isInside, isBackspace: changed.length === shown.length - 1 });
    onUpdate?.(next);
  };
  const tooLong = hasRefused && strings('error:p:too_long', false, { count: maxLength });
  const problem = errorMessage || strings('error:p:field_invalid', false, { field: name ?? '' });
  const shownReason = tooLong || (isWrong && isWrongForScreen && problem);

  const input = (
    <Field
      {...rest}
      ref={field}
      $fontSize={fontSize}
      $isTall={rest.multiline}
      style={{ textAlign, paddingRight: moderateScale(isMarked ? 25 : paddingRight) }}
      value={shown}
      onChangeText={type}
      autoComplete={autoCompleteType}
      secureTextEntry={isHidden}
      editable={editable}
      tabIndex={editable ? 0 : -1}
      onTouchStart={onTouch}
      onFocus={(event) => {
        setFocused(true);
        setTyped((last) => ({ ...last, text: value }));
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
      placeholderTextColor={colors.greyDark}
      aria-label={name}
      aria-invalid={isWrong}
      // The phones know no invalid fields: this is read whenever a screen reader comes to the field.
      accessibilityHint={tooLong || (value !== '' && !isRight ? problem : undefined)}
    />
  );
  const cover = !editable && <Cover />;

  return (
    <Block $width={width} $isPink={(editable && isFocused) || hasNoEditableFocus}>
      <LabelRow>
        <FieldLabel>{label}</FieldLabel>
        {secureText && (
          <Toggle hitSlop={16} onPress={() => setHidden(!isHidden)}>
            <Icon name={isHidden ? 'eyes' : 'pinkeyes'} width={13} height={9} />
            <AppText fontSize={11} color={colors.greyDark}>
              {strings(isHidden ? 'signup:p:text_show_password' : 'signup:p:text_hide_password')}
            </AppText>
          </Toggle>
        )}
        {/* Not below the field, where a button or the keyboard may cover it. */}
        {shownReason && <FieldReason>{shownReason}</FieldReason>}
      </LabelRow>
      {inputPrefix ? (
        <PrefixRow tabIndex={-1} onPress={() => field.current?.focus()}>
          <Prefix>
            <AppText fontSize={14}>{inputPrefix}</AppText>
          </Prefix>
          {input}
          {cover}
        </PrefixRow>
      ) : (
        <>
          {input}
          {cover}
        </>
      )}
      <Mark name="inputvalid" $isVisible={isMarked && !isWrong} $isRaised={validImageFixed} />
      <Mark name="inputinvalid" $isVisible={isMarked && isWrong} $isRaised={validImageFixed} />
      {isWrong && !shownReason && <Announcement text={problem} />}
    </Block>
  );
};
