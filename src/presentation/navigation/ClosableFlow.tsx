import type { ReactNode } from 'react';
import { backPriority, useSystemBack } from '@/presentation/hooks/systemBack';
import { CloseFlowContext } from '@/presentation/hooks/useCloseFlow';

type ClosableFlowProps = { onClose: () => void; children: ReactNode };

/** Gives a flow's screens their close handler. System back calls it too, once no page is left to go back to. */
export const ClosableFlow = ({ onClose, children }: ClosableFlowProps) => {
  useSystemBack(backPriority.closeFlow, onClose);
  return <CloseFlowContext value={onClose}>{children}</CloseFlowContext>;
};
