import { CardField, createToken } from '@stripe/stripe-react-native';
import { useImperativeHandle } from 'react';
import type { CardEntryProps, CardToken } from './types';

const makeToken = async (): Promise<CardToken> => {
  const { token, error } = await createToken({ type: 'Card' });
  return token ? { id: token.id } : { error: error.localizedMessage };
};

export const CardEntry = ({ ref, borderColor, onChange }: CardEntryProps) => {
  useImperativeHandle(ref, () => ({ makeToken }));
  return (
    <CardField
      postalCodeEnabled={false}
      onCardChange={({ validNumber, validExpiryDate, validCVC }) =>
        onChange([validNumber, validExpiryDate, validCVC].every((state) => state === 'Valid'))
      }
      style={{ height: 50 }}
      cardStyle={{
        backgroundColor: '#FFFFFF',
        borderColor,
        borderRadius: 8,
        borderWidth: 1,
        fontSize: 16,
        textColor: '#000000',
      }}
    />
  );
};
