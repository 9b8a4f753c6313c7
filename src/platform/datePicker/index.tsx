import type { DatePicker } from './types';

export const datePicker: DatePicker = {
  get Picker() {
    return (require('./Picker') as typeof import('./Picker')).Picker;
  },
};
