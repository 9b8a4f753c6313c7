import { fullName } from '@/domain/people';
import { selectInsuredPerson } from '@/state/rules/lifePurchase';
import type { RootState } from '@/state/store';

/** The caption under a question's progress: whom the question is about. */
export const insuredName = ({ state }: { state: RootState }) => {
  const person = selectInsuredPerson(state);
  return person && fullName(person);
};
