import { escapeMarkup } from '@/domain/markup';
import type { PersonId } from '@/domain/people';
import { store } from '@/state/store';

/** First and last name of the person in question, or else of the last one who was chosen for insurance. */
const namesOf = (personId?: PersonId | null) => {
  const { answers, apiResponse, travellers, user } = store.getState();
  const id = personId ?? answers.code?.insured_selection?.at(-1)?.traveller_id;
  const eligibility = apiResponse.code?.insured_selection;
  const chosen = eligibility?.persons.find((person) => person.id === id);
  if (chosen) return [chosen.display_name];
  // Who comes with a link to a cart has chosen nobody here.
  const relative = travellers.travellersOnAccount.find((traveller) => traveller.id === personId);
  return relative ? [relative.first_name, relative.last_name] : [user.firstName, user.lastName];
};

export const ReplaceTextToGlobalVariableTextUseCase = {
  /** Insurers' questions name whom they are about; where nobody is named or chosen, that is the customer. */
  execute: (text?: string, personId?: PersonId | null) => {
    const [firstName, lastName] = namesOf(personId);
    // A function, since "$" in a name has a meaning in a replacement text.
    return (text ?? '')
      .replace('{{person.first_name}}', () => escapeMarkup(firstName ?? ''))
      .replace('{{person.last_name}}', () => escapeMarkup(lastName ?? ''));
  },
};
