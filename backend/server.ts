import type { AddressInfo } from 'node:net';
import { fastify } from 'fastify';
import type { Refusal } from './refusal.ts';
import { addAccountPages } from './control/accountRoutes.ts';
import { addControls } from './control/controlRoutes.ts';
import { FaultBook } from './control/faultBook.ts';
import { RequestLog } from './control/requestLog.ts';
import { addBotDefenceScript } from './services/operations/botDefenceScript.ts';
import { addLocationCompliance } from './services/operations/locationCompliance.ts';
import { GRAPHQL_SERVICES, SERVICES } from './services/services.ts';
import { allowLoopbackPages } from './transport/loopbackOrigin.ts';
import { RealtimeServer } from './transport/realtime.ts';
import { addServices, pathOf } from './transport/serviceRoutes.ts';
import { readStateFromAddress } from './transport/stateInAddress.ts';
import { addStaticFiles } from './transport/staticFiles.ts';
import type { World } from './world/worldTypes.ts';
import { WorldRunner, type WorldRunnerSettings } from './worldRunner.ts';

interface ServerSettings extends WorldRunnerSettings {
  /** 0 takes any free port. */
  port: number;
  /** The built page that stands at "/". */
  staticFolder?: string;
}

export interface RunningServer {
  /** "http://127.0.0.1:8080" */
  url: string;
  /** What the services tell of at present. */
  world(): World;
  close(): Promise<void>;
}

/** The stand-in back-end: every service role under its name, beside the phone's page. Only this machine reaches it. */
export async function startServer({ port, staticFolder, ...world }: ServerSettings): Promise<RunningServer> {
  const app = fastify({
    forceCloseConnections: true,
    bodyLimit: 10_000_000,
    routerOptions: { maxParamLength: 1000 },
    rewriteUrl: readStateFromAddress,
  });
  app.setErrorHandler<Error & Partial<Pick<Refusal, 'statusCode' | 'display'>>>((error, request, reply) => {
    const { statusCode = 500, message, display } = error;
    if (statusCode >= 500) console.error(`${request.method} ${pathOf(request.url)} failed:`, error);
    return reply.code(statusCode).send({ message, display });
  });

  const surroundings = { runner: new WorldRunner(world), faults: new FaultBook(), requests: new RequestLog() };
  const realtime = new RealtimeServer(app.server, GRAPHQL_SERVICES, surroundings);
  allowLoopbackPages(app);
  addServices(app, SERVICES, surroundings);
  addControls(app, surroundings, () => realtime.cutOpen());
  addAccountPages(app, surroundings.runner);
  addBotDefenceScript(app);
  addLocationCompliance(app, surroundings.runner);
  addStaticFiles(app, staticFolder);

  async function close() {
    surroundings.runner.close();
    realtime.close();
    await app.close();
  }

  try {
    await app.listen({ port, host: '127.0.0.1' });
  } catch (error) {
    await close();
    const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
    throw isTaken ? new Error(`Port ${port} is taken: end what uses it, or choose another.`) : error;
  }
  const { port: takenPort } = app.server.address() as AddressInfo;
  return { url: `http://127.0.0.1:${takenPort}`, world: () => surroundings.runner.world, close };
}
