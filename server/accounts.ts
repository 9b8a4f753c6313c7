import { randomUUID } from 'node:crypto';
import { dayjs } from '../src/domain/dates';
import { Refusal } from './refusal';

/** The customer's own record, in the form in which it is sent. */
export type User = {
  id: number;
  email: string;
  first_name: string;
  last_name: string;
  address: string;
  address2: string;
  city: string;
  province: string;
  country: string;
  postal: string;
  birthday: string | null;
  mobile: string;
  language: string;
  is_phone_verified: boolean;
  is_subscribed: boolean;
  branch_id: number | null;
  credit_balance: number;
};

/** Everything that belongs to one customer, and to nobody else. */
export type Account = {
  user: User;
  /** The group insurer waives its health questions for this customer, up to a guaranteed amount. */
  isInCampaign?: boolean;
  /** None for who comes by way of Apple, Google or Facebook. */
  password: string | null;
  tokens: Set<string>;
  /** Lists by area: travellers, pets, cards, quotes, carts, payments. */
  records: Record<string, Owned[]>;
};

export type Owned = { id: number } & Record<string, unknown>;
export type Accounts = Map<string, Account>;

let lastId = 1000;
export const newId = () => ++lastId;

export const openAccount = (
  accounts: Accounts,
  email: string,
  password: string | null,
  user: Partial<User> = {},
) => {
  const name = email.trim().toLowerCase();
  if (accounts.has(name))
    throw new Refusal(400, 'A user is already registered with this e-mail address.');
  const account: Account = {
    user: {
      id: newId(),
      email: name,
      first_name: '',
      last_name: '',
      address: '',
      address2: '',
      city: '',
      province: '',
      country: '',
      postal: '',
      birthday: null,
      mobile: '',
      language: 'en',
      is_phone_verified: false,
      is_subscribed: false,
      branch_id: null,
      credit_balance: 0,
      ...user,
    },
    password,
    tokens: new Set(),
    records: {},
  };
  accounts.set(name, account);
  return account;
};

export const signIn = (account: Account) => {
  const token = randomUUID();
  account.tokens.add(token);
  return token;
};

export const accountOf = (accounts: Accounts, authorization = '') => {
  const token = authorization.replace(/^JWT /, '');
  if (!token) throw new Refusal(401, 'Authentication credentials were not provided.');
  const account = [...accounts.values()].find(({ tokens }) => tokens.has(token));
  // The app signs out on exactly this text.
  if (!account) throw new Refusal(500, 'Error decoding signature.');
  return account;
};

/** One customer's list of an area; it starts empty. */
export const listOf = <Item extends Owned>(account: Account, area: string) =>
  (account.records[area] ??= []) as Item[];

/** A record by its id, if it is this customer's. */
export const find = <Item extends Owned>(account: Account, area: string, id: string | number) => {
  const item = listOf<Item>(account, area).find((each) => each.id === Number(id));
  if (!item) throw new Refusal(404, 'We can’t find this in your account.');
  return item;
};

/** Puts a record in the customer's list, in place of an earlier one with the same id. */
export const keep = <Item extends Owned>(account: Account, area: string, item: Item) => {
  const list = listOf<Item>(account, area);
  const place = list.findIndex(({ id }) => id === item.id);
  list.splice(place < 0 ? list.length : place, 1, item);
  return item;
};

export const remove = (account: Account, area: string, id: string | number) => {
  const list = listOf(account, area);
  list.splice(list.indexOf(find(account, area, id)), 1);
};

export type Person = Owned & {
  first_name: string;
  last_name: string;
  birthday: string | null;
  province?: string;
  relationship: string;
};

/** Whom an account can insure: its holder, who has the id 0, and the family members. */
export const people = (account: Account): Person[] => [
  { ...account.user, id: 0, relationship: 'SELF' },
  ...listOf<Person>(account, 'travellers'),
];

/** Apps name the holder by null, 0 or "0". */
export const personIn = (account: Account, travellerId: unknown) => {
  const person = people(account).find(({ id }) => id === Number(travellerId ?? 0));
  if (!person) throw new Refusal(404, 'We can’t find this person in your account.');
  return person;
};

export const ageOf = ({ birthday }: { birthday: string | null }) =>
  birthday ? dayjs().diff(birthday, 'years') : 0;
