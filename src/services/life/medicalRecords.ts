import { processQuestionnaires, retriveQuestionnaire } from '@/domain/answers';
import { isDeclinedByRecords } from '@/domain/life/usApplication';
import type { Application } from '@/domain/quoteBodies/life';
import { RestApi } from '@/services/restApi';
import { selectUSAnswers } from '@/state/rules/questionnaires';
import { updateCheckedApplication, updateMibRXtransactionId } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

const purchase = () => store.getState().newPolicy.life;

/** The answer that holds it, as in "q9a0:123456789". */
const socialSecurityNumber = (application: Application | null) => {
  const { questionnaires } = store.getState().questionnaire.life;
  const question = retriveQuestionnaire(questionnaires, 'info', 'OCCIDENTAL-INFO-SSN');
  return application?.questionnaires
    .flatMap(({ data }) => data.answers)
    .find((answer) => answer.split(':')[0] === question?.answers[0]?.code);
};

/**
 * Lets the US insurer start its check of the medical and prescription records. Nothing waits for it. A check belongs to the
 * answers that were sent with it: the same ones need no second check, corrected ones do.
 */
export const authorizeRecordsCheck = async () => {
  const { insurers, applicationNumber, checkedApplication } = purchase();
  const [insurer] = insurers;
  if (!insurer) return;
  // Only what is sent: the person's prices change on the way.
  const application = {
    insurer: { id: insurer.id },
    applicationNumber,
    questionnaires: processQuestionnaires(selectUSAnswers(store.getState()), ['info']),
  };
  if (JSON.stringify(application) === JSON.stringify(checkedApplication)) return;
  // What was found under another number are somebody else's records.
  if (socialSecurityNumber(application) !== socialSecurityNumber(checkedApplication)) {
    store.dispatch(updateMibRXtransactionId(null));
  }
  store.dispatch(updateCheckedApplication(application));
  const reply = await RestApi.life.getMibRxAuthorization(application);
  // A late reply must not stand for the check of other answers or of the next application.
  if (purchase().checkedApplication !== application) return;
  // After a failure the earlier check stands, if there is one, and the next call tries again.
  const earlier = purchase().mibRXtransactionId ? checkedApplication : null;
  store.dispatch(
    reply?.transaction_id
      ? updateMibRXtransactionId(reply.transaction_id)
      : updateCheckedApplication(earlier),
  );
};

/**
 * Asks for the result of that check. Returns true if it declined the customer, who is then on the stop page; false, also
 * after a failed request, means that the quote may be made. `flow` is the screen's `useFlowNavigation()`.
 */
export const processedMibRxResultsWithFail = async (flow: {
  decline: (stopPage: 'BindingStop') => void;
}) => {
  // Starts the check now if its request failed. Otherwise this does nothing.
  await authorizeRecordsCheck();
  const { mibRXtransactionId, applicationNumber } = purchase();
  const result = await RestApi.life.getMibRxResults(mibRXtransactionId, applicationNumber);
  const isDeclined = isDeclinedByRecords(result);
  if (isDeclined) flow.decline('BindingStop');
  return isDeclined;
};
