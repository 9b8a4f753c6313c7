import cors from '@fastify/cors';
import files from '@fastify/static';
import fastify, { type FastifyInstance } from 'fastify';
import { accountOf, type Account, type Accounts } from './accounts';
import * as areas from './areas';
import { faults, type Fault } from './faults';
import { otherForms } from './forms';
import { Refusal } from './refusal';

declare module 'fastify' {
  interface FastifyRequest {
    /** Who is calling. Only routes marked `open` answer without. */
    account: Account;
    /** What is to go wrong with this call. */
    fault?: Fault;
  }
  interface FastifyInstance {
    accounts: Accounts;
    faults: Fault[];
  }
  interface FastifyContextConfig {
    open?: boolean;
  }
}

export type Agency = FastifyInstance;

type Options = {
  /** The folder of the app's browser build. */
  web?: string;
  /** Replies come in the less usual of the forms that they may have. */
  hasOtherForms?: boolean;
};

/** An agency of its own for whoever asks: everything it knows is gone when it closes. */
export const createAgency = async ({ web, hasOtherForms }: Options = {}): Promise<Agency> => {
  const agency = fastify({
    forceCloseConnections: true,
    routerOptions: { ignoreTrailingSlash: true },
  });
  agency.decorate('accounts', new Map());
  agency.decorate('faults', []);
  agency.decorateRequest('account', null as unknown as Account);
  agency.decorateRequest('fault', undefined);

  // Some calls announce JSON and send nothing.
  const readJson = agency.getDefaultJsonParser('error', 'error');
  agency.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body, done) =>
    body ? readJson(request, String(body), done) : done(null, undefined),
  );

  await agency.register(cors, {
    origin: true,
    credentials: true,
    methods: ['GET', 'POST', 'PUT', 'DELETE'],
  });
  agency.setErrorHandler<Error & { statusCode?: number }>((error, _request, reply) => {
    const expected = error instanceof Refusal || (error.statusCode ?? 500) < 500;
    if (!expected) console.error(error);
    reply.status(error.statusCode ?? 500).send({
      velko_errors: [expected ? error.message : 'Something went wrong. Please try again.'],
    });
  });

  await agency.register(
    async (api) => {
      api.addHook('onRequest', async (request) => {
        if (!request.routeOptions.config.open && request.routeOptions.url) {
          request.account = accountOf(agency.accounts, request.headers.authorization);
        }
      });
      // A route that returns nothing answers 204, as the agency does where a reply has nothing to say.
      api.addHook('onSend', async (_request, reply, payload) => {
        if (payload === undefined && reply.statusCode === 200) reply.status(204);
      });
      if (hasOtherForms) otherForms(api);
      faults(api);
      for (const area of Object.values(areas)) area(api);
      api.setNotFoundHandler(() => {
        throw new Refusal(404, 'There is nothing at this address.');
      });
    },
    { prefix: '/api' },
  );

  if (web) {
    await agency.register(files, { root: web });
    // Every other address belongs to a screen of the app.
    agency.setNotFoundHandler((_request, reply) => reply.sendFile('index.html'));
  }
  return agency;
};
