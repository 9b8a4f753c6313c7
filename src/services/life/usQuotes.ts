import { processedMibRxResultsWithFail } from './medicalRecords';
import { processQuestionnaires } from '@/domain/answers';
import { riderCode, riderOffer } from '@/domain/life/rider';
import { insuredAmount, type PricedPlan } from '@/domain/pricing';
import { answerBlock } from '@/domain/quoteBodies/persons';
import { isRefusal } from '@/services/http/refusal';
import { quoteIntoCart } from '@/services/quotes/quoteIntoCart';
import { saveQuote } from '@/services/quotes/saveQuote';
import { RestApi } from '@/services/restApi';
import {
  keepLifeLines,
  keepLifePolicy,
  selectInsuredPerson,
  selectLifeQuoteId,
} from '@/state/rules/lifePurchase';
import { generateUSALifePolicies } from '@/state/rules/planLines';
import { selectUSAnswers } from '@/state/rules/questionnaires';
import { addSentOffer } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

// Each step returns whether the flow may go on. After false the customer is on the stop page, or a toast has said why not.

type Flow = Parameters<typeof processedMibRxResultsWithFail>[0];

const purchase = () => store.getState().newPolicy.life;
const quoteId = () => selectLifeQuoteId(store.getState());

const application = () => ({
  applicationNumber: purchase().applicationNumber,
  transactionId: purchase().mibRXtransactionId,
  questionnaires: processQuestionnaires(selectUSAnswers(store.getState())),
});

/** Asks for the result of the medical records check, inside `useSubmit`. */
export const passesRecordsCheck = async (flow: Flow) => {
  return !(await processedMibRxResultsWithFail(flow));
};

/** Quotes the chosen term and amount, without the rider, and puts the quote into the cart. */
export const quoteUSTermLife = async (item: PricedPlan, flow: Flow) => {
  const insurer = selectInsuredPerson(store.getState());
  if (!insurer || !(await passesRecordsCheck(flow))) return false;
  const { planCode } = item;
  const coverage = insuredAmount(item) ?? 0;
  const { offer, included } = riderOffer(purchase().priceEstimate[planCode], coverage);
  const prices = [{ personId: insurer.id, pricing: [item] }];
  keepLifeLines(await generateUSALifePolicies([insurer], prices, offer, included));

  const input = { ...application(), insurer, planCode, coverage };
  const cart = await quoteIntoCart('americanTermLife', input, quoteId(), keepLifePolicy, {
    sendsEvent: false,
    // Only the insurer's own refusal is a decline: never a server error or a lost connection.
    onRefused: (status) => isRefusal(status) && flow.decline('BindingStop'),
  });
  return Boolean(cart);
};

/**
 * Updates the term quote so that it has the rider exactly if its line is enabled. Leaves the cart alone. If the insurer refuses
 * a free rider, which nobody has asked for, or an update without any, the way goes on without it.
 */
export const updateRider = async () => {
  const insurer = selectInsuredPerson(store.getState());
  if (!insurer || !quoteId()) return true;
  const enabledLine = (code: string) =>
    insurer.pricing?.find((line) => line.enabled && line.code === code);
  const term = enabledLine('OCCIDENTAL_LIFE');
  const rider = enabledLine(riderCode);
  const goesOnWithout = rider ? rider.price === 0 : !purchase().sentOffers.includes(riderCode);
  const input = {
    ...application(),
    insurer,
    planCode: term?.planCode ?? '',
    coverage: term?.coverage ?? 0,
    criticalIllness: rider?.coverage,
  };
  let isRefused = false;
  const onRefused = (status: number) => (isRefused = isRefusal(status));
  const quote = await saveQuote('americanTermLife', input, quoteId(), { onRefused });
  if (quote) keepLifePolicy(quote);
  // Without a reply, the insurer may have taken it.
  if (rider && !isRefused) store.dispatch(addSentOffer(riderCode));
  return Boolean(quote) || (isRefused && goesOnWithout);
};

/** The address of the filled-in application; undefined after a failure. */
export const loadApplicationUrl = async () => {
  const { id } = purchase().policy;
  return id ? (await RestApi.life.getUSLifePDFApplication(id))?.url : undefined;
};

export const signApplication = () =>
  RestApi.life.updateQuestionnaire(
    [answerBlock('OCCIDENTAL-SIGNATURE-1', ['q1a1'], { provider: 'OCCIDENTAL_LIFE', version: 1 })],
    Number(purchase().insuredPersonId),
  );

/** Quotes accidental death cover with the answers about a replaced policy, and puts the quote into the cart. */
export const quoteUSAccident = async (answers: string[]) => {
  const questionnaires = [answerBlock('AIG-USA-REPLACEMENT-1', answers, { version: 1 })];
  const input = { insurers: purchase().insurers, questionnaires };
  return Boolean(
    await quoteIntoCart('americanAccident', input, quoteId(), keepLifePolicy, {
      sendsEvent: false,
    }),
  );
};
