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
 * What the agency's server offers beyond `RestApi`, and no screen calls. Lint keeps the app from importing it: an operation
 * that is needed moves to its group in `RestApi` first. The purchases never do. They have no guard against a second charge;
 * screens buy with `buyByCard` or `payByWallet`.
 */
export const UncalledApi = {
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
