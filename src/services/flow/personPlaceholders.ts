import type { EligibilityResponse } from '@/domain/eligibility';
import { store } from '@/state/store';

/** The last person chosen for insurance, if somebody was. */
const selectedPerson = () => {
  const { answers, apiResponse } = store.getState();
  const last = answers.code?.insured_selection?.at(-1);
  const eligibility = apiResponse.code?.insured_selection as EligibilityResponse | undefined;
  return last && eligibility?.persons.find(({ id }) => id === last.traveller_id);
};

export const ReplaceTextToGlobalVariableTextUseCase = {
  /** Insurers' questions name whom they are about; without a choice that is the customer. */
  execute: (text?: string) => {
    const person = selectedPerson();
    const { firstName, lastName } = store.getState().user;
    // A function, since "$" in a name has a meaning in a replacement text.
    return (text ?? '')
      .replace('{{person.first_name}}', () => (person ? person.display_name : firstName) ?? '')
      .replace('{{person.last_name}}', () => (person ? '' : lastName) ?? '');
  },
};
