import { quotesOf } from '../../server/quotes';
import type { Customer } from './journey';

/** Opens the details of the customer's oldest policy from the policies tab. */
export const openPolicy = async ({ openTab, tap, find, account }: Customer) => {
  await openTab('bottomtab:p:my_policies');
  await tap(find('button', quotesOf(account)[0]!.reference_number));
};
