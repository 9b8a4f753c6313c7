import { find, signIn, type Account } from '../../server/accounts';
import type { Agency } from '../../server/agency';
import { addCustomer, homeOf, type CustomerProfile } from '../../server/customers';
import type { Quote } from '../../server/quotes';
import { inDays, type Locale } from './texts';

/** A policy of the customer's: the path of its product below `/policies/`, and the body of its quote request. */
export type Cover = {
  product: string;
  request: object;
  /** Overrides fields of the server's record afterwards, such as dates in the past. */
  record?: Partial<Quote>;
};

const trip = {
  effective_date: inDays(5).format('YYYY-MM-DD'),
  expiry_date: inDays(24).format('YYYY-MM-DD'),
};

/** One plan for the account holder. */
export const coverOf = (product: string, plan: object, request: object = {}): Cover => ({
  product,
  request: { insured_persons: [{ traveller_id: 0, plans: [plan] }], ...request },
});

/** Ready-made policies for a Canadian. */
export const covers = {
  visitor: coverOf('travel/lloyds-vtc', { plan_code: 'VTC_1', coverage: 50_000 }, trip),
  superVisa: coverOf(
    'travel/lloyds-super-visa',
    { plan_code: 'SUPER_VISA_1', coverage: 100_000 },
    trip,
  ),
};

export type CustomerSetting = CustomerProfile & {
  /** With false the account exists, but the phone starts at the welcome screen. */
  signedIn?: boolean;
  /** Bought earlier, with the first card. */
  policies?: readonly Cover[];
  /** Quoted and not yet paid. */
  cart?: readonly Cover[];
};

/** Sends a request to the agency as the customer, and throws if it is refused. */
export const requestAs =
  (agency: Agency, account: Account) =>
  async <Reply = { id: number }>(method: 'POST' | 'PUT', path: string, payload: object) => {
    const headers = { authorization: `JWT ${signIn(account)}` };
    const reply = await agency.inject({ method, url: `/api${path}`, headers, payload });
    if (reply.statusCode >= 300) throw new Error(`${method} ${path} was refused: ${reply.body}`);
    return (reply.body ? reply.json() : undefined) as Reply;
  };

const token = 'journey';

/** The language decides the country, unless the setting names one. */
const inCountryOf = (locale: Locale, customer: CustomerSetting): CustomerSetting => ({
  country: locale === 'en-US' ? 'US' : 'CA',
  ...customer,
});

/** Gives the agency the customer's account, policies and cart. */
export const prepareCustomer = async (agency: Agency, locale: Locale, setting: CustomerSetting) => {
  const { policies = [], cart, ...profile } = inCountryOf(locale, setting);
  const user = { language: locale.slice(0, 2), ...profile.user };
  const account = addCustomer(agency.accounts, { ...profile, user });
  account.tokens.add(token);
  const send = requestAs(agency, account);

  const fillCart = async (contents: readonly Cover[]) => {
    const items = [];
    for (const { product, request, record } of contents) {
      const { id } = await send('POST', `/policies/${product}/quote`, request);
      Object.assign(find(account, 'quotes', id), record);
      items.push({ policy_id: id });
    }
    return (await send('POST', '/user/shopping-cart', { items })).id;
  };

  if (policies.length) {
    const path = `/purchase/shopping-cart/${await fillCart(policies)}`;
    const card = account.records.cards?.[0]?.id ?? 0;
    const { fail } = await send<{ fail: unknown[] }>('POST', path, { card });
    if (fail.length) throw new Error('A customer with policies needs a card that works.');
  }
  return { account, cartId: cart && (await fillCart(cart)) };
};

/** The saved state of a phone on which the customer has used the app before. */
export const savedStateOf = (locale: Locale, setting: CustomerSetting) => {
  const { signedIn = true, ...profile } = inCountryOf(locale, setting);
  const home = homeOf(profile);
  return {
    settings: { countryResidence: home.country, showModalEnablePush: false },
    internationalization: { languages: { activeLanguage: locale } },
    ...(signedIn && { userAppInfo: { token }, user: home }),
  };
};
