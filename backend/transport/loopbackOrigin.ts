import type { IncomingHttpHeaders } from 'node:http';
import type { FastifyInstance } from 'fastify';

const readableHeaders = 'etag, age, date, cache-control, country-code-restricted';

const thisMachine = /^(127\.0\.0\.1|localhost|\[::1\])(:\d+)?$/;

/** Programs send no origin; pages do, and only those of this machine may read answers. */
const isAllowedOrigin = (origin: string | undefined) =>
  origin === undefined || thisMachine.test(origin.replace(/^https?:\/\//, ''));

/**
 * A page of the internet may have a name that leads to this machine, and would count as one of its own. Names within
 * "localhost" are nobody else's.
 */
const isAddressedHere = (host = '') => thisMachine.test(host.replace(/^[\w-]+\.(?=localhost\b)/, ''));

export const isFromThisMachine = ({ host, origin }: IncomingHttpHeaders) =>
  isAddressedHere(host) && isAllowedOrigin(origin);

/** Phone pages may be served from other ports. */
export function allowLoopbackPages(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    const { host, origin } = request.headers;
    if (!isAddressedHere(host)) return reply.code(403).send({ message: 'Ask 127.0.0.1 or localhost.' });
    if (!origin || !isAllowedOrigin(origin)) return;
    reply.headers({
      'access-control-allow-origin': origin,
      'access-control-allow-credentials': 'true',
      'access-control-expose-headers': readableHeaders,
      vary: 'origin',
    });
    if (request.method !== 'OPTIONS') return;
    reply.headers({
      'access-control-allow-methods': 'GET, POST, DELETE',
      'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '',
      'access-control-max-age': '600',
    });
    await reply.code(204).send();
  });
}
