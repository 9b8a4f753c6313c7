import type { PersonId } from '../people';
import type { PersonPricing, PlanLine } from '../pricing';

type Priced = { id: PersonId; pricing?: PlanLine[] };

/** For what is computed from prices: 45.1 less 30.05 would be 15.050000000000004. */
export const cents = (amount: number) => Math.round(amount * 100) / 100;

/** Where a price is missing the whole list is refused, so that nobody is offered cover at a wrong price. */
export const needed = <Value>(value: Value | null | undefined, name: string) => {
  if (value === null || value === undefined) throw new Error(`The prices lack ${name}.`);
  return value;
};

/** The entries that price a person. One that names nobody is the account holder's. */
export const entriesOf = ({ id }: Priced, reply: readonly PersonPricing[]) =>
  reply.filter(({ personId }) => String(personId ?? 0) === String(id));

/** Copies of the persons with new lines. */
export const withLines = <Person extends Priced>(
  persons: readonly Person[],
  linesOf: (person: Person) => Person['pricing'],
): Person[] => persons.map((person) => ({ ...person, pricing: linesOf(person) }));
