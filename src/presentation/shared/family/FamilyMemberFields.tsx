import { ContactFields } from './ContactFields';
import { relationships } from './RelationshipChoice';
import { RelationshipModal } from './RelationshipModal';
import { InputClickable } from '@/presentation/components/inputs/InputClickable';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { BirthdayEntryModal } from '@/presentation/components/overlays/BirthdayEntryModal';
import { usePopup } from '@/presentation/hooks/usePopup';
import { dismissKeyboard } from '@/presentation/theme/device';
import { shortAddress } from '@/domain/addresses';
import { formatDay } from '@/domain/dates';
import type { Traveller } from '@/domain/people';
import { ageErrors, type MyFamilyProps } from '@/domain/travellers/familyMember';
import { useTexts } from '@/state/translation';

const names = [
  { field: 'first_name', label: 'signup_confirmation:p:first_name' },
  { field: 'last_name', label: 'signup_confirmation:p:last_name' },
] as const;

type FamilyMemberFieldsProps = {
  person: Traveller;
  onChange: (fields: Partial<Traveller>) => void;
  /** Never called for a spouse, who lives where the customer does. */
  onEditAddress: () => void;
  limits?: MyFamilyProps;
  /** Adds "(optional)" to the phone's label. */
  marksPhoneOptional?: boolean;
};

/** Every field of a family member on one page, for the wizard's last step and for the profile's editor. */
export const FamilyMemberFields = ({
  person,
  onChange,
  onEditAddress,
  limits,
  marksPhoneOptional,
}: FamilyMemberFieldsProps) => {
  const { strings } = useTexts();
  const popup = usePopup();
  const { birthday, relationship } = person;
  const relationshipText = relationships.find(({ value }) => value === relationship)?.text;

  const editBirthday = () =>
    popup.open(
      <BirthdayEntryModal
        title="birthday"
        birthday={birthday}
        updateBirthday={(date) => onChange({ birthday: date })}
        errorsOf={limits && ((age) => ageErrors(age, limits))}
        onConfirm={(date) => {
          onChange({ birthday: date });
          popup.close();
        }}
        onClose={popup.close}
      />,
    );
  const editRelationship = () =>
    popup.open(
      <RelationshipModal
        memberRelationship={relationship}
        handlerFamilyRelationship={(chosen) => onChange({ relationship: chosen })}
        onConfirm={popup.close}
        onClose={popup.close}
      />,
    );

  return (
    <>
      {names.map(({ field, label }) => (
        <LabeledTextInput
          key={field}
          label={strings(label, true)}
          text={person[field]}
          hasValidation
          validationTest={(text) => text.length > 1}
          onUpdate={(text) => onChange({ [field]: text })}
        />
      ))}
      <ContactFields
        person={person}
        onChange={onChange}
        optional={{ mobile: marksPhoneOptional }}
      />
      <InputClickable
        hiddenIcon
        label={strings('profile:p:address', true)}
        text={shortAddress(person)}
        onPress={
          relationship === 'SPOUSE' ? undefined : () => void dismissKeyboard().then(onEditAddress)
        }
      />
      <InputClickable
        label={strings('profile:p:birthday', true)}
        text={birthday && formatDay(birthday, 'MMMM')}
        onPress={editBirthday}
      />
      <InputClickable
        label={strings('traveller:p:relationship', true)}
        text={relationshipText ? strings(relationshipText) : ''}
        onPress={limits?.relationshipSelected ? undefined : editRelationship}
      />
    </>
  );
};
