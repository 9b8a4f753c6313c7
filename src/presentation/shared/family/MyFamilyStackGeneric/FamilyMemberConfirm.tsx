import { ContactFields } from './ContactFields';
import { useWizard, type FamilyStepProps } from './wizard';
import { AppText } from '@/presentation/components/basics/AppText';
import { BirthdayEntryModal } from '@/presentation/components/overlays/BirthdayEntryModal';
import { FormStep } from '@/presentation/components/layouts/FormStep';
import { InputClickable } from '@/presentation/components/inputs/InputClickable';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { relationships } from '@/presentation/shared/family/RelationshipChoice';
import { RelationshipModal } from '@/presentation/shared/family/RelationshipModal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { colors } from '@/presentation/theme';
import { dismissKeyboard } from '@/presentation/theme/device';
import { formatFullAddress } from '@/domain/addresses';
import { calculateAge } from '@/domain/ages';
import { formatDay } from '@/domain/dates';
import { sleep } from '@/domain/sleep';
import { ageErrors, hasValidContact, isAllowedAge } from '@/domain/travellers/familyMember';
import { TravellerService } from '@/services/api/travellerService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  addTravellersOnAccount,
  updateInputBirthday,
  updateInputFirstName,
  updateInputLastName,
  updateRelationship,
} from '@/state/slices/travellers';
import { showSuccess } from '@/state/toast';
import { useTexts } from '@/state/translation';

const names = [
  { field: 'first_name', label: 'signup_confirmation:p:first_name', update: updateInputFirstName },
  { field: 'last_name', label: 'signup_confirmation:p:last_name', update: updateInputLastName },
] as const;

const longestAddress = 30;
const pauseBeforeHost = 1000;
const pauseBeforeToast = 300;

/** Everything that was entered, to be corrected and saved. */
export const FamilyMemberConfirm = ({ navigation }: FamilyStepProps<'familyMemberConfirm'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { limits, close, callbackHandler } = useWizard();
  const person = useAppSelector((state) => state.travellers.inputTraveller);
  const { relationship, birthday } = person;
  const popup = usePopup();
  const editAddress = async () => {
    await dismissKeyboard();
    await sleep(100);
    navigation.navigate('edit-address-screen');
  };

  const save = useSubmit(async () => {
    dispatch(addTravellersOnAccount(await TravellerService.register(person)));
    if (callbackHandler) {
      await sleep(pauseBeforeHost);
      await callbackHandler(close);
      return;
    }
    close();
    void sleep(pauseBeforeToast).then(() => showSuccess(strings('travellers:p:traveller_add')));
  });

  const { address, address2, city, province, postal, country } = person;
  const fullAddress = formatFullAddress(address, address2, city, province, postal, country);
  const relationshipText = relationships.find(({ value }) => value === relationship)?.text;
  const isComplete =
    [person.first_name.trim(), person.last_name.trim(), address, birthday].every(Boolean) &&
    isAllowedAge(calculateAge(birthday), limits) &&
    hasValidContact(person);

  const popups = {
    birthday: (
      <BirthdayEntryModal
        title="birthday"
        birthday={birthday}
        updateBirthday={(date) => dispatch(updateInputBirthday(date))}
        errorsOf={(age) => ageErrors(age, limits)}
        onConfirm={popup.close}
        onClose={popup.close}
      />
    ),
    relationship: (
      <RelationshipModal
        memberRelationship={relationship}
        handlerFamilyRelationship={(chosen) => dispatch(updateRelationship(chosen))}
        onConfirm={popup.close}
        onClose={popup.close}
      />
    ),
  };

  return (
    <FormStep
      title={strings('signup_confirmation:p:title')}
      onPressCloseButton={close}
      isComplete={isComplete}
      buttonText={strings('profile:button:save')}
      onContinue={save}
    >
      <Spacer height={30} />
      {names.map(({ field, label, update }) => (
        <LabeledTextInput
          key={field}
          label={strings(label, true)}
          text={person[field]}
          hasValidation
          validationTest={(text) => text.length > 1}
          onUpdate={(text) => dispatch(update(text))}
        />
      ))}
      <ContactFields emailLabel="signup_confirmation:p:email" />
      <InputClickable
        hiddenIcon
        label={strings('signup_confirmation:p:address', true)}
        text={`${fullAddress.slice(0, longestAddress)}...`}
        onPress={relationship === 'SPOUSE' ? undefined : () => void editAddress()}
      />
      <InputClickable
        label={strings('profile:p:birthday', true)}
        text={birthday && formatDay(birthday, 'MMMM')}
        onPress={() => popup.open(popups.birthday)}
      />
      <InputClickable
        label={strings('traveller:p:relationship', true)}
        text={relationshipText ? strings(relationshipText) : ''}
        onPress={limits.relationshipSelected ? undefined : () => popup.open(popups.relationship)}
      />
      <AppText fontSize={11} lineHeight={15} color={colors.greyDark}>
        {strings('travel:p:edit_traveller_agreement_1')}
      </AppText>
    </FormStep>
  );
};
