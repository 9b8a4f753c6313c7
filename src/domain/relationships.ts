import type { Relationship } from './people';

/** Copies the travellers, with "OTHER" where the server sent no relationship. */
export const convertRelationshipNullToOther = <
  Person extends { relationship: Relationship | null },
>(
  people: readonly Person[],
) =>
  people.map((person) => ({ ...person, relationship: person.relationship ?? ('OTHER' as const) }));
