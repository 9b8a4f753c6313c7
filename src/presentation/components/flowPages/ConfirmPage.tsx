import type { ReactNode } from 'react';
import { ReadFirst } from './ReadFirst';
import { PricedFlowLayout } from '@/presentation/components/layouts/classic/PricedFlowLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { useTexts } from '@/state/translation';

type ConfirmPageProps = {
  onConfirm: () => void;
  isConfirmDisabled?: boolean;
  /** Runs for the arrow, system back and the swipe. Default: one screen back. */
  onBack?: () => void;
  children: ReactNode;
};

/** A question whose answer is already filled in, above Confirm. A double tap on the previous page can't confirm it. */
export const ConfirmPage = ({
  onConfirm,
  isConfirmDisabled,
  onBack,
  children,
}: ConfirmPageProps) => {
  const { strings } = useTexts();
  const goBack = useBackAction(onBack);
  const leaveFlow = useLeaveFlow();
  return (
    <ReadFirst style={{ flex: 1 }}>
      <PricedFlowLayout
        navHasLogo={false}
        navBackAction={goBack}
        navCloseAction={leaveFlow}
        fixedButtonText={strings('button:confirm')}
        fixedButtonAction={onConfirm}
        fixedButtonDisabled={isConfirmDisabled}
      >
        {children}
      </PricedFlowLayout>
    </ReadFirst>
  );
};
