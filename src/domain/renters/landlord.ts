import { judgeAddress, readAddress, type Judgement } from '@/domain/addressEntry';
import { checkEmailFormat } from '@/domain/emails';
import type { InterestedParty } from '@/domain/people';
import { regionCode } from '@/domain/regions';

export type LandlordField = 'name' | 'email' | 'address' | 'city' | 'state' | 'postal';

/** What the customer has typed. */
export type LandlordForm = Pick<InterestedParty, LandlordField>;

/** What a field makes of what is typed: an address is read as in the address form. */
export const readLandlord = (field: LandlordField, typed: string) => {
  if (field === 'state') return readAddress.province(typed, 'US');
  return field === 'postal' ? readAddress.postal(typed, 'US') : typed;
};

/** The fields that hold more than blanks, trimmed. */
const filledFields = (form: LandlordForm): LandlordForm =>
  Object.fromEntries(
    Object.entries(form).flatMap(([field, text]) => (text?.trim() ? [[field, text.trim()]] : [])),
  );

export const landlordFormOf = (saved?: InterestedParty | null): LandlordForm => {
  const { name, email, address, city, state, postal } = saved ?? {};
  return { name, email, address, city, state, postal };
};

/** Judges each field, the address as the address form does. Only the e-mail address is optional. */
export const judgeLandlord = (form: LandlordForm): Record<LandlordField, Judgement> => {
  const { name = '', email, state: typedState, ...home } = filledFields(form);
  const { province: state, ...address } = judgeAddress({ ...home, province: typedState }, 'US');
  return {
    ...address,
    state,
    name: { isUnfinished: name.length < 3 },
    email: { isUnfinished: email !== undefined && !checkEmailFormat(email) },
  };
};

/** The record to send. An empty field keeps its saved value, and the server's own fields go back unchanged. */
export const partyOf = (form: LandlordForm, saved?: InterestedParty | null): InterestedParty => {
  const { state, ...filled } = filledFields(form);
  return {
    ...(saved ?? { relationship: 'PROPERTY_MANAGER', country: 'US' }),
    ...filled,
    ...(state && { state: regionCode(state, 'US') }),
  };
};
