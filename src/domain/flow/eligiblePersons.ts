import type { EligibilityResponse } from '@/domain/eligibility';
import type { PersonId } from '@/domain/people';

type Persons = EligibilityResponse['persons'];

export type PersonState = 'covered' | 'ineligible' | 'selectable';

/** Somebody with several entries is out only when every one of them says so. */
export const stateOfPerson = (persons: Persons, id: PersonId): PersonState => {
  const entries = persons.filter((person) => person.id === id);
  if (entries.every(({ is_already_covered }) => is_already_covered)) return 'covered';
  return entries.every(({ is_eligible }) => is_eligible === false) ? 'ineligible' : 'selectable';
};

/** One row for each person, whatever the number of their entries: nobody is insured twice. */
export const shownPersons = (persons: Persons) => {
  const shown = persons.filter(({ is_hidden }) => !is_hidden);
  return shown.filter(({ id }, index) => shown.findIndex((other) => other.id === id) === index);
};

export const allowsSeveral = ({ flags }: EligibilityResponse) =>
  Boolean(flags?.find(({ friendly_id }) => friendly_id === 'multi_select')?.value);

/** Whether the choice of the insured can't go on yet. */
export const OnPressRadioCheckButtonInterceptor = ({
  selectedInsured,
}: {
  selectedInsured: readonly unknown[];
}) => selectedInsured.length === 0;
