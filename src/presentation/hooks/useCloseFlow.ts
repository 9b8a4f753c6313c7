import { createContext, use } from 'react';

/** Provided around a flow's outermost stack, so that every screen has it, also in nested stacks and after a reset. */
export const CloseFlowContext = createContext<(() => void) | undefined>(undefined);

/** Returns the handler that closes the flow's modal and forgets its answers, without asking. `useLeaveFlow` asks first. */
export const useCloseFlow = () => {
  const closeModalHandler = use(CloseFlowContext);
  if (!closeModalHandler) throw new Error('This screen must be rendered inside a flow.');
  return closeModalHandler;
};
