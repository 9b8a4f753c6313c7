import { runInNewContext } from 'node:vm';
import type { Policy } from '.';
import { hasTripDates, insuredOf, isCardExpiring, paymentOf, titleKeysOf } from './details';
import { dialRules } from './dialling';
import { cleanUpScript, helpCentreStartPage } from './helpCentre';
import { cancellationOf, claimTargetOf } from './kinds';
import { listPolicies, showsEndDate, timeToExpiry } from './list';
import { dayjs } from '@/domain/dates';

const policy = (icon: string, fields: Partial<Policy> = {}): Policy => ({
  id: 1,
  reference_number: '1',
  provider: 'TUGO',
  description: '',
  app_data: { icon },
  ...fields,
});

const now = dayjs('2026-06-10T12:00:00');
const profile = {
  in_error: false,
  total_amount: 20,
  payment_total_amount: 31,
  next_billing_date: '2026-07-01',
};

describe('the list', () => {
  test.each<[string, Partial<Policy>, string]>([
    ['MULTI_TRIP', { trip_end_date: '2026-06-20' }, 'expiring'],
    ['PANDEMIC', { trip_end_date: '2026-07-10' }, 'expiring'],
    ['PANDEMIC', { trip_end_date: '2026-07-11' }, 'active'],
    ['MULTI_TRIP', { trip_end_date: '2026-06-10' }, 'active'],
    ['MULTI_TRIP', { trip_end_date: '2026-06-20', auto_renew: true }, 'active'],
    ['MULTI_TRIP', { trip_end_date: '2026-06-20', active_recurring_profile: profile }, 'active'],
    ['MULTI_TRIP', { trip_end_date: null }, 'active'],
    ['LIFE', { active_recurring_profile: { ...profile, in_error: true } }, 'payment-error'],
  ])('%s with %j is %s', (icon, fields, status) => {
    expect(listPolicies([policy(icon, fields)], [], now)[0]?.status).toBe(status);
  });

  test('a single trip that ends soon comes first, but needs no action', () => {
    const active = [
      policy('LIFE', { id: 3 }),
      policy('SINGLE_TRIP', { id: 2, trip_end_date: '2026-06-20' }),
    ];
    expect(
      listPolicies(active, [policy('PET')], now).map((card) => [card.policy.id, card.status]),
    ).toEqual([
      [2, 'active'],
      [3, 'active'],
      [1, 'expired'],
    ]);
  });

  test('what ends on a day shows that day, and the rest goes on', () => {
    const ending = ['SINGLE_TRIP', 'TOP_UP', 'TRAVEL', 'KIDS', 'ADD', 'LIFE', 'RENTER'].filter(
      (icon) => showsEndDate(policy(icon)),
    );
    expect(ending).toEqual(['SINGLE_TRIP', 'TOP_UP', 'TRAVEL', 'KIDS', 'ADD']);
  });

  test('the time left runs to the end of the last day', () => {
    expect(
      timeToExpiry(policy('MULTI_TRIP', { trip_end_date: '2026-06-21' }), now.startOf('day')),
    ).toBe('in 12 days');
  });
});

describe('the details', () => {
  const termLife = 'ca:termlife_insurance:introduction:p:title';
  test.each([
    ['TERM_LIFE', 'Term Life Insurance', 'CA', [termLife, 'life_coverage:p:title']],
    ['TERM_LIFE', 'Term Life', 'US', ['report_claim:p:life_usa_title']],
    [
      'LIFE',
      'Assurance vie, Assurance D&MA',
      'CA',
      ['life_coverage:p:title', 'accident_insurance:p:title'],
    ],
    ['TOP_UP', 'Single Trip Top-up', 'CA', ['singletrip_top_up:p:title']],
    ['TOP_UP', 'Complément de voyage unique', 'CA', ['singletrip_top_up:p:title']],
    ['TRIPCAN_TRIPINT', 'Interruption de voyage', 'CA', ['ca:travel_trip_int:p:title']],
    [
      'MULTI_TRIP',
      'Soins médicaux, voyages multiples, Annulation et interruption de voyage',
      'CA',
      ['home:button:multi_trip', 'trip_cancellation:p:title'],
    ],
    ['TRAVEL', 'Baggage, ad&d', 'CA', []],
  ])('%s titled "%s" in %s', (icon, title, residence, keys) => {
    expect(titleKeysOf(policy(icon), title, residence)).toEqual(keys);
  });

  test.each([
    ['TRIPCAN_TRIPINT', 'Trip Interruption', true],
    ['SINGLE_TRIP', 'Single Trip Medical, Trip Cancellation & Trip Interruption', true],
    ['SINGLE_TRIP', 'Single Trip Medical', false],
    ['MULTI_TRIP', 'Multi Trip Medical, Trip Cancellation & Trip Interruption', false],
  ])('%s titled "%s" has the dates of a trip: %s', (icon, en, expected) => {
    expect(hasTripDates(policy(icon, { app_description: { en } }))).toBe(expected);
  });

  test('a home shows its apartment only if it has one', () => {
    const address = { address: '10 Main St', city: 'Austin', province: 'TX', postal: '78703' };
    const insured_property = [{ address }, { address: { ...address, address2: '4B' } }];
    expect(insuredOf(policy('RENTER', { insured_property }))).toEqual([
      '10 Main St\nAustin, TX\n78703',
      '#4B, 10 Main St\nAustin, TX\n78703',
    ]);
  });

  const charges = [
    { last_digits: '1111', brand: 'Visa', amount: 5, expiry: '01/2040' },
    { last_digits: '2222', brand: 'Discover', amount: 6, expiry: '07/2025' },
  ];
  test.each<[string, Partial<Policy>, object | undefined]>([
    ['LIFE', { charges, active_recurring_profile: profile }, { amount: 20 }],
    ['TERM_LIFE', { active_recurring_profile: profile }, { amount: 31 }],
    [
      'TERM_LIFE',
      { active_recurring_profile: { ...profile, payment_total_amount: null } },
      { amount: 20 },
    ],
    ['TRAVEL', { charges }, { last4: '1111', brand: 'Visa', amount: 5 }],
    ['TRAVEL', { charges: [] }, undefined],
  ])('the payment of %s (%#)', (icon, fields, payment) => {
    expect(paymentOf(policy(icon, fields))).toEqual(payment);
  });

  test.each([
    ['2025-05-31T23:59', false],
    ['2025-06-01T00:01', true],
    ['2025-07-01T00:01', false],
  ])('at %s the warning about the last card, expiring in July, is %s', (moment, warns) => {
    expect(isCardExpiring(policy('LIFE', { charges }), dayjs(moment))).toBe(warns);
  });

  test.each([
    ['the same card', '2222', undefined, true],
    ['another card', '3333', undefined, false],
    ['the renewed card, with the same number', '2222', 2029, false],
    ['another card that expires too', '3333', 2025, true],
  ])('once %s pays, the warning is there or not', (_, last4, exp_year, warns) => {
    const method = { id: 1, last4, brand: 'Visa' };
    const stripe_obj = exp_year && { id: '', exp_month: 7, exp_year };
    const paid = policy('LIFE', { charges, active_recurring_profile: { ...profile, method } });
    const savedCards = stripe_obj ? [{ ...method, stripe_obj }] : [];
    expect(isCardExpiring(paid, dayjs('2025-06-10'), savedCards)).toBe(warns);
  });

  test.each([
    ['CANCER', 'alllife', 'alllife-usa'],
    ['KIDS', 'alllife', 'alllife'],
    ['PET', undefined, 'property'],
    ['NEW_PRODUCT', 'travel', 'travel-lines'],
  ])('a claim on %s goes to %s in Canada and %s in the USA', (icon, ...targets) => {
    expect(['CA', 'US'].map((residence) => claimTargetOf(policy(icon), residence))).toEqual(
      targets,
    );
  });

  test('a visitor’s claim never goes to the travel insurer of Canadians', () => {
    expect(claimTargetOf(policy('TRAVEL', { provider: 'LLOYDS_VTC' }), 'CA')).toBe('agent');
  });

  test('the US accident insurer has its own cancellation, whatever the product', () => {
    expect(cancellationOf(policy('TRAVEL', { provider: 'AIG_USA' })).policyType).toBe(
      'add-usa-insurance',
    );
  });
});

test.each([
  ['firstHyphenRemoved', '+1 (866) 55501- 20'],
  ['lineBreaksRemoved', '+1 (866) 555-0120'],
] as const)('dialling with %s', (rule, dialled) => {
  expect(dialRules[rule]('+1 (866) 555-01- 20')).toBe(dialled);
});

describe('the help centre', () => {
  const hosts = { CA: 'https://ca.example', US: 'https://us.example' };
  test.each([
    ['US', 'fr', 'https://us.example/hc/en-us'],
    ['CA', 'fr', 'https://ca.example/hc/fr-ca'],
    ['CA', 'en', 'https://ca.example/hc/en-us'],
  ])('in %s and %s starts at %s', (residence, language, page) => {
    expect(helpCentreStartPage(hosts, residence, language)).toBe(page);
  });

  const [header, trail, nav, footer] = [
    'header.header',
    'nav.sub-nav > ol',
    'nav.sub-nav',
    'footer.footer',
  ];
  test.each([
    [hosts.CA, [header, trail, nav, footer], [header, trail, "FAQ's", footer]],
    [hosts.CA, [header, nav, footer], [header]],
    ['https://ca.example.org', [header, trail, nav, footer], []],
  ])('on %s the script changes %j', (origin, present, changes) => {
    const changed: string[] = [];
    const querySelector = (selector: string) =>
      present.includes(selector)
        ? {
            style: {},
            remove: () => changed.push(selector),
            appendChild: ({ textContent }: { textContent: string }) => changed.push(textContent),
          }
        : null;
    runInNewContext(cleanUpScript(`${hosts.CA}/hc/en-us`, "FAQ's"), {
      URL,
      location: { origin },
      document: { querySelector, createElement: () => ({ style: {} }) },
    });
    expect(changed).toEqual(changes);
  });
});
