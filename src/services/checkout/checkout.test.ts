/*
 * Checks that `switchAutoRenew` settles a lost reply by reading the cart, but passes a refusal on.
 */
import { switchAutoRenew } from './checkout';
import { server } from '@/services/http/fakeServer';

const cartWith = (status: boolean) => ({
  body: {
    policies: [{ policy_id: 1, auto_renew: { status } }],
    pricing_details: { total: { value: 50 } },
  },
});

test.each([
  ['is lost after the work', 'none', cartWith(true), true],
  ['is lost before it', 'none', cartWith(false), 'failed'],
  ['is lost, and so is the line', 'none', 'none', 'failed'],
  ['is a refusal', { status: 400 }, cartWith(true), 'failed'],
] as const)('auto-renew whose reply %s is shown as it is', async (_, reply, cart, expected) => {
  // In the last row the cart already shows the wanted status, yet 'failed' is right: after a
  // refusal it isn't consulted.
  server.mockImplementation(({ method }) => (method === 'PUT' ? reply : cart));
  expect(await switchAutoRenew(1, true).catch(() => 'failed')).toBe(expected);
});
