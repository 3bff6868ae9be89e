import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { type Fault, type FaultBook, withoutField, withTextsForFigures } from '../control/faultBook.ts';
import type { RequestLog } from '../control/requestLog.ts';
import { Refusal } from '../refusal.ts';
import { BACKEND_ROLES, type BackendRole } from '../roles.ts';
import { Answer, type Service, type ServiceCall } from '../services/service.ts';
import type { WorldRunner } from '../worldRunner.ts';
import { writeLoosely } from './looseForms.ts';

export interface ServiceSurroundings {
  runner: WorldRunner;
  faults: FaultBook;
  requests: RequestLog;
}

/** The path without its query, which may hold what no log should. */
export const pathOf = (url: string) => url.split('?', 1)[0] ?? '';

export function addServices(app: FastifyInstance, services: readonly Service[], surroundings: ServiceSurroundings) {
  // How HTTP clients label a request without a body.
  app.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, async () => undefined);
  for (const { role, calls } of services) {
    for (const [route, answer] of Object.entries(calls)) {
      const [method = '', path = ''] = route.split(' ');
      app.route({ method, url: `/${role}${path}`, handler: createHandler(role, answer, surroundings) });
    }
  }
  for (const role of BACKEND_ROLES) {
    const refuse = createHandler(role, refuseUnknown, surroundings);
    app.all(`/${role}/*`, (request, reply) => {
      reportUnknown(request);
      return refuse(request, reply);
    });
  }
}

function refuseUnknown(): never {
  throw new Refusal(404, 'The stand-in back-end does not play this call.');
}

/** So that a missing call is found at once. */
export function reportUnknown({ method, url }: FastifyRequest) {
  console.warn(`Stand-in back-end: nothing answers ${method} ${pathOf(url)}`);
}

function createHandler(role: BackendRole, answer: (call: ServiceCall) => unknown, surroundings: ServiceSurroundings) {
  const { runner, faults, requests } = surroundings;
  return async (request: FastifyRequest, reply: FastifyReply) => {
    const path = pathOf(request.url).slice(role.length + 1);
    const entry = requests.note(role, path, request);
    reply.raw.on('finish', () => (entry.status = reply.statusCode));

    const oddFields: Extract<Fault, { kind: 'without' }>[] = [];
    let hasTextsForFigures = false;
    let isLost = false;
    let otherAnswer: string | undefined;
    let answerTakesMs = 0;
    for (const fault of faults.befalling(role, path)) {
      switch (fault.kind) {
        case 'late':
          await faults.wait(fault.ms);
          break;
        case 'slow':
          answerTakesMs += fault.ms;
          break;
        case 'without':
          oddFields.push(fault);
          break;
        case 'texts':
          hasTextsForFigures = true;
          break;
        case 'lost':
          isLost = true;
          break;
        case 'answer':
          otherAnswer = JSON.stringify(fault.body);
          break;
        case 'status':
          return reply.code(fault.status).send({ message: 'A fault was asked for.' });
        case 'garbage':
          return reply.type('application/json').send('<html>{"this is": no JSON');
        case 'cut':
          request.raw.socket.destroy();
          return reply.hijack();
        case 'hang':
          return reply.hijack();
      }
    }

    const { world } = runner;
    reply.header('date', new Date(world.clock.now()).toUTCString());
    const { params, query, body, headers } = request;
    const call = { world, params, query, body, headers } as ServiceCall;
    const answered = await answer(call);
    if (answerTakesMs > 0) await faults.wait(answerTakesMs);
    if (isLost) {
      request.raw.socket.destroy();
      return reply.hijack();
    }
    if (otherAnswer !== undefined) return reply.type('application/json').send(otherAnswer);
    const { body: content, headers: extraHeaders } = answered instanceof Answer ? answered : new Answer(answered, {});
    const written = oddFields.reduce(
      (whole, { field, instead }) => withoutField(whole, field, instead),
      writeLoosely(role, content, call),
    );
    return reply.headers(extraHeaders).send(hasTextsForFigures ? withTextsForFigures(written) : written);
  };
}
