import { LifeApi } from './life';
import { PaymentApi } from './payment';
import { PolicyApi } from './policy';
import { QuestionnaireApi } from './questionnaire';
import { TravellersApi } from './travellers';

/**
 * The requests of the product flows. None rejects. Those that only send something return true or false; the others return
 * the reply, or undefined. After a failure a toast has said why. Quotes are created and updated by `saveQuote`.
 */
export const RestApi = {
  life: LifeApi,
  payment: PaymentApi,
  policy: PolicyApi,
  questionnaire: QuestionnaireApi,
  travellers: TravellersApi,
};
