import { isCompleteAddress } from '@/domain/addressEntry';
import { checkEmailFormat } from '@/domain/emails';
import type { InterestedParty } from '@/domain/people';

export type LandlordField = 'name' | 'email' | 'address' | 'city' | 'state' | 'postal';

/** What the customer has typed. */
export type LandlordForm = Pick<InterestedParty, LandlordField>;

/** The fields that hold more than blanks, trimmed. */
const filledFields = (form: LandlordForm): LandlordForm =>
  Object.fromEntries(
    Object.entries(form).flatMap(([field, text]) => (text?.trim() ? [[field, text.trim()]] : [])),
  );

export const landlordFormOf = (saved?: InterestedParty | null): LandlordForm => {
  const { name, email, address, city, state, postal } = saved ?? {};
  return { name, email, address, city, state, postal };
};

/** Only the e-mail address is optional. */
export const isCompleteLandlord = (form: LandlordForm) => {
  const { name = '', email, state, ...address } = filledFields(form);
  return (
    name.length > 2 &&
    (!email || checkEmailFormat(email)) &&
    isCompleteAddress({ ...address, province: state }, 'US')
  );
};

/** The record to send. An empty field keeps its saved value, and the server's own fields go back unchanged. */
export const partyOf = (form: LandlordForm, saved?: InterestedParty | null): InterestedParty => ({
  ...(saved ?? { relationship: 'PROPERTY_MANAGER', country: 'US' }),
  ...filledFields(form),
});
