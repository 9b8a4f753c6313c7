/*
 * Keeps the people and pets of an account and tells which products each person can still get or
 * already has. Records are stored as sent, with ids given by the server, and ages are added to
 * each reply from the birthday. Both overviews of products run through `codesByPerson`, which asks
 * `eligibility` about every product group of the customer's country and differs only in the test
 * it is given.
 */
import type { FastifyInstance } from 'fastify';
import { calculateAge } from '../../src/domain/ages';
import type { Pet } from '../../src/domain/pets';
import {
  ageOf,
  find,
  keep,
  listOf,
  newId,
  people,
  remove,
  type Account,
  type Person,
} from '../accounts';
import { bodyWith, text } from '../bodies';
import { eligibility } from '../pricing/eligibility';
import { providers } from '../products';

type Fields = Record<string, unknown>;
type ById = { Params: { id: string }; Body: Fields };

const named = bodyWith({
  first_name: text,
  last_name: text,
  birthday: { type: 'string', format: 'date' },
});

/**
 * `age` comes after the spread, so an age that was sent along and stored doesn't show.
 */
const withAge = (person: Person) => ({ ...person, age: ageOf(person) });

type StoredPet = Pet & { id: number };

/**
 * The birthday is inside `pet`, so the age goes there and not beside the id.
 */
const withPetAge = (record: StoredPet) => ({
  ...record,
  pet: { ...record.pet, age: calculateAge(record.pet.birthday) },
});

type Standing = ReturnType<typeof eligibility>['persons'][number];

/** Codes of the products for which a person's standing is so; the holder is 0. */
const codesByPerson = (account: Account, isSo: (standing: Standing) => boolean) => {
  // Any country other than the US gets the Canadian products.
  const country = account.user.country === 'US' ? 'US' : 'CA';
  const standings = Object.entries(providers)
    .filter(([, provider]) => provider.country === country)
    .flatMap(([provider, { products }]) =>
      Object.entries(products).flatMap(([group, { codes }]) =>
        eligibility(account, provider, group)
          .persons.filter(isSo)
          .map(({ id }) => ({ id, codes })),
      ),
    );
  // Starts from the people and not from the standings, so somebody with no matching product still
  // gets an entry, an empty list. A person who passes in two groups gets the codes of both, one
  // after the other.
  return Object.fromEntries(
    people(account).map((person) => [
      person.id,
      standings.filter(({ id }) => id === person.id).flatMap(({ codes }) => codes),
    ]),
  );
};

export const family = (api: FastifyInstance) => {
  api.get('/travellers', async ({ account }) => listOf<Person>(account, 'travellers').map(withAge));
  // `owner` and `id` follow the spread, so the server's values win over any in the body.
  api.post<{ Body: Person }>('/travellers', named, async ({ account, body }) =>
    withAge(keep(account, 'travellers', { ...body, owner: account.user.id, id: newId() })),
  );
  api.put<ById>('/travellers/:id', async ({ account, params, body }) => {
    const person = find<Person>(account, 'travellers', params.id);
    // `person` is the stored record itself and is changed in place. Fields that aren't sent stay
    // as they are, and the id is put back in case the body had another.
    return withAge(Object.assign(person, body, { id: person.id }));
  });
  api.delete<ById>('/travellers/:id', async ({ account, params }) => {
    remove(account, 'travellers', params.id);
  });

  api.get('/user/product-eligibility', async ({ account }) =>
    codesByPerson(
      account,
      ({ is_eligible, is_already_covered }) => is_eligible && !is_already_covered,
    ),
  );
  // Looks at cover alone, whether or not the person would be eligible today.
  api.get('/user/active-coverages', async ({ account }) =>
    codesByPerson(account, ({ is_already_covered }) => is_already_covered),
  );

  api.get<{ Querystring: { property_type?: string } }>('/property/list', async (request) =>
    request.query.property_type === 'PET'
      ? listOf<StoredPet>(request.account, 'pets').map(withPetAge)
      : [],
  );
  api.post<{ Body: Pet }>('/property', async ({ account, body }) =>
    withPetAge(keep(account, 'pets', { ...body, id: newId() })),
  );
  api.put<ById>('/property/:id', async ({ account, params, body }) => {
    const pet = find<StoredPet>(account, 'pets', params.id);
    // The merge is shallow: a `pet` in the body replaces the stored `pet` whole, so it has to
    // carry its birthday for the age to be worked out.
    return withPetAge(Object.assign(pet, body, { id: pet.id }));
  });
  api.delete<ById>('/property/:id', async ({ account, params }) => {
    remove(account, 'pets', params.id);
  });
};
