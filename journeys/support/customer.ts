import type { Agency } from '../../server/agency';
import { keep, newId, openAccount, type Account } from '../../server/accounts';
import type { CreditCard } from '../../src/domain/payments';

export type Locale = 'en-CA' | 'fr-CA';

const token = 'journey';

/** A card that payments with go through. */
const card: Omit<CreditCard, 'id'> = {
  last4: '4242',
  brand: 'Visa',
  stripe_obj: { id: 'card_1', exp_month: 12, exp_year: 2040, tokenization_method: null },
};

type Person = { first_name: string; last_name: string; birthday: string; residence?: string };

/** Marie from Toronto, who signed in earlier and has a card: what her phone remembers and what the agency knows of her. */
export const signedIn = (locale: Locale, family: readonly Person[] = []) => {
  const home = { address: '10 Main Street', city: 'Toronto', province: 'ON', country: 'CA' };
  const prepared = { account: undefined as unknown as Account };
  return {
    prepared,
    locale,
    saved: {
      userAppInfo: { token },
      user: home,
      settings: { countryResidence: 'CA', showModalEnablePush: false },
      internationalization: { languages: { activeLanguage: locale } },
    },
    prepare: ({ accounts }: Agency) => {
      const account = openAccount(accounts, 'marie@velko.example', 'a long password', {
        ...home,
        first_name: 'Marie',
        last_name: 'Lima',
        birthday: '1985-04-12',
        postal: 'M5V 1A1',
      });
      account.tokens.add(token);
      keep(account, 'cards', { id: newId(), ...card });
      for (const person of family) {
        keep(account, 'travellers', { id: newId(), relationship: 'OTHER', ...person });
      }
      prepared.account = account;
    },
  };
};
