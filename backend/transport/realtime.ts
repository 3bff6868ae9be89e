import { type IncomingMessage, type Server, STATUS_CODES } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import type { Fault } from '../control/faultBook.ts';
import type { GraphqlService } from '../services/graphqlService.ts';
import { isFromThisMachine } from './loopbackOrigin.ts';
import { RealtimeSession } from './realtimeSession.ts';
import { pathOf, type ServiceSurroundings } from './serviceRoutes.ts';

const realtimePath = '/graphql/realtime';
const keepAliveInMs = 60_000;

const needsAnswer: readonly Fault['kind'][] = ['garbage', 'answer', 'without', 'texts', 'lost', 'slow'];
const isPossibleInHandshake = (kind: Fault['kind']) => !needsAnswer.includes(kind);

/** Accepts the websockets of the GraphQL services, or lets a fault befall them. */
export class RealtimeServer {
  private readonly sockets = new Map<Duplex, GraphqlService>();
  private readonly sessions = new Map<WebSocket, RealtimeSession>();
  private readonly handshakes = new WebSocketServer({ noServer: true });
  private readonly keepAlive = setInterval(() => {
    for (const session of this.sessions.values()) session.keepAlive();
  }, keepAliveInMs);

  constructor(
    server: Server,
    private readonly services: readonly GraphqlService[],
    private readonly surroundings: ServiceSurroundings,
  ) {
    server.on('upgrade', (request, socket, head) => void this.connect(request, socket, head));
    surroundings.runner.onMarketsChanged((marketIds) => {
      for (const session of this.sessions.values()) session.push(surroundings.runner.world, marketIds);
    });
  }

  /** A new fault that cuts connections meets the open ones first. */
  cutOpen() {
    for (const [socket, { role }] of this.sockets) {
      const [cut] = this.surroundings.faults.befalling(role, realtimePath, (kind) => kind === 'cut');
      if (cut) socket.destroy();
    }
  }

  close() {
    clearInterval(this.keepAlive);
    for (const socket of this.sockets.keys()) socket.destroy();
  }

  private async connect(request: IncomingMessage, socket: Duplex, head: Buffer) {
    const url = new URL(request.url ?? '/', 'ws://127.0.0.1');
    const service = this.services.find(({ role }) => url.pathname === `/${role}${realtimePath}`);
    socket.on('error', () => socket.destroy());
    if (!service || !isFromThisMachine(request.headers)) {
      if (!service) console.warn(`Stand-in back-end: no websocket at ${pathOf(request.url ?? '')}`);
      refuse(socket, service ? 403 : 404);
      return;
    }
    this.sockets.set(socket, service);
    socket.on('close', () => this.sockets.delete(socket));

    const { faults, requests } = this.surroundings;
    const query = Object.fromEntries(url.searchParams);
    const entry = requests.note(service.role, realtimePath, { method: 'GET', query, headers: request.headers });
    for (const fault of faults.befalling(service.role, realtimePath, isPossibleInHandshake)) {
      if (fault.kind === 'late') {
        await faults.wait(fault.ms);
        continue;
      }
      if (fault.kind === 'cut') socket.destroy();
      if (fault.kind === 'status') refuse(socket, fault.status);
      return;
    }

    this.handshakes.handleUpgrade(request, socket, head, (client) => {
      entry.status = 101;
      this.sessions.set(client, new RealtimeSession(client, service, query.header));
      client.on('close', () => this.sessions.delete(client));
    });
  }
}

function refuse(socket: Duplex, status: number) {
  socket.end(`HTTP/1.1 ${status} ${STATUS_CODES[status] ?? ''}\r\nConnection: close\r\nContent-Length: 0\r\n\r\n`);
}
