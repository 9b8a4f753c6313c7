/*
 * Shows the quotes of an account as policies and takes the customer's wishes about them: a
 * document, renewal, another card, cancellation. `policyOf` is the shared step that puts together
 * a quote, its payments and its people each time it is asked, so nothing of that form is stored.
 * The routes that change something write to the quote itself or add a request to the account, and
 * the next reading picks it up. Ids are looked up within the signed-in account.
 */
import type { FastifyInstance } from 'fastify';
import { dayjs } from '../../src/domain/dates';
import type { CreditCard } from '../../src/domain/payments';
import type { Policy } from '../../src/domain/policies';
import { find, keep, newId, type Account } from '../accounts';
import { bodyWith, text } from '../bodies';
import { publish } from '../documents';
import { isRefused, nextPayment, paymentsOf } from '../payments';
import { groupOfPlan, productOf } from '../products';
import { quotesOf, type Quote } from '../quotes';
import { Refusal } from '../refusal';
import { autoRenews, nameIn, nameOf } from '../summary';

type ById<Body = unknown> = { Params: { policy: string }; Body: Body };

/**
 * Takes the day from the stored time, or else counts one year from the start: 2040-02-01 without
 * an expiry gives 2041-02-01.
 */
const expiryOf = ({ effective_date, expiry_date_utc }: Quote) =>
  expiry_date_utc?.slice(0, 10) ?? dayjs(effective_date).add(1, 'year').format('YYYY-MM-DD');

/**
 * Days as year-month-day text sort like dates, so `isExpired` can compare them with `<`. A policy
 * that ends today isn't expired yet.
 */
const today = () => dayjs().format('YYYY-MM-DD');

/** Cover that is paid by the month goes on until somebody ends it. */
const isExpired = ({ expiry_date_utc }: Quote) =>
  expiry_date_utc !== null && expiry_date_utc.slice(0, 10) < today();

/**
 * Reads from the account and the quote and changes neither. Charges list only this policy's
 * payments that have a card, with the card's expiry written like "03/2040". A plan without its own
 * limits gets one made from `coverage`, or an empty list if that is missing or 0.
 */
const policyOf = (account: Account, quote: Quote): Policy => {
  const { icon } = productOf(quote.provider, quote.product);
  const name = nameOf(quote);
  // A recurring profile is shown only when a next payment exists and the quote has a card.
  const next = nextPayment(account, quote);
  const plans = quote.insured_persons.flatMap((person) => person.plans);
  // The first plan with a term names the whole policy; a term of 20 gives "Term Life 20".
  const term = plans.find((plan) => plan.term)?.term;
  return {
    id: quote.id,
    reference_number: quote.reference_number,
    provider: quote.provider,
    // The app reads how long term life lasts from the third word.
    description: term ? `Term Life ${term}` : name.en,
    app_description: name,
    app_data: { icon, description: name },
    trip_start_date: quote.effective_date,
    trip_end_date: expiryOf(quote),
    departure_date: quote.effective_date,
    expiry_date: expiryOf(quote),
    expiry_date_utc: `${expiryOf(quote)}T23:59:59Z`,
    auto_renew: autoRenews(quote) ?? false,
    multi_trip_days: quote.request.multi_trip_days ?? (icon === 'PANDEMIC' ? 30 : null),
    active_recurring_profile:
      next && quote.card
        ? {
            in_error: isRefused(quote.card),
            method: quote.card,
            total_amount: next.amount,
            payment_total_amount: next.amount,
            next_billing_date: next.day,
          }
        : null,
    charges: paymentsOf(account).flatMap(({ policy_id, amount, card }) =>
      policy_id === quote.id && card
        ? [
            {
              last_digits: card.last4,
              brand: card.brand,
              amount,
              expiry: `${String(card.stripe_obj.exp_month).padStart(2, '0')}/${card.stripe_obj.exp_year}`,
            },
          ]
        : [],
    ),
    insured_persons: quote.insured_persons.map((person) => ({
      id: person.id,
      ...nameIn(account, person),
      plans: person.plans.map(
        ({ id, plan_code, price, coverage, coverage_limits, deductible, coinsurance }) => ({
          id,
          plan_code,
          charged_price: price,
          coverage_limits: coverage_limits ?? (coverage ? [{ limit: coverage }] : []),
          deductable_buyout: deductible,
          price_modifiers: { coinsurance },
          app_data: {
            description: productOf(
              quote.provider,
              groupOfPlan(quote.provider, plan_code) ?? quote.product,
            ).name,
          },
        }),
      ),
    })),
    insured_property: quote.pet ? [{ name: quote.pet }] : quote.request.insured_property,
  };
};

export const policies = (api: FastifyInstance) => {
  // Without a status only approved policies are listed. `expired` arrives as text and is compared
  // with "true" or "false"; left out, it lets both kinds through, and any other text matches
  // nothing.
  api.get<{ Querystring: { policy_status?: string; expired?: string } }>(
    '/policies',
    async ({ account, query: { policy_status = 'APPROVED', expired } }) =>
      quotesOf(account)
        .filter(({ status }) => status === policy_status)
        .filter((quote) => expired === undefined || String(isExpired(quote)) === expired)
        .map((quote) => policyOf(account, quote)),
  );

  api.get<{ Params: { person: string } }>(
    '/policies/person/:person',
    async ({ account, params }) => {
      // This is the id of the insured person within a quote, not the `traveller_id`. An id that
      // isn't a number becomes NaN, equals nothing and ends in the 404.
      const person = quotesOf(account)
        .flatMap(({ insured_persons }) => insured_persons)
        .find(({ id }) => id === Number(params.person));
      if (!person) throw new Refusal(404, 'We can’t find this person in your policies.');
      return { id: person.id, ...nameIn(account, person) };
    },
  );

  api.get<{ Params: { language: string; policy: string } }>(
    '/policies/pdf/:language/:policy',
    async (request) => {
      const { account, params } = request;
      // The lookup comes before publishing, so no document is made for a policy that isn't this
      // customer's.
      const quote = find<Quote>(account, 'quotes', params.policy);
      const name = nameOf(quote);
      // French is used only if it is asked for and the product has a French name; any other
      // language gets the English one. Below the reference number come one line for each insured
      // person and the period of cover.
      return {
        url: publish(
          request,
          (params.language === 'fr' && name.fr) || name.en,
          `# ${quote.reference_number}`,
          ...quote.insured_persons.map((person) =>
            Object.values(nameIn(account, person)).join(' '),
          ),
          `${quote.effective_date} - ${expiryOf(quote)}`,
        ),
      };
    },
  );

  api.put<ById<{ auto_renew: boolean }>>(
    '/policies/auto-renew/:policy',
    bodyWith({ auto_renew: { type: 'boolean' } }),
    async ({ account, params, body: { auto_renew } }) => {
      // The stored quote is changed in place, and an unknown id throws before that.
      Object.assign(find(account, 'quotes', params.policy), { auto_renew });
      return { auto_renew };
    },
  );

  api.post<ById<{ card: number }>>(
    '/recurring-payment-method/:policy',
    bodyWith({ card: { type: 'integer' } }),
    async ({ account, params, body }) => {
      const quote = find<Quote>(account, 'quotes', params.policy);
      // The card must be in the same account. If it isn't, `find` throws before the assignment and
      // the old card stays. `in_error` in the reply is judged by the new card, so changing from a
      // refused card to a good one clears it.
      quote.card = find<CreditCard>(account, 'cards', body.card);
      return policyOf(account, quote);
    },
  );

  /** An agent answers the request; until then the policy stays as it is. */
  api.post<ById<{ effective: string; reason: string }>>(
    '/cancel/:policy',
    bodyWith({ effective: { type: 'string' }, reason: text }),
    async ({ account, params, body: { effective, reason } }) => {
      const { id } = find(account, 'quotes', params.policy);
      // Strict parsing wants exactly this form and a day that exists: "2040-2-2" and "2040-02-31"
      // are both refused.
      if (!dayjs(effective, 'YYYY-MM-DD', true).isValid()) {
        throw new Refusal(400, 'Please choose the day when the policy is to end.');
      }
      // The reply is the request with an id of its own; the policy is named by `policy_id`.
      return keep(account, 'requests', {
        id: newId(),
        kind: 'cancellation',
        policy_id: id,
        effective,
        reason,
      });
    },
  );
};
