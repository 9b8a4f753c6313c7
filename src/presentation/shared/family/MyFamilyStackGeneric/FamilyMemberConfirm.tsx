import { useEnteredMember } from './useEnteredMember';
import { useWizard, type FamilyStepProps } from './wizard';
import { AppText } from '@/presentation/components/basics/AppText';
import { FormStep } from '@/presentation/components/layouts/FormStep';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { FamilyMemberFields } from '@/presentation/shared/family/FamilyMemberFields';
import { colors } from '@/presentation/theme';
import { calculateAge } from '@/domain/ages';
import { sleep } from '@/domain/sleep';
import { hasValidContact, isAllowedAge } from '@/domain/travellers/familyMember';
import { TravellerService } from '@/services/api/travellerService';
import { useAppDispatch } from '@/state/hooks';
import { addTravellersOnAccount } from '@/state/slices/travellers';
import { showSuccessSoon } from '@/state/toast';
import { useTexts } from '@/state/translation';

const pauseBeforeHost = 1000;

/** Everything that was entered, to be corrected and saved. */
export const FamilyMemberConfirm = ({ navigation }: FamilyStepProps<'familyMemberConfirm'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { limits, close, callbackHandler } = useWizard();
  const { person, onChange } = useEnteredMember();

  const save = useSubmit(async () => {
    dispatch(addTravellersOnAccount(await TravellerService.register(person)));
    if (callbackHandler) {
      await sleep(pauseBeforeHost);
      await callbackHandler(close);
      return;
    }
    close();
    showSuccessSoon(strings('travellers:p:traveller_add'));
  });

  const { address, birthday } = person;
  const isComplete =
    [person.first_name, person.last_name, address, birthday].every(Boolean) &&
    isAllowedAge(calculateAge(birthday), limits) &&
    hasValidContact(person);

  return (
    <FormStep
      title={strings('signup_confirmation:p:title')}
      onPressCloseButton={close}
      isComplete={isComplete}
      buttonText={strings('profile:button:save')}
      onContinue={save}
    >
      <Spacer height={30} />
      <FamilyMemberFields
        marksPhoneOptional
        person={person}
        onChange={onChange}
        limits={limits}
        onEditAddress={() => navigation.navigate('edit-address-screen', undefined, { pop: true })}
      />
      <AppText fontSize={11} lineHeight={15} color={colors.greyDark}>
        {strings('travel:p:edit_traveller_agreement_1')}
      </AppText>
    </FormStep>
  );
};
