import type { PersonId, UserProfile } from './people';

export type CreditCard = {
  id: number;
  last4: string;
  brand: string;
  stripe_obj: {
    id: string;
    /** A text of asterisks if the server doesn't know it, as in a masked number. */
    exp_month: number | string;
    exp_year: number | string;
    /** Names the phone's wallet that the card came from. Null or missing for one typed in by hand. */
    tokenization_method?: string | null;
  };
};

/** Reads a saved card as the server has it: its digits, its brand and the payment service's record can be missing. */
export const toCard = ({ last4, brand, stripe_obj, ...card }: CreditCard): CreditCard => ({
  ...card,
  last4: last4 ?? '****',
  brand: brand ?? '',
  stripe_obj: {
    ...stripe_obj,
    exp_month: stripe_obj?.exp_month ?? '**',
    exp_year: stripe_obj?.exp_year ?? '****',
    tokenization_method: stripe_obj?.tokenization_method ?? null,
  },
});

/** A card as the server takes it: the token stands for its number, and the customer's address belongs to it. */
export const newCard = (token: string, user: UserProfile) => ({
  token,
  name: `${user.firstName} ${user.lastName}`,
  address_line1: user.address,
  address_city: user.city,
  address_state: user.province,
  address_zip: user.postal,
  address_country: user.country,
});

export type ShoppingCart = {
  /** 0 for no cart. */
  id: number;
  items: { policy_id: number }[];
};

/** The request body for a cart that holds these policies. */
export const cartOf = (policyIds: number[]) => ({
  items: policyIds.map((policy_id) => ({ policy_id })),
});

/** The reply to a purchase. `fail` lists what the server refused. */
export type PurchaseReply = { fail?: { error?: string }[] };

export type BillingOption = {
  meta: { friendly_id: string };
  data: {
    is_recurring: boolean;
    content_type: string;
    amount: number;
    down_payment: number;
    instalments: number;
    instalment_fee: number;
  };
};

/** The price of an offer for one person, as it goes into the cart. */
export type CrossSellMeta = {
  travellerId: PersonId | null;
  provider: string;
  planCode: string;
  coverage: number;
  crossSell: { id: number };
};

/** Another product that the server offers beside what is in the cart. */
export type CrossSellItem = {
  /** Null once the customer has dealt with the offer. */
  friendlyId: string | null;
  order: number;
  provider: string;
  product: string;
  meta: { coverage?: number };
  options?: {
    insuredPersons?: {
      travellerId: PersonId | null;
      pricing?: { coverage: number; total: number; meta: Partial<CrossSellMeta> }[];
    }[];
  }[];
};

export const maskedNumber = (last4: string) => `**** **** **** ${last4}`;
