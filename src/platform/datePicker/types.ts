import type { ReactNode } from 'react';

export type DatePickerProps = {
  date: Date;
  /** The latest day that can be picked. */
  maximumDate?: Date;
  /** The name for screen readers. */
  label: string;
  /** Called on every turn of the wheel, or once when the dialog is confirmed. */
  onPick(date: Date): void;
  /** Called when Android's dialog is closed without a date. */
  onDismiss?(): void;
};

export interface DatePicker {
  /** A wheel on iOS and a date field in a browser. On Android it renders nothing and opens a dialog. */
  readonly Picker: (props: DatePickerProps) => ReactNode;
}
