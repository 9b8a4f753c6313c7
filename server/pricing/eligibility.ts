/*
 * Works out who in an account may buy a product. Everyone is tested for region and age, and the
 * account's approved quotes tell who has such a policy already. That is reported beside the
 * eligibility and doesn't change it. For property insurance the home gets an entry of its own.
 */
import type { EligibilityResponse } from '../../src/domain/eligibility';
import { dayjs } from '../../src/domain/dates';
import type { Relationship } from '../../src/domain/people';
import { ageOf, people, type Account, type Person } from '../accounts';
import { isServed, provinces, states } from '../places';
import { groupOfPlan, productOf, providers } from '../products';
import { quotesOf } from '../quotes';

/** Somebody can be on several trips, but has one policy of every other kind. */
const trips = ['SINGLE_TRIP', 'TRIPCAN_TRIPINT', 'TRAVEL'];

/**
 * An approved quote counts as a policy until it expires, and without an expiry date it goes on
 * counting.
 */
const policiesWith = (account: Account, provider: string) =>
  quotesOf(account).filter(
    (quote) =>
      quote.status === 'APPROVED' &&
      quote.provider === provider &&
      (!quote.expiry_date_utc || dayjs().isBefore(quote.expiry_date_utc)),
  );

/**
 * Plans are compared by group, not by code: someone with TERM_LIFE_CA_10 is covered for
 * TERM_LIFE_CA_20 too.
 */
const isCovered = (account: Account, { id }: Person, provider: string, group: string) =>
  !trips.includes(productOf(provider, group).icon) &&
  policiesWith(account, provider).some(({ insured_persons }) =>
    insured_persons.some(
      ({ traveller_id, plans }) =>
        Number(traveller_id ?? 0) === id &&
        plans.some(({ plan_code }) => groupOfPlan(provider, plan_code) === group),
    ),
  );

/** Whether it is the home on file that is insured: the customer may have insured another. */
const isHomeCovered = (account: Account, provider: string) =>
  policiesWith(account, provider).some(({ request }) =>
    request.insured_property?.some(({ address }) =>
      (['address', 'address2', 'city', 'province'] as const).every(
        (line) => (address?.[line] ?? '') === account.user[line],
      ),
    ),
  );

/**
 * Being unserved comes first: AK is a key of states, yet nothing is sold there. A provider that
 * isn't listed is held to the provinces.
 */
const isSoldIn = (provider: string, place: string) =>
  isServed(place) &&
  (providers[provider]?.country === 'US' ? place in states : provinces.includes(place));

/**
 * These products skip the test of the region, and they turn round who is hidden: people with a
 * residence are shown, the others not.
 */
const toVisitors = (provider: string) => provider.startsWith('LLOYDS_');

/** Who of the account can buy a product, and why somebody can't. */
export const eligibility = (account: Account, provider: string, group: string) => {
  // Both ends are included, so with ages of 18 to 68 someone of 68 can still buy.
  const [from, to] = productOf(provider, group).ages;
  const persons = people(account).map((person) => {
    const age = ageOf(person);
    const province = person.province || account.user.province;
    const isReached = toVisitors(provider) || isSoldIn(provider, province);
    return {
      id: person.id,
      display_name: `${person.first_name} ${person.last_name}`,
      age,
      province,
      relationship: person.relationship as Relationship,
      is_eligible: isReached && age >= from && age <= to,
      // Only visitors have a home in another country.
      is_hidden: toVisitors(provider) !== Boolean(person.residence),
      is_already_covered: isCovered(account, person, provider, group),
      questionnaires: [],
      messages: isReached ? [] : [{ localization: 'i18n:not_eligible_region' }],
    };
  });
  // The home goes by the first person's eligibility, whoever else is in the account.
  const [holder] = persons;
  return {
    persons,
    flags: [{ friendly_id: 'multi_select', value: group === 'visitors_to_canada' }],
    properties:
      holder && providers[provider]?.line === 'PROPERTY_INSURANCE'
        ? [
            {
              is_eligible: holder.is_eligible,
              is_already_covered: isHomeCovered(account, provider),
            },
          ]
        : [],
  } satisfies EligibilityResponse;
};
