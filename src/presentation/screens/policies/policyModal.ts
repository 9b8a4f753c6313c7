import { createContext, use } from 'react';
import type { ClaimType } from '@/domain/policies/kinds';

/** The ways out of a policy's modal. */
export type PolicyModalHandlers = {
  closeModalAndResetCancelRequestHandler: () => void;
  closeAndNavigateToClaim: (claimType: ClaimType) => void;
  closeAndNavigateToContact: () => void;
};

export const PolicyModalContext = createContext<PolicyModalHandlers | undefined>(undefined);

export const usePolicyModal = () => {
  const handlers = use(PolicyModalContext);
  if (!handlers) throw new Error('This screen must be rendered inside the modal of a policy.');
  return handlers;
};
