/*
 * Checks which action the main button takes at each checkout position. One chain, built from two
 * questionnaires, is shared by the rows; each row sets a position and whether a purchase is still
 * unread, then compares the outcome as one short text.
 */
import {
  FormatModalsJSON,
  PAYMENT_METHOD_CONFIRMED,
  whatIsNext,
  type ChainPosition,
} from './chain';
import type { ProviderQuestionnaire } from '@/domain/questionnaires';

const questionnaire = (code: string): ProviderQuestionnaire => ({
  code,
  friendly_id: code,
  version: 1,
  questions: [],
});
const modals = new FormatModalsJSON({ terms_and_conditions: undefined }, [
  questionnaire('Q1'),
  questionnaire('Q2'),
]).execute();
const at = (position_or_name_selected_modal: ChainPosition) => ({
  modals,
  main_button: { position_or_name_selected_modal },
});

// The chain holds four steps, at places 0 to 3. Place 4 finds no entry, so it falls back to 0 and
// opens Q1 again.
test.each([
  ['the first question', at(0), false, 'Q1'],
  ['the question for the next person', at(1), false, 'Q2'],
  ['the terms', at(2), false, 'terms_and_conditions'],
  ['the payment method', at(3), false, 'payment_method'],
  ['the beginning, where a step is gone', at(4), false, 'Q1'],
  ['the purchase, once a payment method is chosen', at(PAYMENT_METHOD_CONFIRMED), false, 'buy'],
  ['the cart, when it may be paid already', at(PAYMENT_METHOD_CONFIRMED), true, 'read the cart'],
  ['the cart, when nothing of it is known yet', undefined, true, 'read the cart'],
  ['nothing before the cart is read', undefined, false, undefined],
])('next comes %s', (_, checkout, hasUnreadPurchase, expected) => {
  const next = whatIsNext(checkout, hasUnreadPurchase);
  const step = next?.does === 'open' ? next.step : undefined;
  // Both questionnaire steps have the same name, so only their code tells Q1 from Q2.
  expect((step?.name === 'questionnaire' ? step.content.code : step?.name) ?? next?.does).toBe(
    expected,
  );
});
