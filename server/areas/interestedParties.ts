/*
 * Adds, changes and removes the parties attached to a policy, as long as that policy is still a
 * quote. Each route goes through `openPolicy`, directly or by way of `openParty`, before it
 * touches the list.
 */
import type { FastifyInstance } from 'fastify';
import type { InterestedParty } from '../../src/domain/people';
import { find, keep, newId, remove, type Account } from '../accounts';
import { bodyWith, text } from '../bodies';
import type { Quote } from '../quotes';
import { Refusal } from '../refusal';

type Party = InterestedParty & { id: number; policy_id: number };
type ById = { Params: { id: string }; Body: InterestedParty };

const whole = bodyWith({
  relationship: text,
  name: text,
  address: text,
  city: text,
  state: text,
  postal: text,
  country: text,
});

/** The id of a policy that isn't bought yet. */
const openPolicy = (account: Account, id: string | number) => {
  // Looked up among the account's own quotes first, so the status is judged only for a policy of
  // this customer.
  const quote = find<Quote>(account, 'quotes', id);
  if (quote.status !== 'QUOTE') {
    throw new Refusal(400, 'Interested parties can’t be changed once the policy is issued.');
  }
  return quote.id;
};

/**
 * Finds the party, then checks the policy that it belongs to. Both ids come from the stored
 * record.
 */
const openParty = (account: Account, partyId: string) => {
  const { id, policy_id } = find<Party>(account, 'interestedParties', partyId);
  return { id, policy_id: openPolicy(account, policy_id) };
};

/** The landlords of renters policies. */
export const interestedParties = (api: FastifyInstance) => {
  api.post<ById>('/policies/:id/interested-parties', whole, async ({ account, params, body }) =>
    keep<Party>(account, 'interestedParties', {
      ...body,
      id: newId(),
      policy_id: openPolicy(account, params.id),
    }),
  );

  // The ids are spread last, so the body can't move a party to another policy. Keeping it under
  // its old id is what makes this a change and not an addition.
  api.put<ById>('/policies/interested-party/:id', whole, async ({ account, params, body }) =>
    keep<Party>(account, 'interestedParties', { ...body, ...openParty(account, params.id) }),
  );

  api.delete<ById>('/policies/interested-party/:id', async ({ account, params }) => {
    // The argument is worked out first, so an issued policy stops the call before `remove` runs.
    remove(account, 'interestedParties', openParty(account, params.id).id);
  });
};
