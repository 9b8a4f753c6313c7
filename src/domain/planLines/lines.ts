import type { PersonId } from '@/domain/people';
import type { PersonPricing, PlanLine, PriceItem } from '@/domain/pricing';

type Priced = { id: PersonId; pricing?: PlanLine[] };

/** Returns the value, or throws if it is missing, so that nobody is offered cover at a wrong price. */
export const needed = <Value>(value: Value | null | undefined, name: string) => {
  if (value === null || value === undefined) throw new Error(`The prices lack ${name}.`);
  return value;
};

/** The entries that price a person. One that names nobody is the account holder's. */
export const entriesOf = <Plan extends PriceItem>(
  { id }: Pick<Priced, 'id'>,
  reply: readonly PersonPricing<Plan>[],
) => reply.filter(({ personId }) => String(personId ?? 0) === String(id));

/** Whether a reply names no plan for this person, not even one without a price. A family's price then covers them too. */
export const isLeftOut = (person: Pick<Priced, 'id'>, reply: readonly PersonPricing[]) =>
  entriesOf(person, reply).every(({ pricing, allPlans = pricing }) => !allPlans.length);

/** Copies of the persons with new lines. */
export const withLines = <Person extends Priced>(
  persons: readonly Person[],
  linesOf: (person: Person) => Person['pricing'],
): Person[] => persons.map((person) => ({ ...person, pricing: linesOf(person) }));

/** What somebody has no price for isn't offered to anybody: each person keeps the lines whose names all have. */
export const withSharedLines = <Person extends Priced>(persons: readonly Person[]) =>
  withLines(persons, ({ pricing }) =>
    pricing?.filter(({ name }) =>
      persons.every((person) => person.pricing?.some((line) => line.name === name)),
    ),
  );

/** Among each person's lines of one group, switches on the line that `choose` returns, if any, and the others off. */
export const withOneLineOf = <Person extends Priced>(
  persons: readonly Person[],
  isInGroup: (line: PlanLine) => boolean,
  choose: (person: Person) => PlanLine | false | undefined,
) =>
  withLines(persons, (person) => {
    const chosen = choose(person);
    return person.pricing?.map((line) =>
      isInGroup(line) ? { ...line, enabled: line === chosen } : line,
    );
  });
