import type { AddressEntry } from './useAddressEntry';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import type { TranslationKey } from '@/config/texts';
import { judgeAddress, type AddressField, type Judgement } from '@/domain/addressEntry';
import { useTexts } from '@/state/translation';

type FieldRow = {
  field: AddressField;
  label: TranslationKey;
  placeholder?: TranslationKey;
  isPlaceholderUppercase?: boolean;
  /** Shorter than this, the field stays underlined in pink. */
  shortest?: number;
};

const fields: FieldRow[] = [
  { field: 'aptNumber', label: 'profile:p:apt_number' },
  {
    field: 'address',
    label: 'profile:p:address',
    placeholder: 'profile:p:address',
    shortest: 5,
  },
  {
    field: 'city',
    label: 'address:p:city',
    placeholder: 'address:p:city_placeholder',
    shortest: 5,
  },
  {
    field: 'province',
    label: 'address:p:province',
    placeholder: 'address:p:province_placeholder',
    isPlaceholderUppercase: true,
    shortest: 2,
  },
  {
    field: 'postal',
    label: 'address:p:postal',
    placeholder: 'address:p:postal_placeholder',
    isPlaceholderUppercase: true,
    shortest: 5,
  },
];

type AddressManualFieldsProps = { entry: AddressEntry; country: string };

/** The address in separate fields, to check a found one or to type it in. */
export const AddressManualFields = ({ entry, country }: AddressManualFieldsProps) => {
  const { strings } = useTexts();
  const { draft = {}, change } = entry;
  const judged: Partial<Record<AddressField, Judgement>> = judgeAddress(draft, country);
  return fields.map(({ field, label, placeholder, isPlaceholderUppercase, shortest = 0 }) => {
    const text = draft[field];
    return (
      <LabeledTextInput
        key={field}
        {...judged[field]}
        errorMessage={strings('address:p:error_review_address')}
        text={text}
        onUpdate={(typed) => change(field, typed)}
        label={strings(label, true)}
        placeholder={placeholder && strings(placeholder, isPlaceholderUppercase)}
        hasNoEditableFocus={text !== undefined && text.length < shortest}
      />
    );
  });
};
