import { useState } from 'react';
import { checkContainNumberOrSymbol } from '@/domain/addresses';
import { isCompleteLandlord, landlordFormOf, type LandlordField } from '@/domain/renters/landlord';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import {
  LabeledTextInput,
  type LabeledTextInputProps,
} from '@/presentation/components/inputs/LabeledTextInput';
import { FormStep } from '@/presentation/components/layouts/FormStep';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { ProductExitRoutes } from '@/presentation/navigation/routes';
import { saveLandlord } from '@/services/renters/rentersQuote';
import { useAppSelector } from '@/state/hooks';
import { selectAnswerByCode } from '@/state/slices/answers';
import { useTexts } from '@/state/translation';

const fields: (LabeledTextInputProps & { field: LandlordField })[] = [
  { field: 'name', autoCapitalize: 'words' },
  { field: 'email', keyboardType: 'email-address', autoCapitalize: 'none' },
  { field: 'address', autoCapitalize: 'words' },
  { field: 'city', autoCapitalize: 'words' },
  {
    field: 'state',
    maxLength: 2,
    autoCapitalize: 'characters',
    hasValidation: true,
    validationTest: (state) => state.length === 2 && !checkContainNumberOrSymbol(state),
  },
  { field: 'postal', maxLength: 5, keyboardType: 'number-pad' },
];

/** The landlord's details, filled in with those saved before. */
export const AddLandlord = () => {
  const { strings } = useTexts();
  const { goTo } = useFlowNavigation<ProductExitRoutes>();
  const leaveFlow = useLeaveFlow();
  const saved = useAppSelector(selectAnswerByCode('landlord'));
  const [form, setForm] = useState(() => landlordFormOf(saved));

  const change = (field: LandlordField, text: string) =>
    setForm((typed) => ({ ...typed, [field]: field === 'state' ? text.toUpperCase() : text }));
  const save = useSubmit(async () => {
    await saveLandlord(form);
    goTo('quote-summary');
  });

  return (
    <FormStep
      title={strings('us:renter_insurance:landlord_details:p:title')}
      isComplete={isCompleteLandlord(form)}
      onContinue={() => void save()}
      onPressCloseButton={leaveFlow}
    >
      <Spacer height={15} />
      <AppText fontSize={16} lineHeight={22}>
        {strings('us:renter_insurance:landlord_details:p:text')}
      </AppText>
      <Spacer height={40} />
      {fields.map(({ field, ...input }) => (
        <LabeledTextInput
          key={field}
          maxLength={60}
          autoCorrect={false}
          {...input}
          label={strings(`us:renter_insurance:landlord_details:p:${field}`)}
          text={form[field]}
          onUpdate={(text) => change(field, text)}
        />
      ))}
    </FormStep>
  );
};
