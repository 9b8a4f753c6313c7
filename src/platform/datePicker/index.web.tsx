import type { DatePicker, DatePickerProps } from './types';
import { dayjs, localDay } from '@/domain/dates';

const fieldValue = (date: Date) => dayjs(date).format('YYYY-MM-DD');

const Picker = ({ date, maximumDate, label, onPick }: DatePickerProps) => (
  <input
    type="date"
    aria-label={label}
    value={fieldValue(date)}
    max={maximumDate && fieldValue(maximumDate)}
    onChange={({ target }) => {
      // `max` doesn't stop a later day from being typed.
      if (target.value && target.validity.valid) onPick(localDay(target.value).toDate());
    }}
    style={{ fontSize: 18, padding: 12 }}
  />
);

export const datePicker: DatePicker = { Picker };
