import { namedSlice } from '@/state/slice';
import { formatFullAddress } from '@/domain/addresses';
import type { ShoppingCart } from '@/domain/payments';
import type { User, UserProfile } from '@/domain/people';

const slice = namedSlice<User & { shoppingCart?: Partial<ShoppingCart> }>('user', {
  id: '',
  email: '',
  firstName: '',
  lastName: '',
  address: '',
  address2: '',
  city: '',
  province: '',
  country: '',
  postal: '',
  fullAddress: '',
  birthday: '',
  mobile: '',
  is_phone_verified: false,
  branch_id: '',
  creditBalance: 0,
  language: 'en',
  age: 0,
  is_subscribed: false,
});

export const updateUserRecord = slice.on(
  'updateUserRecord',
  (user, record: UserProfile & Partial<User>) => {
    const { address, address2, city, province, postal, country } = record;
    return {
      ...user,
      ...record,
      fullAddress: formatFullAddress(address, address2, city, province, postal, country),
    };
  },
);
/** Takes the new balance, not what is added to it. */
export const addCreditBalance = slice.set('addCreditBalance', 'creditBalance');
/** Always makes a new record: a late reply must find it changed, also where the value is the same. */
export const updateSubscribed = slice.on('updateSubscribed', (user, is_subscribed: boolean) => ({
  ...user,
  is_subscribed,
}));
export const resetUser = slice.reset('resetUser');
/** Nothing reads this cart: the customer's is in `payment`. */
export const updateUserShoppingCart = slice.set('updateShoppingCart', 'shoppingCart');
export const resetUserShoppingCart = slice.on('resetShoppingCart', (user) => {
  user.shoppingCart = {};
});

export default slice.reducer;
