import { useEffect } from 'react';
import { useWizard, type FamilyStepProps } from './wizard';
import { FormStep, stepOfFive } from '@/presentation/components/layouts/FormStep';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { capitalized } from '@/domain/texts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  resetTravellersInput,
  updateInputFirstName,
  updateInputLastName,
} from '@/state/slices/travellers';
import { useTexts } from '@/state/translation';

const names = [
  { field: 'first_name', label: 'signup_confirmation:p:first_name', update: updateInputFirstName },
  { field: 'last_name', label: 'signup_name:p:label_lastname', update: updateInputLastName },
] as const;

export const FamilyMemberName = ({ navigation }: FamilyStepProps<'familyMemberName'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { close } = useWizard();
  const person = useAppSelector((state) => state.travellers.inputTraveller);

  // This page is there as long as the wizard. An earlier person may have been left half entered, if the app was ended.
  useEffect(() => {
    const forget = () => void dispatch(resetTravellersInput());
    forget();
    return forget;
  }, [dispatch]);

  return (
    <FormStep
      isFirst
      title={strings('travellers:p:add_traveller_name')}
      progressIndicator={stepOfFive(1)}
      onPressCloseButton={close}
      isComplete={names.every(({ field }) => person[field] !== '')}
      onContinue={() => navigation.navigate('familyMemberRelationship')}
    >
      <Spacer height={40} />
      {names.map(({ field, label, update }) => (
        <LabeledTextInput
          key={field}
          label={strings(label, true)}
          text={person[field]}
          autoCapitalize="none"
          onUpdate={(text) => dispatch(update(capitalized(text)))}
        />
      ))}
    </FormStep>
  );
};
