import { useEnteredMember } from './useEnteredMember';
import { useWizard, type FamilyStepProps } from './wizard';
import { FormStep, stepOfFive } from '@/presentation/components/layouts/FormStep';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { ContactFields } from '@/presentation/shared/family/ContactFields';
import { hasValidContact } from '@/domain/travellers/familyMember';
import { useTexts } from '@/state/translation';

export const FamilyMemberEmailPhoneNumber = ({
  navigation,
}: FamilyStepProps<'familyMemberEmailPhoneNumber'>) => {
  const { strings } = useTexts();
  const { close } = useWizard();
  const { person, onChange } = useEnteredMember();
  return (
    <FormStep
      title={strings('add_member:email_phone:p:title', false, { firstName: person.first_name })}
      progressIndicator={stepOfFive(5)}
      onPressCloseButton={close}
      isComplete={hasValidContact(person)}
      onContinue={() => navigation.navigate('familyMemberConfirm')}
    >
      <Spacer height={40} />
      <ContactFields person={person} onChange={onChange} optional={{ email: true, mobile: true }} />
    </FormStep>
  );
};
