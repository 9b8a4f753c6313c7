/*
 * Puts a ready-made, paid policy into an account. A name picks a row from a table of samples, the
 * row is merged with default values, and two records are kept: a payment and an approved quote.
 * The payment points at the quote by id, and both carry the same card, amount and day. Dates are
 * counted from today, so the samples don't age.
 */
import { dayjs } from '../src/domain/dates';
import type { CreditCard } from '../src/domain/payments';
import { keep, listOf, newId, type Account } from './accounts';
import type { Payment } from './payments';
import { productOf, providers } from './products';
import type { Plan, Quote } from './quotes';

/**
 * Only `provider` and `product` are required. What `plan` holds is laid over the generated plan,
 * and a row without `request` gets an empty one.
 */
type Sample = {
  provider: string;
  product: string;
  plan?: Partial<Plan>;
  request?: Quote['request'];
};

const home = {
  address: '10 Main Street',
  address2: '4B',
  city: 'Austin',
  province: 'TX',
  postal: '78703',
  country: 'US',
  update_primary_address: false,
};

/**
 * `satisfies` checks the rows but keeps their literal keys, from which `SampleName` is derived. An
 * annotation as a Record would widen that type to any string.
 */
const samples = {
  singleTrip: { provider: 'TUGO', product: 'single_trip' },
  multiTrip: { provider: 'TUGO', product: 'multi_trip', request: { multi_trip_days: 15 } },
  topUp: { provider: 'TUGO', product: 'top_up' },
  pandemic: { provider: 'MSH_CANADA', product: 'pandemic' },
  life: { provider: 'IA', product: 'life', plan: { coverage: 50_000 } },
  termLife: {
    provider: 'TEACHERS_LIFE',
    product: 'term_life',
    plan: { term: 10, coverage_limits: [{ limit: 250_000 }, { category: 'CI', limit: 25_000 }] },
  },
  kids: { provider: 'MSH_KIDS_CANADA', product: 'kids' },
  hospitalCash: { provider: 'AIG_CANADA', product: 'hospital_cash', plan: { coverage: 75 } },
  incomeProtection: {
    provider: 'AIG_CANADA',
    product: 'income_protection',
    plan: { coverage: 375 },
  },
  usTrip: { provider: 'IMG', product: 'international' },
  usPandemic: { provider: 'MSH_USA', product: 'pandemic' },
  usAccident: { provider: 'AIG_USA', product: 'add', plan: { coverage: 100_000 } },
  renters: {
    provider: 'MSI',
    product: 'renter',
    plan: { deductible: 500, coverage_limits: [{ limit: 20_000 }, { limit: 100_000 }] },
    request: { insured_property: [{ id: null, address: home }] },
  },
  pet: {
    provider: 'BOOST_PET',
    product: 'accident_illness',
    plan: { plan_code: 'PET_ACCIDENT_ILLNESS_1', coverage: 5000, deductible: 250, coinsurance: 20 },
  },
} satisfies Record<string, Sample>;

export type SampleName = keyof typeof samples;

const price = 24.5;
const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

/**
 * Gives a customer a policy that was paid with their first card, for `npm start` and for tests. Some can't come about by
 * buying: a pet's, a top-up, an expired one (`daysLeft` below 0).
 */
export const addSamplePolicy = (account: Account, name: SampleName, daysLeft = 100) => {
  const { provider, product, plan, request = {} }: Sample = samples[name];
  const [card] = listOf<CreditCard>(account, 'cards');
  const id = newId();
  // Starts 20 days before today or before the expiry, whichever is earlier: 100 days left gives a
  // start 20 days ago, -30 gives one 50 days ago, so an expired policy still begins before it
  // ends.
  const day = inDays(Math.min(daysLeft, 0) - 20);
  // Only a default: `plan` is spread after it below, so the pet's own code wins.
  const plan_code = productOf(provider, product).codes[0] ?? '';
  keep<Payment>(account, 'payments', {
    id: newId(),
    policy_id: id,
    amount: price,
    credits: 0,
    day,
    card,
  });
  // With a monthly provider the expiry is null, and `daysLeft` then only moves the start, if it is
  // below 0.
  return keep<Quote>(account, 'quotes', {
    id,
    reference_number: String(id),
    provider,
    product,
    status: 'APPROVED',
    request,
    premium: price,
    tax_amount: 0,
    discounts: null,
    effective_date: day,
    expiry_date_utc: providers[provider]?.monthly ? null : `${inDays(daysLeft)}T23:59:59Z`,
    insured_persons: [
      { id: newId(), traveller_id: null, plans: [{ id: newId(), plan_code, price, ...plan }] },
    ],
    card,
    pet: name === 'pet' ? 'Biscuit' : undefined,
  });
};
