import DateTimePicker from '@react-native-community/datetimepicker';
import type { DatePickerProps } from './types';

/** Shows days in the phone's own time zone. */
export const Picker = ({ date, maximumDate, label, onPick, onDismiss }: DatePickerProps) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    themeVariant="light"
    accessibilityLabel={label}
    value={date}
    maximumDate={maximumDate}
    onValueChange={(_, picked) => onPick(picked)}
    onDismiss={onDismiss}
  />
);
