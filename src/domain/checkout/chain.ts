import type { QuoteSummary, TermsEntry } from './quoteSummary';
import type { ProviderQuestionnaire } from '@/domain/questionnaires';

/** What each step of a checkout asks about. */
export type StepContents = {
  questionnaire: ProviderQuestionnaire;
  terms_and_conditions: { terms_and_conditions?: TermsEntry[] };
  payment_method: undefined;
};
export type StepName = keyof StepContents;

export type ModalChainEntry = {
  [Name in StepName]: { template: { name: Name; content: StepContents[Name] } };
}[StepName];

/** The steps that a customer goes through before paying, in their order. */
export class FormatModalsJSON {
  constructor(
    private readonly summary: Pick<QuoteSummary, 'terms_and_conditions'>,
    private readonly questionnaires: readonly ProviderQuestionnaire[],
  ) {}

  execute(): ModalChainEntry[] {
    const { terms_and_conditions = [] } = this.summary;
    return [
      ...this.questionnaires.map((content): ModalChainEntry => ({
        template: { name: 'questionnaire', content },
      })),
      { template: { name: 'terms_and_conditions', content: { terms_and_conditions } } },
      { template: { name: 'payment_method', content: undefined } },
    ];
  }
}

/** The customer has chosen how to pay: the next press of the main button buys. */
export const PAYMENT_METHOD_CONFIRMED = 'payment_method_confirmed';

/** How far the customer is: the place of the next step, or that a payment method is chosen. */
export type ChainPosition = number | typeof PAYMENT_METHOD_CONFIRMED;

/** A summary with its steps, as the checkout keeps it. */
export type Checkout = QuoteSummary & {
  stack_navigator_name: string;
  main_button: { position_or_name_selected_modal: ChainPosition };
  modals: ModalChainEntry[];
};

export type NextAction =
  | { does: 'read the cart' }
  | { does: 'buy' }
  | { does: 'open'; position: number; step: ModalChainEntry['template'] }
  | undefined;

/**
 * What the main button does. After a purchase that the cart hasn't been read for since, nothing may be bought: it could
 * be paid already.
 */
export const whatIsNext = (
  checkout: Pick<Checkout, 'main_button' | 'modals'> | undefined,
  hasUnreadPurchase: boolean,
): NextAction => {
  if (hasUnreadPurchase) return { does: 'read the cart' };
  if (!checkout) return undefined;
  const place = checkout.main_button.position_or_name_selected_modal;
  if (place === PAYMENT_METHOD_CONFIRMED) return { does: 'buy' };
  const position = checkout.modals[place] ? place : 0;
  const step = checkout.modals[position]?.template;
  return step && { does: 'open', position, step };
};
