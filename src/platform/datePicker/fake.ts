import type { DatePicker, DatePickerProps } from './types';

/** Renders nothing; a test picks a date through the props of its last call. */
export const datePicker = {
  Picker: jest.fn((_: DatePickerProps) => null),
} satisfies DatePicker;
