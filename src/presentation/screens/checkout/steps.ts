import type { StepContents, StepName } from '@/domain/checkout/chain';

/** What every step of the checkout gets. It closes itself before it reports. */
export type StepProps<Name extends StepName> = {
  closeModal: () => void;
  /** With true the step is done and the next one opens; without, the customer has chosen how to pay. */
  actionButtonCallback: (isDone?: boolean) => void;
  content: StepContents[Name];
};
