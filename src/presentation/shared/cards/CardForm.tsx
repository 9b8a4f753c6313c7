import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { colors } from '@/presentation/theme';
import { alert } from '@/platform/alert';
import { payments } from '@/platform/payments';
import type { CardEntryHandle } from '@/platform/payments/types';
import { showFailure } from '@/services/http/httpClient';
import { useTexts } from '@/state/translation';

type CardFormProps = {
  /** Saves the card. Runs under the loading overlay, and may close the form: the token has already arrived. */
  onToken: (token: string) => Promise<unknown>;
};

/**
 * The payment service's card field with its "Add Card" button. Only a token leaves the field. If the service rejects
 * the card, the form says why and keeps what was typed.
 */
export const CardForm = ({ onToken }: CardFormProps) => {
  const { strings } = useTexts();
  const entry = useRef<CardEntryHandle>(null);
  const [isComplete, setComplete] = useState(false);

  const submit = useSubmit(async () => {
    const token = await entry.current?.makeToken();
    if (token?.id !== undefined) await onToken(token.id);
    else if (token?.error) alert.show({ title: token.error });
    else showFailure();
  });

  return (
    <>
      <payments.CardEntry
        ref={entry}
        borderColor={colors.downy}
        labels={{
          number: strings('quote_payment:p:cc_number_text'),
          expiry: strings('quote_payment:p:cc_expiry_mmyy_text'),
          code: strings('quote_payment:p:cc_cvc_text'),
        }}
        onChange={(isValid) => {
          setComplete(isValid);
          if (isValid) Keyboard.dismiss();
        }}
      />
      <Spacer height={20} />
      <AppButton
        text={strings('quote_payment:button:add_card')}
        disabled={!isComplete}
        onClick={() => void submit()}
      />
    </>
  );
};
