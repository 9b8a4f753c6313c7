import { LifeApi } from './life';
import { PaymentApi } from './payment';
import { PolicyApi } from './policy';
import { QuestionnaireApi } from './questionnaire';
import { TravellersApi } from './travellers';

/**
 * Calls of the product flows. None of them rejects: one that gives nothing has failed, and the customer has been told
 * why.
 */
export const RestApi = {
  life: LifeApi,
  payment: PaymentApi,
  policy: PolicyApi,
  questionnaire: QuestionnaireApi,
  travellers: TravellersApi,
};
