import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { PolicyRoutes } from '@/presentation/navigation/policyRoutes';
import {
  PolicyModalContext,
  type PolicyModalHandlers,
} from '@/presentation/screens/policies/policyModal';

const cancellation = () =>
  require('@/presentation/screens/policies/cancellation') as typeof import('@/presentation/screens/policies/cancellation');

const Stack = createFlowStack<PolicyRoutes>(
  {
    PolicyDetails: () =>
      (
        require('@/presentation/screens/policies/PolicyDetails') as typeof import('@/presentation/screens/policies/PolicyDetails')
      ).PolicyDetails,
    ExceedFundsNotice: () => cancellation().NoticeScreen,
    EffectiveDate: () => cancellation().TravelDateScreen,
    CancelReason: () => cancellation().ReasonScreen,
    CancelReceived: () => cancellation().ReceivedScreen,
    CancellationNoticeLife: () => cancellation().NoticeScreen,
    EffectiveDateLife: () => cancellation().DateScreen,
    CancelReasonLife: () => cancellation().ReasonScreen,
    CancelReceivedLife: () => cancellation().ReceivedScreen,
    CancellationNoticePandemic: () => cancellation().NoticeScreen,
    CancellationNoticeProperty: () => cancellation().NoticeScreen,
    EffectiveDateProperty: () => cancellation().DateScreen,
    CancelReasonProperty: () => cancellation().ReasonScreen,
    CancelReceivedProperty: () => cancellation().ReceivedScreen,
    ContactWallet: () =>
      (
        require('@/presentation/screens/policies/ContactWallet') as typeof import('@/presentation/screens/policies/ContactWallet')
      ).ContactWallet,
  },
  { lastPages: ['CancelReceived', 'CancelReceivedLife', 'CancelReceivedProperty'] },
);

/** The selected policy's details, and the cancellation and claim screens that they lead to. */
export const ModalRequestCancelStack = (handlers: PolicyModalHandlers) => (
  <PolicyModalContext value={handlers}>
    <Stack />
  </PolicyModalContext>
);
