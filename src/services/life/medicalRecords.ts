import { processQuestionnaires } from '@/domain/answers';
import { isDeclinedByRecords } from '@/domain/life/usApplication';
import { RestApi } from '@/services/restApi';
import { selectUSAnswers } from '@/state/rules/questionnaires';
import { updateMibRXtransactionId } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

const purchase = () => store.getState().newPolicy.life;

/** Lets the US insurer start its check of the medical and prescription records, once per application. Nothing waits for it. */
export const authorizeRecordsCheck = async () => {
  const { insurers, applicationNumber, mibRXtransactionId } = purchase();
  const [insurer] = insurers;
  if (!insurer || mibRXtransactionId !== null) return;
  const questionnaires = processQuestionnaires(selectUSAnswers(store.getState()), ['info']);
  const reply = await RestApi.life.getMibRxAuthorization({
    insurer,
    applicationNumber,
    questionnaires,
  });
  // A late reply must not stand for the check of the next application.
  if (reply?.transaction_id && purchase().applicationNumber === applicationNumber) {
    store.dispatch(updateMibRXtransactionId(reply.transaction_id));
  }
};

/**
 * Asks for the result of that check. Returns true if it declined the customer, who is then on the stop page; false, also
 * after a failed request, means that the quote may be made. `flow` is the screen's `useFlowNavigation()`.
 */
export const processedMibRxResultsWithFail = async (flow: {
  decline: (stopPage: 'BindingStop') => void;
}) => {
  const { mibRXtransactionId, applicationNumber } = purchase();
  const result = await RestApi.life.getMibRxResults(mibRXtransactionId, applicationNumber);
  const isDeclined = isDeclinedByRecords(result);
  if (isDeclined) flow.decline('BindingStop');
  return isDeclined;
};
