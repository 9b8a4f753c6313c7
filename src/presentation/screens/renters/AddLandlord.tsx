import { useState } from 'react';
import { isFinished } from '@/domain/addressEntry';
import {
  judgeLandlord,
  landlordFormOf,
  readLandlord,
  type LandlordField,
} from '@/domain/renters/landlord';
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
  { field: 'state', autoCapitalize: 'characters', hasValidation: true },
  { field: 'postal', keyboardType: 'number-pad' },
];

/** The landlord's details, filled in with those saved before. */
export const AddLandlord = () => {
  const { strings } = useTexts();
  const { goTo } = useFlowNavigation<ProductExitRoutes>();
  const leaveFlow = useLeaveFlow();
  const saved = useAppSelector(selectAnswerByCode('landlord'));
  const [form, setForm] = useState(() => landlordFormOf(saved));

  const judged = judgeLandlord(form);
  const save = useSubmit(async () => {
    await saveLandlord(form);
    goTo('quote-summary');
  });

  return (
    <FormStep
      title={strings('us:renter_insurance:landlord_details:p:title')}
      isComplete={isFinished(judged)}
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
          {...judged[field]}
          label={strings(`us:renter_insurance:landlord_details:p:${field}`)}
          text={form[field]}
          onUpdate={(typed) =>
            setForm((known) => ({ ...known, [field]: readLandlord(field, typed) }))
          }
        />
      ))}
    </FormStep>
  );
};
