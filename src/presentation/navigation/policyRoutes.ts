import type { PolicyType } from '@/domain/policies/kinds';

export type CancellationRoute =
  | 'ExceedFundsNotice'
  | 'EffectiveDate'
  | 'CancelReason'
  | 'CancelReceived'
  | 'CancellationNoticeLife'
  | 'EffectiveDateLife'
  | 'CancelReasonLife'
  | 'CancelReceivedLife'
  | 'CancellationNoticePandemic'
  | 'CancellationNoticeProperty'
  | 'EffectiveDateProperty'
  | 'CancelReasonProperty'
  | 'CancelReceivedProperty';

/** The modal of one bought policy. Travel cancellations have no `policyType`. */
export type PolicyRoutes = { PolicyDetails: undefined; ContactWallet: undefined } & Record<
  CancellationRoute,
  { policyType?: PolicyType } | undefined
>;
