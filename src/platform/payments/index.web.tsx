import { useImperativeHandle, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { type CardFields, readCard } from './testCard';
import type { CardEntryProps, CardToken, Payments } from './types';

let apiUrl = '';

/** Goes straight to the server: the card is in no store, log or error on the way. */
const makeToken = async (fields: CardFields): Promise<CardToken> => {
  try {
    const reply = await fetch(`${apiUrl}/test-cards`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(readCard(fields)),
    });
    const { id, velko_errors } = await reply.json();
    return reply.ok && typeof id === 'string' ? { id } : { error: velko_errors?.[0] };
  } catch {
    return {};
  }
};

const fieldKinds = [
  { name: 'number', autoComplete: 'cc-number', maxLength: 23 },
  { name: 'expiry', autoComplete: 'cc-exp', maxLength: 7 },
  { name: 'code', autoComplete: 'cc-csc', maxLength: 4 },
] as const;

const CardEntry = ({ ref, labels, borderColor, onChange }: CardEntryProps) => {
  const [fields, setFields] = useState<CardFields>({ number: '', expiry: '', code: '' });
  useImperativeHandle(ref, () => ({ makeToken: () => makeToken(fields) }));

  const change = (changed: Partial<CardFields>) => {
    const next = { ...fields, ...changed };
    setFields(next);
    onChange(readCard(next) !== undefined);
  };

  return (
    <View style={[styles.entry, { borderColor }]}>
      {fieldKinds.map(({ name, autoComplete, maxLength }) => (
        <TextInput
          key={name}
          accessibilityLabel={labels[name]}
          placeholder={labels[name]}
          placeholderTextColor="#737387"
          autoComplete={autoComplete}
          inputMode="numeric"
          maxLength={maxLength}
          value={fields[name]}
          onChangeText={(text) => change({ [name]: text })}
          style={styles.field}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  entry: {
    backgroundColor: '#FFFFFF',
    borderRadius: 8,
    borderWidth: 1,
  },
  field: { height: 44, paddingHorizontal: 12, fontSize: 16, color: '#000000' },
});

export const payments: Payments = {
  start: async (settings) => {
    apiUrl = settings.apiUrl;
  },
  wallet: {
    isAvailable: async () => false,
    pay: async () => ({}),
    confirm: async () => false,
  },
  CardEntry,
};
