import { useImperativeHandle } from 'react';
import { Pressable } from 'react-native';
import type { CardEntryProps, CardToken, Payments, WalletPayment } from './types';

/** Decides what every card entry answers. */
export const makeToken = jest.fn(async (): Promise<CardToken> => ({ id: 'card-token' }));

export const payments = {
  start: jest.fn(async () => {}),
  wallet: {
    isAvailable: jest.fn(async () => false),
    pay: jest.fn(async (): Promise<WalletPayment> => ({ paymentMethodId: 'wallet-payment' })),
    confirm: jest.fn(async () => true),
  },
  CardEntry: ({ ref, onChange }: CardEntryProps) => {
    useImperativeHandle(ref, () => ({ makeToken }));
    return (
      <Pressable role="button" aria-label="Complete the card" onPress={() => onChange(true)} />
    );
  },
} satisfies Payments;
