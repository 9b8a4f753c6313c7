import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import { Refusal } from './refusal';

/**
 * What goes wrong with the next call to a path: it is answered late, it fails without effect, it gets an odd reply
 * instead of its own, its work is done and the reply gets lost, the payment it asks for is refused, or it is accepted and the
 * cart learns of it later.
 */
export type Fault = {
  /** Such as "/card", or "/purchase/*" for all that begins so. */
  path: string;
  kind: 'slow' | 'fail' | 'odd' | 'lose' | 'refusePayment' | 'hearLate';
  delay?: number;
  text?: string;
  /** The odd one, or what makes it from the usual one. */
  reply?: unknown;
  /** Refuses only the payment for this insurer's policies. */
  provider?: string;
  /** When the cart learns of a payment. */
  heard?: Promise<unknown>;
};

const concerns = ({ path }: Fault, address: string) =>
  path.endsWith('*') ? address.startsWith(path.slice(0, -1)) : path.replace(/\/$/, '') === address;

export const faults = (api: FastifyInstance) => {
  api.addHook('preHandler', async (request, reply) => {
    const address = request.url.replace(/\?.*/, '').replace(/^\/api|\/$/g, '');
    const next = api.faults.findIndex((fault) => concerns(fault, address));
    if (next < 0) return;
    const [fault] = api.faults.splice(next, 1);
    request.fault = fault;
    // The wait mustn't keep the process alive once the server has closed.
    if (fault?.kind === 'slow') await wait(fault.delay ?? 2000, undefined, { ref: false });
    if (fault?.kind === 'fail') {
      throw new Refusal(500, fault.text ?? 'The agency is closed for a moment.');
    }
    if (fault?.kind === 'odd' && typeof fault.reply !== 'function') return reply.send(fault.reply);
  });
  api.addHook('preSerialization', async ({ fault }, _, usual) =>
    typeof fault?.reply === 'function' ? (fault.reply(usual) as unknown) : usual,
  );
  api.addHook('onSend', async ({ fault, raw }) => {
    if (fault?.kind !== 'lose') return;
    // Browsers send a call again by themselves when a line breaks without a word.
    raw.socket.write('HTTP/1.1 200 OK\r\ncontent-length: 9\r\n\r\n');
    raw.socket.destroy();
  });
};
