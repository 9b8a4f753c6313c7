import { fullName } from '@/domain/people';
import type { Page } from '@/presentation/components/flowPages/questionRows';
import { selectInsuredPerson } from '@/state/rules/lifePurchase';

/** The caption under a question's progress: whom the question is about. The questions themselves say "you" to everybody. */
export const insuredName = ({ state, strings }: Pick<Page, 'state' | 'strings'>) => {
  const person = selectInsuredPerson(state);
  if (!person?.isSpouse) return person && fullName(person);
  return strings('p:answer_for', false, { name: fullName(person) });
};
