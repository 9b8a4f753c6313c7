import { captionFor, type Page } from '@/presentation/components/flowPages/questionRows';
import { selectInsuredPerson } from '@/state/rules/lifePurchase';

/** The caption under a question's progress: whom the question is about. */
export const insuredName = ({ state, strings }: Pick<Page, 'state' | 'strings'>) => {
  const person = selectInsuredPerson(state);
  return person && captionFor({ strings }, person, !person.isSpouse);
};
