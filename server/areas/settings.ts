import type { FastifyInstance } from 'fastify';

export const settings = (api: FastifyInstance) => {
  api.get('/settings/app', { config: { open: true } }, async () => ({
    app: { support_hours: 'Mon-Fri 9-17' },
  }));
};
