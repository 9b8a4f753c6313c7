import type { ReactNode, Ref } from 'react';

export type WalletPurchase = {
  amount: number;
  currency: 'CAD' | 'USD';
  country: string;
  /** Shown on the wallet's sheet. */
  merchantName: string;
  isTest: boolean;
};

/** Neither a payment method nor an error: the customer closed the sheet. */
export type WalletPayment = { paymentMethodId?: string; error?: string };

/** Apple Pay on an iPhone, Google Pay on Android. */
export interface Wallet {
  isAvailable(isTest: boolean): Promise<boolean>;
  pay(purchase: WalletPurchase): Promise<WalletPayment>;
  /**
   * Apple Pay only: completes the payment that the server prepared. True if it has gone through, false if not. Rejects if
   * nobody can tell.
   */
  confirm(clientSecret: string, paymentMethodId: string): Promise<boolean>;
}

/** `error` is a text for the customer, where there is one. */
export type CardToken = { id: string } | { id?: undefined; error?: string };

export type CardEntryHandle = {
  /** The entry must stay mounted until this resolves: the payment service reads the card from the native view. */
  makeToken(): Promise<CardToken>;
};

export type CardEntryProps = {
  ref?: Ref<CardEntryHandle>;
  /** For the browser's three fields; the phone's field names its parts itself. */
  labels: { number: string; expiry: string; code: string };
  borderColor: string;
  /** True while number, expiry date and security code are all valid. */
  onChange(isComplete: boolean): void;
};

export interface Payments {
  /** Must come before anything else. A browser sends its test cards to `apiUrl`. */
  start(settings: { publishableKey: string; merchantId: string; apiUrl: string }): Promise<void>;
  readonly wallet: Wallet;
  /** What is typed stays inside: only the token leaves it. */
  readonly CardEntry: (props: CardEntryProps) => ReactNode;
}
