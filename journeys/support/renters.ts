import { listOf } from '../../server/accounts';
import type { Customer } from './journey';
import { inDays } from './texts';

export const start = inDays(3);
export const landlord = {
  name: 'Oak Rentals',
  email: 'office@oak.example',
  address: '200 Oak Avenue',
  city: 'Dallas',
  state: 'TX',
  postal: '75201',
};

/** What the spouse's name on the policy takes. */
export const withSpouse = {
  'share-residence-screen': { tick: 'My partner' },
  'select-partner': { press: 'yes' },
} as const;
export const withLandlord = { landlord: { press: 'yes' } } as const;

/** The way from home to a renters policy. */
export const rentersSteps = (customer: Customer) => {
  const { account, see, press, type, goOn, pickDay } = customer;
  const confirmDate = () => press(`Confirm ${start.format('MMM DD, YYYY')}`);
  const landlords = () => listOf<{ id: number; policy_id: number }>(account, 'interestedParties');
  return {
    confirmDate,
    chooseDate: async () => {
      await pickDay(start);
      await confirmDate();
    },
    /** Presses Continue on the quote and on the optional coverages, and returns the price. */
    acceptQuote: async (...options: string[]) => {
      await see('renters_insurance_coverage_card:p:title');
      await goOn();
      await see('Pet Damage');
      for (const option of options) await press(option, 'switch');
      return customer.acceptPrice();
    },
    typeLandlord: async () => {
      for (const [field, text] of Object.entries({ ...landlord, state: 'Texas' })) {
        await type(`us:renter_insurance:landlord_details:p:${field}`, text);
      }
    },
    enterAddress: async (state: string) => {
      await press('no');
      await press('address:link:label_manual_input');
      await type('profile:p:apt_number', '4B');
      await type('profile:p:address', '77 Lake Road');
      await type('address:p:city', 'Lakeside');
      await type('address:p:province', state);
      await type('address:p:postal', '99501');
      await press('profile:button:save');
      await see('renters:address:confirm:p:title');
    },
    openDetails: () => customer.tap(customer.find('button', 'quote_summary:coverage_details')),
    landlords,
    /** The next landlord comes with an id in every form of the replies: without one, a change makes a new policy. */
    tellLandlordId: () => customer.fault('/policies/*', 'odd', { reply: () => landlords().at(-1) }),
  };
};
