import relativeTime from 'dayjs/plugin/relativeTime';
import type { Policy } from '.';
import { codeOf, isAnnualTravel, kindOf } from './kinds';
import { dayjs, localDay } from '@/domain/dates';

dayjs.extend(relativeTime);

const bareDay = (day?: string | null) => day?.slice(0, 10);

/**
 * Reduces the date-times that the server may send in place of days. As a moment, midnight UTC is still the day before in
 * Canada and the USA.
 */
const withBareDays = (policy: Policy): Policy => ({
  ...policy,
  trip_start_date: bareDay(policy.trip_start_date),
  trip_end_date: bareDay(policy.trip_end_date),
  departure_date: bareDay(policy.departure_date),
  expiry_date: bareDay(policy.expiry_date),
  active_recurring_profile: policy.active_recurring_profile && {
    ...policy.active_recurring_profile,
    next_billing_date: bareDay(policy.active_recurring_profile.next_billing_date),
  },
});

/** The server's policies as the store keeps them: newest first, and with bare days. */
export const toPolicyList = (policies: readonly Policy[]) =>
  policies
    .map(withBareDays)
    .sort((one, other) =>
      String(other.reference_number).localeCompare(String(one.reference_number)),
    );

/** True in the 30 days before `day` begins, both ends excluded. False for an invalid day. */
export const isWithin30DaysBefore = (day: dayjs.Dayjs, now = dayjs()) =>
  now.isAfter(day.subtract(30, 'day')) && now.isBefore(day);

const isDueForRenewal = (policy: Policy, now: dayjs.Dayjs) =>
  !policy.active_recurring_profile &&
  !policy.auto_renew &&
  isWithin30DaysBefore(localDay(policy.trip_end_date ?? ''), now);

export type PolicyStatus = 'active' | 'expiring' | 'payment-error' | 'expired';

/** The cards of the policy list in order: those due for renewal, the other active ones, the expired ones. */
export const listPolicies = (
  active: readonly Policy[],
  expired: readonly Policy[],
  now = dayjs(),
): { policy: Policy; status: PolicyStatus }[] => {
  const due = new Set(active.filter((policy) => isDueForRenewal(policy, now)));
  const statusOf = (policy: Policy): PolicyStatus => {
    if (due.has(policy) && isAnnualTravel(policy)) return 'expiring';
    return policy.active_recurring_profile?.in_error ? 'payment-error' : 'active';
  };
  return [
    ...[...due, ...active.filter((policy) => !due.has(policy))].map((policy) => ({
      policy,
      status: statusOf(policy),
    })),
    ...expired.map((policy) => ({ policy, status: 'expired' as const })),
  ];
};

/** "in 12 days", counted to the end of the policy's last day. */
export const timeToExpiry = ({ trip_end_date }: Policy, now = dayjs()) =>
  localDay(trip_end_date ?? '')
    .endOf('day')
    .from(now);

/** The other policies read "Ongoing" in the list until they have expired. */
export const showsEndDate = (policy: Policy) =>
  ['travel', 'pandemic', 'kids'].includes(kindOf(policy) ?? '') || codeOf(policy) === 'ADD';
