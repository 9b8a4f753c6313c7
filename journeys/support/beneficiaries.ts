import { listOf, type Account } from '../../server/accounts';
import type { Beneficiary } from '../../server/summary';
import type { Actions } from './actions';

/** The name and share of every beneficiary that the agency holds, or holds for one policy. */
export const savedShares = (account: Account, policyId?: number) =>
  listOf<Beneficiary>(account, 'beneficiaries')
    .filter(({ policy_id }) => policyId === undefined || policy_id === policyId)
    .map(({ name, disbursement }) => `${name} ${Number(disbursement)}`)
    .sort();

/** The two beneficiary screens of life insurance, in either country. */
export const beneficiarySteps = ({ find, press, see, tap, tick, type }: Actions) => ({
  /** From the list and back to it. */
  addBeneficiary: async (name: string) => {
    await see('beneficiaries:p:select_title');
    await press('beneficiaries:button:add_beneficiary');
    await type('beneficiaries:edit:p:fullname', name);
    await type('beneficiaries:edit:p:email', 'family@example.com');
    await tap(find('button', 'beneficiaries:edit:p:relationship'));
    await tick('beneficiaries_relationship:modal:p:spouse');
    await press('beneficiaries:edit:button:confirm');
    await press('beneficiaries:button:add_beneficiary');
  },
  /** Types each share, without pressing Continue. */
  typeShares: async (shares: Record<string, string>) => {
    await see('beneficiaries:confirm:p:title');
    for (const [name, share] of Object.entries(shares)) await type(name, share);
  },
});
