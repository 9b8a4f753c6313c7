import { Warning } from './styles';
import type { AddressEntry } from './useAddressEntry';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { colors } from '@/presentation/theme';
import type { TranslationKey } from '@/config/texts';
import { needsReview, type AddressField } from '@/domain/addressEntry';
import { useTexts } from '@/state/translation';

type FieldRow = {
  field: AddressField;
  label: TranslationKey;
  placeholder?: TranslationKey;
  isPlaceholderUppercase?: boolean;
  /** Shorter than this, the field stays underlined in pink. */
  shortest?: number;
  longest?: Partial<Record<string, number>>;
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
    longest: { CA: 2, US: 2 },
  },
  {
    field: 'postal',
    label: 'address:p:postal',
    placeholder: 'address:p:postal_placeholder',
    isPlaceholderUppercase: true,
    shortest: 5,
    longest: { CA: 7, US: 5 },
  },
];

type AddressManualFieldsProps = { entry: AddressEntry; country: string };

/** The address in separate fields, to check a found one or to type it in. */
export const AddressManualFields = ({ entry, country }: AddressManualFieldsProps) => {
  const { strings } = useTexts();
  const { draft = {}, change } = entry;
  return (
    <>
      {fields.map(
        ({ field, label, placeholder, isPlaceholderUppercase, shortest = 0, longest }) => {
          const text = draft[field];
          return (
            <LabeledTextInput
              key={field}
              text={text}
              onUpdate={(typed) => change(field, typed)}
              label={strings(label, true)}
              placeholder={placeholder && strings(placeholder, isPlaceholderUppercase)}
              maxLength={longest?.[country]}
              hasNoEditableFocus={text !== undefined && text.length < shortest}
            />
          );
        },
      )}
      {needsReview(draft, country) && (
        <Warning>
          <Icon name="trianglewarning" width={13} height={13} color={colors.torchRed} />
          <AppText role="alert" fontSize={15} lineHeight={20} color={colors.blackXDark}>
            {strings('address:p:error_review_address')}
          </AppText>
        </Warning>
      )}
    </>
  );
};
