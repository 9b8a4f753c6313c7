import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { PolicyRoutes } from '@/presentation/navigation/policyRoutes';
import {
  PolicyModalContext,
  type PolicyModalHandlers,
} from '@/presentation/screens/policies/policyModal';
import { ContactWallet } from '@/presentation/screens/policies/ContactWallet';
import { PolicyDetails } from '@/presentation/screens/policies/PolicyDetails';
import {
  DateScreen,
  NoticeScreen,
  ReasonScreen,
  ReceivedScreen,
  TravelDateScreen,
} from '@/presentation/screens/policies/cancellation';

const Stack = createFlowStack<PolicyRoutes>(
  {
    PolicyDetails: () => PolicyDetails,
    ExceedFundsNotice: () => NoticeScreen,
    EffectiveDate: () => TravelDateScreen,
    CancelReason: () => ReasonScreen,
    CancelReceived: () => ReceivedScreen,
    CancellationNoticeLife: () => NoticeScreen,
    EffectiveDateLife: () => DateScreen,
    CancelReasonLife: () => ReasonScreen,
    CancelReceivedLife: () => ReceivedScreen,
    CancellationNoticePandemic: () => NoticeScreen,
    CancellationNoticeProperty: () => NoticeScreen,
    EffectiveDateProperty: () => DateScreen,
    CancelReasonProperty: () => ReasonScreen,
    CancelReceivedProperty: () => ReceivedScreen,
    ContactWallet: () => ContactWallet,
  },
  { lastPages: ['CancelReceived', 'CancelReceivedLife', 'CancelReceivedProperty'] },
);

/** The selected policy's details, and the cancellation and claim screens that they lead to. */
export const ModalRequestCancelStack = (handlers: PolicyModalHandlers) => (
  <PolicyModalContext value={handlers}>
    <Stack />
  </PolicyModalContext>
);
