import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ComponentType } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { LabeledTextInput } from '.';
import { PhoneField } from '@/presentation/components/inputs/PhoneField';
import { theme } from '@/presentation/theme';
import { maskSNN } from '@/domain/socialSecurityNumber';
import { capitalized } from '@/domain/texts';
import { store } from '@/state/store';

type InputProps = { label: string; text: string; onUpdate: (text: string) => void };

const NameField = ({ onUpdate, ...rest }: InputProps) => (
  <LabeledTextInput {...rest} onUpdate={(text) => onUpdate(capitalized(text))} />
);
const SocialSecurityField = (props: InputProps) => (
  <LabeledTextInput
    {...props}
    isUnfinished={props.text.length < 11}
    read={(text) => maskSNN({ value: props.text }, text)}
  />
);

/** Puts the cursor into a field that holds `start`, behind the text. */
const open = (Input: ComponentType<InputProps>, start = '') => {
  const Form = () => {
    const [text, setText] = useState(start);
    return <Input label="Field" text={text} onUpdate={setText} />;
  };
  render(
    <Provider store={store}>
      <ThemeProvider theme={theme}>
        <Form />
      </ThemeProvider>
    </Provider>,
  );
  const field = () => screen.getByLabelText('Field');
  const shown = () => String(field().props.value);
  fireEvent(field(), 'focus');
  let cursor = shown().length;
  return {
    shown,
    leave: () => fireEvent(field(), 'blur'),
    moveTo: (place: number) => {
      cursor = place;
    },
    /** Deletes so many characters before the cursor, and types. A text that the app rewrites sends the cursor to its end. */
    edit: (deleted: number, typed = '') => {
      const before = shown().slice(0, cursor - deleted) + typed;
      const text = before + shown().slice(cursor);
      fireEvent.changeText(field(), text);
      cursor = shown() === text ? before.length : shown().length;
    },
  };
};

test('a keyboard that sends the whole word with each letter doubles none, and the name gets its capital', () => {
  const { shown, edit, leave } = open(NameField);
  let word = '';
  for (const letter of 'anne') {
    // It replaces its word only where it finds it unchanged.
    const known = shown().endsWith(word) ? word.length : 0;
    word += letter;
    edit(known, word);
  }
  expect(shown()).toBe('anne');
  leave();
  expect(shown()).toBe('Anne');
});

const phone = '(416) 555-0123';
const socialSecurityNumber = '123-45-6789';

test.each([
  ['phone', PhoneField, phone],
  ['social security', SocialSecurityField, socialSecurityNumber],
])(
  'any digit of a %s number can be corrected, also with the cursor behind the next mark',
  (_, Input, number) => {
    for (const { index } of number.matchAll(/\d/g)) {
      const corrected = `${number.slice(0, index)}8${number.slice(index + 1)}`;
      const marks = /^\D*/.exec(number.slice(index + 1))![0].length;
      for (const behind of new Set([0, marks])) {
        const { shown, moveTo, edit, leave } = open(Input, number);
        moveTo(index + 1 + behind);
        for (let key = 0; key <= behind; key++) edit(1);
        edit(0, '8');
        leave();
        expect(shown()).toBe(corrected);
        screen.unmount();
      }
    }
  },
);

test('a missing digit is inserted where it belongs, and a whole number is put in order, also a pasted one', () => {
  const { shown, moveTo, edit } = open(PhoneField, '416550123');
  moveTo(4);
  edit(0, '5');
  expect(shown()).toBe(phone);
  edit(phone.length, '6045550199');
  expect(shown()).toBe('(604) 555-0199');
});

test('typed and deleted at the end, a number is written as ever', () => {
  const { shown, edit } = open(SocialSecurityField);
  const steps = [...'123456789'].map((digit) => {
    edit(0, digit);
    return shown();
  });
  edit(1);
  expect([...steps.slice(1, 6), steps.at(-1), shown()]).toEqual([
    '12',
    '123-',
    '123-4',
    '123-45-',
    '123-45-6',
    socialSecurityNumber,
    '12345678',
  ]);
});

test('the mark says whether the text that stands there is right, whoever put it there', () => {
  const Confirmation = ({ password }: { password: string }) => (
    <Provider store={store}>
      <ThemeProvider theme={theme}>
        <LabeledTextInput
          label="Field"
          text="abc"
          hasValidation
          validationTest={(text) => text === password}
        />
      </ThemeProvider>
    </Provider>
  );
  const isWrong = () => screen.getByLabelText('Field').props['aria-invalid'];
  render(<Confirmation password="abc" />);
  expect(isWrong()).toBe(false);
  screen.rerender(<Confirmation password="abcd" />);
  expect(isWrong()).toBe(true);
});
