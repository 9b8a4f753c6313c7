import type { Relationship } from './people';

/** The server may not know how a traveller is related to the account holder. */
export const convertRelationshipNullToOther = <
  Person extends { relationship: Relationship | null },
>(
  people: readonly Person[],
) =>
  people.map((person) => ({ ...person, relationship: person.relationship ?? ('OTHER' as const) }));
