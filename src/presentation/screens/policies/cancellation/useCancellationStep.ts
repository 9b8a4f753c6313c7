import { useRoute, type RouteProp } from '@react-navigation/native';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { CancellationRoute, PolicyRoutes } from '@/presentation/navigation/policyRoutes';
import { usePolicyModal } from '@/presentation/screens/policies/policyModal';

/** The three chains of notice, date, reason and receipt. A screen that is replaced is skipped on the way back. */
const nextSteps: Partial<Record<CancellationRoute, ['push' | 'replace', CancellationRoute]>> = {
  ExceedFundsNotice: ['replace', 'EffectiveDate'],
  EffectiveDate: ['replace', 'CancelReason'],
  CancelReason: ['replace', 'CancelReceived'],

  CancellationNoticeLife: ['push', 'EffectiveDateLife'],
  CancellationNoticePandemic: ['push', 'EffectiveDateLife'],
  EffectiveDateLife: ['replace', 'CancelReasonLife'],
  CancelReasonLife: ['push', 'CancelReceivedLife'],

  CancellationNoticeProperty: ['replace', 'EffectiveDateProperty'],
  EffectiveDateProperty: ['replace', 'CancelReasonProperty'],
  CancelReasonProperty: ['replace', 'CancelReceivedProperty'],
};

/** What every cancellation screen needs: its `policyType` (none for travel), the way on and the way out. */
export const useCancellationStep = () => {
  const { name, params } = useRoute<RouteProp<PolicyRoutes, CancellationRoute>>();
  const navigation = useFlowNavigation<Record<string, typeof params>>();
  const { closeModalAndResetCancelRequestHandler } = usePolicyModal();
  return {
    policyType: params?.policyType,
    close: closeModalAndResetCancelRequestHandler,
    goOn: () => {
      const next = nextSteps[name];
      if (next) navigation[next[0]](next[1], params);
    },
  };
};
