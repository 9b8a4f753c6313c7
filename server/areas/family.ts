import type { FastifyInstance } from 'fastify';
import { ageOf, find, keep, listOf, newId, remove, type Person } from '../accounts';
import { bodyWith, text } from '../bodies';

type Fields = Record<string, unknown>;
type ById = { Params: { id: string }; Body: Fields };

const named = bodyWith({
  first_name: text,
  last_name: text,
  birthday: { type: 'string', format: 'date' },
});

const withAge = (person: Person) => ({ ...person, age: ageOf(person) });

export const family = (api: FastifyInstance) => {
  api.get('/travellers', async ({ account }) => listOf<Person>(account, 'travellers').map(withAge));
  api.post<{ Body: Person }>('/travellers', named, async ({ account, body }) =>
    withAge(keep(account, 'travellers', { ...body, owner: account.user.id, id: newId() })),
  );
  api.put<ById>('/travellers/:id', async ({ account, params, body }) => {
    const person = find<Person>(account, 'travellers', params.id);
    return withAge(Object.assign(person, body, { id: person.id }));
  });
  api.delete<ById>('/travellers/:id', async ({ account, params }) => {
    remove(account, 'travellers', params.id);
    return {};
  });

  api.get<{ Querystring: { property_type?: string } }>('/property/list', async (request) =>
    request.query.property_type === 'PET' ? listOf(request.account, 'pets') : [],
  );
  api.post<{ Body: Fields }>('/property', async ({ account, body }) =>
    keep(account, 'pets', { ...body, id: newId() }),
  );
  api.put<ById>('/property/:id', async ({ account, params, body }) => {
    const pet = find(account, 'pets', params.id);
    return Object.assign(pet, body, { id: pet.id });
  });
  api.delete<ById>('/property/:id', async ({ account, params }) => {
    remove(account, 'pets', params.id);
    return {};
  });
};
