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

const isPaid = ({ pricing }: PersonPricing) =>
  pricing.some(({ price, totalPreTax }) => price || totalPreTax);

const forNothing = (item: PriceItem) => ({
  ...item,
  ...{ price: 0, tax: 0, totalPreTax: 0, modifiers: undefined },
});

/**
 * The prices of a family's trip. Once somebody pays, whoever has an entry without a price is included. A missing entry
 * stays missing: it may be that of somebody who pays.
 */
export const withIncluded = (persons: readonly Priced[], reply: readonly PersonPricing[]) =>
  ([false, true, 'NA'] as const).flatMap((kind) => {
    const entries = reply.filter(({ prex = false }) => prex === kind);
    const payer = persons.flatMap((person) => entriesOf(person, entries)).find(isPaid);
    return persons.flatMap((person): PersonPricing[] => {
      const own = entriesOf(person, entries);
      if (!payer || !own.length || own.some(isPaid)) return own;
      // Prices with cover for conditions hold the whole premium. Whoever pays one still does.
      const plain = entriesOf(person, reply).find((entry) => !entry.prex && isPaid(entry));
      if (kind === true && plain) return [{ ...plain, prex: kind }];
      return [{ ...payer, personId: String(person.id), pricing: payer.pricing.map(forNothing) }];
    });
  });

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
