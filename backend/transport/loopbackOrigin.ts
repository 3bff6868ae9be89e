import type { FastifyInstance } from 'fastify';

const readableHeaders = 'etag, age, date, cache-control, country-code-restricted';

/** Programs send no origin; pages do, and only those of this machine may read answers. */
export function isAllowedOrigin(origin: string | undefined): boolean {
  return origin === undefined || /^https?:\/\/(127\.0\.0\.1|localhost|\[::1\])(:\d+)?$/.test(origin);
}

/** Phone pages may be served from other ports. */
export function allowLoopbackPages(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    const { origin } = request.headers;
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
