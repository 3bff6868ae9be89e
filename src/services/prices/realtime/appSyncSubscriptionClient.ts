import { Observable, type Subscriber } from 'rxjs';

/** What a subscription asks for: the text of its document and its variables. */
export interface GraphqlOperation {
  query: string;
  variables?: Record<string, unknown>;
  operationName?: string;
}

type Message =
  | { type: 'connection_ack'; payload?: { connectionTimeoutMs?: number } }
  | { type: 'connection_error'; payload?: unknown }
  | { type: 'ka' }
  | { type: 'start_ack' | 'complete'; id: string }
  | { type: 'data'; id: string; payload: unknown }
  | { type: 'error'; id?: string; payload?: unknown };

/** The way of a connection, for whoever reports it. */
interface ConnectionEvents {
  onConnecting?(): void;
  onConnected?(): void;
  onReconnecting?(): void;
  onReconnected?(): void;
  onDisconnected?(): void;
  onError?(failure: { message: string; code?: number }): void;
}

interface SubscriptionClientOptions extends ConnectionEvents {
  /** Without a sign of life for so long, the line counts as dead. */
  timeoutInMs: number;
  /** Makes the payload that starts an operation: the service wants each one authorised. */
  adaptOperation(operation: GraphqlOperation): unknown;
  openSocket?(address: string): WebSocket;
}

const FIRST_RETRY_IN_MS = 1_000;
const LAST_RETRY_IN_MS = 30_000;

interface RunningOperation {
  operation: GraphqlOperation;
  subscriber: Subscriber<unknown>;
}

/**
 * Subscriptions over one websocket of a managed GraphQL service. It opens with the first subscription, closes with the
 * last, and comes back by itself with all that run.
 */
export class AppSyncSubscriptionClient {
  private readonly running = new Map<string, RunningOperation>();
  private socket?: WebSocket;
  private isReady = false;
  private wasConnected = false;
  private failedAttempts = 0;
  private nextId = 1;
  private silenceTimer?: ReturnType<typeof setTimeout>;
  private retryTimer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly address: string,
    private readonly options: SubscriptionClientOptions,
  ) {}

  request<Result>(operation: GraphqlOperation): Observable<Result> {
    return new Observable<Result>((subscriber) => {
      const id = String(this.nextId++);
      this.running.set(id, { operation, subscriber: subscriber as Subscriber<unknown> });
      if (this.isReady) this.start(id, operation);
      else if (!this.socket && !this.retryTimer) this.connect();
      return () => this.stop(id);
    });
  }

  private connect() {
    const { openSocket = (address) => new WebSocket(address, 'graphql-ws') } = this.options;
    this.retryTimer = undefined;
    if (this.wasConnected) this.options.onReconnecting?.();
    else this.options.onConnecting?.();

    const socket = openSocket(this.address);
    this.socket = socket;
    const isInUse = () => this.socket === socket;
    // On phones a socket that was closed while it connected opens all the same, and one that is closing still speaks.
    socket.onopen = () => (isInUse() ? socket.send(JSON.stringify({ type: 'connection_init' })) : socket.close());
    socket.onmessage = ({ data }) => isInUse() && this.receive(String(data));
    socket.onerror = () => isInUse() && this.options.onError?.({ message: 'The connection failed.' });
    socket.onclose = ({ code }) => isInUse() && this.endConnection(code);
    this.expectSignOfLife(this.options.timeoutInMs);
  }

  /** An end that nobody asked for is followed by another try. */
  private endConnection(code?: number) {
    clearTimeout(this.silenceTimer);
    const wasReady = this.isReady;
    this.socket = undefined;
    this.isReady = false;
    if (wasReady) this.options.onDisconnected?.();
    if (this.running.size === 0) return;
    if (code !== undefined && !wasReady) this.options.onError?.({ message: 'The connection was refused.', code });
    // A service that starts anew ends the lines of all customers in the same instant: they don't all come back in one.
    const delayInMs = Math.min(FIRST_RETRY_IN_MS * 2 ** (this.failedAttempts + Math.random()), LAST_RETRY_IN_MS);
    this.failedAttempts += 1;
    this.retryTimer = setTimeout(() => this.connect(), delayInMs);
  }

  /** Whoever renews all subscriptions ends the old ones first: the line stays up for the new ones. */
  private closeUnlessRenewed() {
    queueMicrotask(() => this.running.size === 0 && this.close());
  }

  private close() {
    const { socket } = this;
    clearTimeout(this.retryTimer);
    this.retryTimer = undefined;
    if (!socket) return;
    this.endConnection();
    socket.close();
  }

  private expectSignOfLife(timeoutInMs = this.options.timeoutInMs) {
    clearTimeout(this.silenceTimer);
    this.silenceTimer = setTimeout(() => {
      const { socket } = this;
      this.endConnection();
      socket?.close();
    }, timeoutInMs);
  }

  private receive(text: string) {
    const message = JSON.parse(text) as Message;
    this.expectSignOfLife();
    switch (message.type) {
      case 'connection_ack':
        this.acceptConnection();
        break;
      case 'connection_error':
        this.options.onError?.({ message: 'The service refused the connection.' });
        this.socket?.close();
        break;
      case 'data':
        this.running.get(message.id)?.subscriber.next(message.payload);
        break;
      case 'error':
        if (message.id) this.finish(message.id, (subscriber) => subscriber.error(message.payload));
        break;
      case 'complete':
        this.finish(message.id, (subscriber) => subscriber.complete());
        break;
      default:
    }
  }

  private acceptConnection() {
    this.isReady = true;
    this.failedAttempts = 0;
    if (this.wasConnected) this.options.onReconnected?.();
    else this.options.onConnected?.();
    this.wasConnected = true;
    for (const [id, { operation }] of this.running) this.start(id, operation);
  }

  private finish(id: string, tell: (subscriber: Subscriber<unknown>) => void) {
    const operation = this.running.get(id);
    this.running.delete(id);
    if (operation) tell(operation.subscriber);
    if (this.running.size === 0) this.closeUnlessRenewed();
  }

  private start(id: string, operation: GraphqlOperation) {
    this.send({ id, type: 'start', payload: this.options.adaptOperation(operation) });
  }

  private stop(id: string) {
    if (!this.running.delete(id)) return;
    if (this.isReady) this.send({ id, type: 'stop' });
    if (this.running.size === 0) this.closeUnlessRenewed();
  }

  private send(message: object) {
    this.socket?.send(JSON.stringify(message));
  }
}
