import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { Digits, Group, HiddenInput, Mark, Underline, Wrapper } from './styles';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { FieldReason } from '@/presentation/components/inputs/FieldReason';
import { isWholePhone, readPhone } from '@/domain/phoneNumbers';
import { useTexts } from '@/state/translation';

const groups = [
  { before: '(', from: 0, to: 3, width: 70 },
  { before: ')', from: 3, to: 6, width: 70 },
  // Also takes what is too much, so that the customer sees it.
  { before: '-', from: 6, to: Infinity, width: 80 },
];

type PhoneNumberInputProps = {
  /** Digits only. */
  text: string;
  onUpdate: (phone: string) => void;
};

/** Draws the digits in their groups; an invisible field over them takes the typing. */
export const PhoneNumberInput = ({ text, onUpdate }: PhoneNumberInputProps) => {
  const { strings } = useTexts();
  const field = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const isWrong = text.length >= 10 && !isWholePhone(text);
  const reason = strings('phone:p:ten_digits');

  const openKeyboard = () => {
    // Android's back button takes the keyboard away and leaves the field focused.
    field.current?.blur();
    field.current?.focus();
  };
  return (
    <>
      <Wrapper accessible={false} tabIndex={-1} onPress={openKeyboard}>
        {groups.map(({ before, from, to, width }) => {
          const isNext = text.length >= from && text.length < to;
          return (
            <Group key={before} aria-hidden>
              <Mark>{before}</Mark>
              <Underline $width={width} $isActive={isFocused && isNext}>
                <Digits numberOfLines={1}>{text.slice(from, to)}</Digits>
              </Underline>
            </Group>
          );
        })}
        <HiddenInput
          ref={field}
          value={text}
          onChangeText={(typed) => onUpdate(readPhone(typed))}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          aria-label={strings('signup_confirmation:p:phone')}
          accessibilityHint={isWrong ? reason : undefined}
        />
      </Wrapper>
      <Spacer height={15} />
      {isWrong && <FieldReason>{reason}</FieldReason>}
    </>
  );
};
