import type { Locator, Page, Request } from 'playwright-core';
import type { Account } from '../../server/accounts';
import { paymentsOf } from '../../server/payments';
import { cents } from '../../src/domain/money';
import type { Actions } from './actions';
import { amountIn, type Name } from './texts';

type Choices = {
  /** Given wherever a questionnaire offers them. Otherwise: the first answer, if any, or the last of a checklist ("none"). */
  answers?: readonly Name[];
  /** The last four digits of a saved card; by default the first is taken. */
  card?: string;
};

/** Has every cart ask for a signature of this family member, or else of the customer. */
export const askForSignature = (page: Page, traveller_id?: number) =>
  page.route('**/quote-summary/**', async (route) => {
    const summary = await (await route.fetch()).json();
    const signature = {
      provider_friendly_id: 'OCCIDENTAL_LIFE',
      questionnaire_friendly_id: 'signature_1',
      policy_id: summary.policies[0].policy_id,
      traveller_id,
    };
    await route.fulfill({ json: { ...summary, questionnaires: [signature] } });
  });

/** The way from the quote summary to the paid policy, for every product. */
export const checkoutOn = (page: Page, actions: Actions, account: Account) => {
  const { find, button, pattern, press, say, see, tap } = actions;

  const seeSummary = () => see('quote_summary:p:title');
  const readDue = async () => amountIn(await find('button', 'quote_summary:due_now').innerText());

  const answer = async (question: Locator, answers: readonly Name[]) => {
    const confirm = button('button:confirm');
    const needsConfirming = (await confirm.count()) > 0;
    const checkboxes = question.getByRole('checkbox');
    const options = needsConfirming
      ? checkboxes.or(question.getByRole('radio'))
      : question.getByRole('button').filter({ hasText: /\S/ });
    const wanted = [];
    for (const name of answers) {
      wanted.push(...(await options.filter({ hasText: pattern(name) }).all()));
    }
    const usual = (await checkboxes.count()) ? options.last() : options.first();
    // A notice has nothing to choose.
    for (const option of wanted.length ? wanted : await usual.all()) await tap(option);
    if (needsConfirming) await tap(confirm);
  };

  /** Presses Buy Now and goes through the cart's questionnaires, the terms and the choice of a card. Buys nothing. */
  const chooseCard = async ({ answers = [], card }: Choices = {}) => {
    await press('button:buy_now');
    // Steps are dialogs inside the flow's modal.
    const step = page.getByRole('dialog').getByRole('dialog').and(find('dialog'));
    const terms = button('life:purchase_term:modal:button:accept_continue');
    for (;;) {
      const shown = await step.elementHandle();
      if (await find('dialog', 'quote_payment:p:title').count()) break;
      await ((await terms.count()) ? tap(terms) : answer(step, answers));
      await shown?.waitForElementState('hidden');
    }
    await tap(step.getByRole('button', { name: card ?? /\d{4}/ }).first());
  };

  return {
    seeSummary,
    /** The amount that the summary shows as due now. */
    readDue,
    chooseCard,
    /**
     * From the summary to the paid policy. Expects one purchase request and one charge for each policy, adding up to
     * what the summary showed; with `price` (from `acceptPrice`), also that the summary showed that. Returns the amount.
     */
    pay: async ({ price, ...choices }: Choices & { price?: number } = {}) => {
      const earlier = paymentsOf(account).length;
      const purchases: Request[] = [];
      page.on('request', (request) => {
        if (request.url().includes('/api/purchase')) purchases.push(request);
      });

      await seeSummary();
      await chooseCard(choices);
      const due = await readDue();
      if (price !== undefined) expect(due).toBe(price);
      expect(purchases).toHaveLength(0);
      await press('button:buy_now');
      // A cart that was opened by its link ends on "My Policies".
      await see(new RegExp(`^(${say('payment:success')}|${say('policy:link:my_policies')})$`));

      const payments = paymentsOf(account);
      expect(purchases).toHaveLength(1);
      expect(new Set(payments.map(({ policy_id }) => policy_id)).size).toBe(payments.length);
      expect(cents(payments.slice(earlier).reduce((sum, { amount }) => sum + amount, 0))).toBe(due);
      return due;
    },
  };
};
