import { BranchApi } from './branch';
import { LifeApi } from './life';
import { PaymentApi } from './payment';
import { PolicyApi } from './policy';
import { PropertiesApi } from './properties';
import { QuestionnaireApi } from './questionnaire';
import { ShoppingCartApi } from './shoppingCart';
import { TravellersApi } from './travellers';
import { UsersApi } from './users';

/**
 * The requests of the product flows. None rejects. Those that only send something return true or false; the others return
 * the reply, or undefined. After a failure a toast has said why. Quotes are created and updated by `saveQuote`.
 */
export const RestApi = {
  users: UsersApi,
  life: LifeApi,
  payment: PaymentApi,
  policy: PolicyApi,
  questionnaire: QuestionnaireApi,
  travellers: TravellersApi,
  branch: BranchApi,
  properties: PropertiesApi,
  shoppingCart: ShoppingCartApi,
};
