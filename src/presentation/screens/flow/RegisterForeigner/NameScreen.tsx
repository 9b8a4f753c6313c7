import { useState } from 'react';
import { useRegistration } from './visitor';
import { VisitorStep } from './VisitorStep';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useAnyNavigation } from '@/presentation/screens/flow/useFlowNavigator';
import { useTexts } from '@/state/translation';

const fields = [
  { name: 'firstName', label: 'profile:p:first_name' },
  { name: 'lastName', label: 'profile:p:last_name' },
] as const;

export const NameScreen = () => {
  const { strings } = useTexts();
  const navigation = useAnyNavigation();
  const { visitor, keep } = useRegistration();
  const [names, setNames] = useState({
    firstName: visitor.firstName,
    lastName: visitor.lastName,
  });
  return (
    <VisitorStep
      step={1}
      title={strings('text:whats_their_name')}
      isComplete={Boolean(names.firstName && names.lastName)}
      onContinue={() => {
        keep(names);
        navigation.navigate('birthday-screen');
      }}
    >
      <Spacer height={40} />
      {fields.map(({ name, label }) => (
        <LabeledTextInput
          key={name}
          label={strings(label, true)}
          text={names[name]}
          maxLength={55}
          onUpdate={(text) => setNames((known) => ({ ...known, [name]: text }))}
        />
      ))}
    </VisitorStep>
  );
};
