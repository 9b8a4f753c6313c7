import { useState, type Ref } from 'react';
import type { ImageSourcePropType, TextInput, TextInputProps, ViewProps } from 'react-native';
import { ErrorText, Field, FieldIcon, Label, Wrapper } from './styles';
import { Announcement } from '@/presentation/components/basics/Announcement';
import { colors } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type FieldProps = Pick<
  TextInputProps,
  | 'placeholder'
  | 'keyboardType'
  | 'multiline'
  | 'maxLength'
  | 'autoFocus'
  | 'autoCapitalize'
  | 'editable'
  | 'onEndEditing'
  | 'aria-label'
  | 'accessibilityHint'
>;

type State = { text?: string; isValid?: boolean; isInvalid?: boolean; hasFocus: boolean };

/** An empty field is neither right nor wrong yet. */
const outlineColor = ({ text, isValid, isInvalid, hasFocus }: State) => {
  if (text === '') return colors.mystic;
  if (isValid) return colors.downy;
  if (isInvalid) return colors.torchRed;
  return hasFocus ? colors.persianRose : colors.mystic;
};

export type OutlinedInputProps<Test = unknown> = FieldProps &
  Pick<ViewProps, 'style' | 'testID'> & {
    text?: string;
    label?: string;
    onUpdate: (text: string) => void;
    onChangeUpdate?: TextInputProps['onChange'];
    onBlur?: () => void;
    hasValidation?: boolean;
    /** Called on blur with `validationTest` and the text, if `hasValidation` is set. */
    checkValidations?: (test: Test | undefined, text: string | undefined) => void;
    validationTest?: Test;
    isValid?: boolean;
    isInvalid?: boolean;
    errorMessage?: string;
    secureText?: boolean;
    textAlign?: 'left' | 'center' | 'right';
    /** Lets the screen move the focus here. */
    onRef?: Ref<TextInput>;
    icon?: ImageSourcePropType;
    labelColor?: string;
    inputColor?: string;
  };

/** A field whose outline tells its state, such as the three boxes of a birthday. */
export const OutlinedInput = <Test,>({
  text,
  label,
  onUpdate,
  onChangeUpdate,
  onEndEditing,
  onBlur,
  hasValidation,
  checkValidations,
  validationTest,
  isValid,
  isInvalid,
  errorMessage,
  placeholder,
  keyboardType,
  secureText,
  multiline,
  maxLength,
  autoFocus,
  autoCapitalize,
  textAlign,
  editable,
  onRef,
  icon,
  labelColor,
  inputColor,
  'aria-label': ariaLabel,
  accessibilityHint,
  ...rest
}: OutlinedInputProps<Test>) => {
  const { strings } = useTexts();
  const [hasFocus, setFocus] = useState(false);
  const name = ariaLabel || label || placeholder;
  const isWrong = Boolean(text && isInvalid);
  const problem = errorMessage || strings('error:p:field_invalid', false, { field: name ?? '' });
  const leave = () => {
    setFocus(false);
    if (hasValidation) checkValidations?.(validationTest, text);
    onBlur?.();
  };
  return (
    <Wrapper {...rest}>
      <Label $color={labelColor} style={{ textAlign }}>
        {label}
      </Label>
      {/* Not below the field, where a button or the keyboard may cover it. */}
      {isInvalid && errorMessage && (
        <>
          <ErrorText>{errorMessage}</ErrorText>
          <Announcement text={errorMessage} />
        </>
      )}
      <Field
        ref={onRef}
        value={text}
        onChangeText={onUpdate}
        onChange={onChangeUpdate}
        onEndEditing={onEndEditing}
        onFocus={() => setFocus(true)}
        onBlur={leave}
        placeholder={placeholder}
        placeholderTextColor={colors.greyDark}
        keyboardType={keyboardType}
        secureTextEntry={secureText}
        multiline={multiline}
        maxLength={maxLength}
        autoFocus={autoFocus}
        autoCapitalize={autoCapitalize}
        editable={editable}
        aria-label={name}
        aria-invalid={isWrong}
        // The phones know no invalid fields: this is read whenever a screen reader comes to the field.
        accessibilityHint={accessibilityHint || (isWrong ? problem : undefined)}
        $outline={outlineColor({ text, isValid, isInvalid, hasFocus })}
        $color={inputColor}
        $indent={icon ? 54 : textAlign ? 0 : 15}
        style={{ textAlign }}
      />
      {icon && <FieldIcon source={icon} />}
    </Wrapper>
  );
};
