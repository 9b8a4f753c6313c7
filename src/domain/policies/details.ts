import type { Policy, PolicyProperty } from '.';
import { codeOf, isAnnualTravel, kindOf } from './kinds';
import { isWithin30DaysBefore } from './list';
import { dayjs } from '@/domain/dates';
import type { CreditCard } from '@/domain/payments';

type Piece = { text: string; title: string; residence: string; isTermLife: boolean };

const has =
  (...words: string[]) =>
  ({ text }: Piece) =>
    words.some((word) => text.toLowerCase().includes(word));

const isTopUp = has('top-up', 'complément');
const isInterruption = has('trip interruption', 'interruption de voyage');
/** Cancellation may stand in a piece of its own. */
const cancels = ({ title }: Piece) => /cancellation|annulation/i.test(title);

/** Every rule that matches a piece of the title adds its text. */
const titleRules = [
  ['report_claim:p:life_usa_title', (piece) => piece.residence === 'US' && has('term life')(piece)],
  [
    'ca:termlife_insurance:introduction:p:title',
    // In French, group life is "assurance vie" too.
    (piece) =>
      piece.residence === 'CA' && piece.isTermLife && has('term life', 'assurance vie')(piece),
  ],
  ['life_coverage:p:title', has('life insurance', 'assurance vie')],
  ['ci_upsell:p:title', has('critical illness', 'assurance maladies graves')],
  ['cancer_insurance:p:title', has('cancer')],
  ['accident_insurance:p:title', ({ text }) => /AD&D|D&MA/.test(text)],
  ['ca:kids_insurance:introduction:p:title', has('kids insurance', 'assurance enfants')],
  [
    'ca:hospitalcash_insurance:introduction:p:title',
    has('hospital cash', 'prestation hospitalière'),
  ],
  [
    'ca:incomeprotection_insurance:introduction:p:title',
    has('income protection', 'protection du revenu'),
  ],
  ['covid_coverage:p:title', has('pandemic', 'pandémie')],
  ['singletrip_top_up:p:title', isTopUp],
  [
    'home:button:single_trip',
    (piece) => !isTopUp(piece) && has('single trip', 'voyage unique')(piece),
  ],
  ['home:button:multi_trip', has('multi trip', 'voyages multiples')],
  ['trip_cancellation:p:title', (piece) => isInterruption(piece) && cancels(piece)],
  ['ca:travel_trip_int:p:title', (piece) => isInterruption(piece) && !cancels(piece)],
  ['pet_insurance:p:title', has('pet insurance')],
  ['renters_insurance:p:title', has('renter insurance')],
] as const satisfies [key: string, matches: (piece: Piece) => boolean][];

/** The text keys of a policy's heading, found from the comma-separated title that the server gives it. */
export const titleKeysOf = (policy: Policy, title: string, residence: string) => {
  const isTermLife = codeOf(policy) === 'TERM_LIFE';
  return title
    .split(',')
    .flatMap((text) =>
      titleRules
        .filter(([, matches]) => matches({ text, title, residence, isTermLife }))
        .map(([key]) => key),
    );
};

/** Whether a trip that is called off or cut short may be paid for. */
export const insuresTripCost = ({ app_description }: Policy) =>
  /interruption/i.test(Object.values(app_description ?? {}).join());

/** Cancellation is covered from the purchase on, so the dates of such a policy are those of the trip, not of the cover. */
export const hasTripDates = (policy: Policy) => !isAnnualTravel(policy) && insuresTripCost(policy);

const join = (separator: string, ...parts: (string | null | undefined)[]) =>
  parts.filter(Boolean).join(separator);

const addressLines = ({ address = {} }: PolicyProperty) => [
  join(', ', address?.address2 && `#${address.address2}`, address?.address),
  join(', ', address?.city, address?.province),
  address?.postal ?? '',
];

/** Who or what is insured, one text each: a person's or a pet's name, or a home's address on three lines. */
export const insuredOf = (policy: Policy) => {
  const properties = policy.insured_property ?? [];
  switch (kindOf(policy)) {
    case 'renter':
      return properties.map((home) => join('\n', ...addressLines(home)));
    case 'pet':
      return properties.map(({ name }) => name ?? '');
    default:
      return (policy.insured_persons ?? []).map((person) =>
        join(' ', person.first_name, person.last_name),
      );
  }
};

export const plansOf = ({ insured_persons }: Policy) =>
  (insured_persons ?? []).flatMap(({ plans }) => plans ?? []);

/** The server puts the years of a term life policy in the third word of its description. */
export const termYearsOf = ({ description }: Policy) => description?.split(' ')[2] ?? '';

export const hasCriticalIllnessRider = (policy: Policy) =>
  plansOf(policy)[0]?.coverage_limits?.some(({ category }) => category === 'CI') ?? false;

/** The card and amount that pay for a policy. Undefined if the customer's credits paid it all. */
export const paymentOf = (policy: Policy) => {
  const profile = policy.active_recurring_profile;
  if (profile) {
    const termLifeAmount =
      kindOf(policy) === 'term-life' ? profile.payment_total_amount : undefined;
    return {
      last4: profile.method?.last4,
      brand: profile.method?.brand,
      amount: Number(termLifeAmount ?? profile.total_amount) || 0,
    };
  }
  const charge = policy.charges?.[0];
  return (
    charge && { last4: charge.last_digits, brand: charge.brand, amount: Number(charge.amount) || 0 }
  );
};

/**
 * True in the 30 days before the month in which the card that pays expires. If it isn't among the saved cards, the last
 * charge tells, unless that was another card's.
 */
export const isCardExpiring = (
  { charges, active_recurring_profile: profile }: Policy,
  now = dayjs(),
  savedCards: readonly CreditCard[] = [],
) => {
  const isWarnedOf = (month = '') =>
    isWithin30DaysBefore(dayjs(month, ['MM/YYYY', 'M/YYYY'], true), now);
  const saved = savedCards.find(({ id }) => id === profile?.method?.id)?.stripe_obj;
  if (Number(saved?.exp_year)) return isWarnedOf(`${saved?.exp_month}/${saved?.exp_year}`);
  const charge = charges?.at(-1);
  if (profile?.method && profile.method.last4 !== charge?.last_digits) return false;
  return isWarnedOf(charge?.expiry);
};
