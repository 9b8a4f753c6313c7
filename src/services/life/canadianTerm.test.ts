import { sendReplacementAnswer } from './canadianTerm';
import { server } from '@/services/http/fakeServer';
import { updateLifeQuoteId } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

test.each([
  ['goes on', { status: 400 }],
  ['stays', { status: 500 }],
  ['stays', 'none'],
] as const)(
  'the purchase %s when the answer about a replaced policy gets %j',
  async (way, reply) => {
    store.dispatch(updateLifeQuoteId(7));
    server.mockReturnValue(reply);
    const sent = sendReplacementAnswer(['q1a1']).catch(() => 'stays');
    expect(await sent).toBe(way === 'goes on' ? true : 'stays');
  },
);
