import { withChanged, without } from './entries';
import { namedSlice } from '@/state/slice';
import type { Traveller, TravellerAddress, TravellerInput } from '@/domain/people';

type Travellers = { travellersOnAccount: Traveller[]; inputTraveller: TravellerInput };

const slice = namedSlice<Travellers>('travellers', {
  travellersOnAccount: [],
  inputTraveller: {
    id: 0,
    owner: 0,
    first_name: '',
    last_name: '',
    relationship: 'OTHER',
    email: '',
    mobile: '',
    address: '',
    address2: '',
    apt_number: '',
    postal: '',
    full_address: '',
    city: '',
    province: '',
    country: '',
    birthday: '',
    age: 0,
    health_info: '',
    social_signup_active: false,
    isLoading: false,
    questionsIncomplete: false,
  },
});

export const updateTravellersOnAccount = slice.set(
  'updateTravellersOnAccount',
  'travellersOnAccount',
);
export const updateAccountTravellers = slice.set('updateAccountTravellers', 'travellersOnAccount');
export const addTravellersOnAccount = slice.on(
  'addTravellersOnAccount',
  (travellers, person: Traveller) => {
    travellers.travellersOnAccount = [
      ...without(travellers.travellersOnAccount, person.id),
      person,
    ];
  },
);
export const updateTraveller = slice.on('updateTraveller', (travellers, person: Traveller) => {
  travellers.travellersOnAccount = withChanged(travellers.travellersOnAccount, person);
});
export const deleteTravellersOnAccount = slice.on(
  'deleteTravellersOnAccount',
  (travellers, { id }: Pick<Traveller, 'id'>) => {
    travellers.travellersOnAccount = without(travellers.travellersOnAccount, id);
  },
);
export const resetTravellersOnAccount = slice.reset(
  'resetTravellersOnAccount',
  'travellersOnAccount',
);

const input = slice.at('inputTraveller');

/** Changes these fields of the person being entered, whichever they are. */
export const updateTravellersInput = input.on(
  'updateTravellersInput',
  (person, fields: Partial<Traveller>) => ({ ...person, ...fields }),
);
export const updateInputFirstName = input.set('updateInputFirstName', 'first_name');
export const updateInputLastName = input.set('updateInputLastName', 'last_name');
export const updateRelationship = input.set('updateRelationship', 'relationship');
export const updateInputBirthday = input.set('updateBirthday', 'birthday');
export const updateInputEmail = input.set('updateEmail', 'email');
export const updateMobile = input.set('updateMobile', 'mobile');
export const updateInputSelectedAddress = input.on(
  'updateSelectedAddress',
  (
    person,
    { address, address2, city, province, postal, country, full_address }: TravellerAddress,
  ) => ({ ...person, address, address2, city, province, postal, country, full_address }),
);
export const resetTravellersInput = input.reset('resetTravellersInput');

export default slice.reducer;
