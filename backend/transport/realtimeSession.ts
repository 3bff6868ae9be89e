import * as v from 'valibot';
import type { WebSocket } from 'ws';
import { readInput } from '../refusal.ts';
import { type GraphqlService, graphqlRequest, requireKey, type Subscription } from '../services/graphqlService.ts';
import type { World } from '../world/worldTypes.ts';

const connectionTimeoutMs = 300_000;

const jsonText = v.pipe(v.string(), v.parseJson());
const keyHeaders = v.record(v.string(), v.unknown());
const connectionHeader = v.pipe(
  v.string('The address has no parameter "header".'),
  v.transform((text) => Buffer.from(text, 'base64').toString()),
  v.parseJson(),
  keyHeaders,
);
const startPayload = v.object({
  data: v.pipe(jsonText, graphqlRequest),
  extensions: v.object({ authorization: keyHeaders }),
});
const message = v.pipe(
  jsonText,
  v.variant('type', [
    v.object({ type: v.literal('connection_init') }),
    v.object({ type: v.literal('start'), id: v.string(), payload: v.unknown() }),
    v.object({ type: v.literal('stop'), id: v.string() }),
  ]),
);

/** One websocket of an app, in the protocol of the managed GraphQL service. */
export class RealtimeSession {
  /** By the id that the app has given them. */
  private readonly subscriptions = new Map<string, Subscription>();

  constructor(
    private readonly client: WebSocket,
    private readonly service: GraphqlService,
    private readonly header: string | undefined,
  ) {
    client.on('message', (data) => this.receive(String(data)));
  }

  keepAlive() {
    this.send({ type: 'ka' });
  }

  push(world: World, changedMarketIds: readonly string[]) {
    for (const [id, subscription] of this.subscriptions) {
      for (const payload of subscription(world, changedMarketIds)) this.send({ id, type: 'data', payload });
    }
  }

  private receive(text: string) {
    let id: string | undefined;
    let failure = 'error';
    try {
      const received = readInput(message, text);
      if (received.type === 'connection_init') {
        failure = 'connection_error';
        requireKey(readInput(connectionHeader, this.header));
        this.send({ type: 'connection_ack', payload: { connectionTimeoutMs } });
        return;
      }
      id = received.id;
      if (received.type === 'start') {
        const { data, extensions } = readInput(startPayload, received.payload);
        requireKey(extensions.authorization);
        this.subscriptions.set(id, this.service.subscribe(data));
        this.send({ id, type: 'start_ack' });
      } else {
        this.subscriptions.delete(id);
        this.send({ id, type: 'complete' });
      }
    } catch (error) {
      const text = error instanceof Error ? error.message : String(error);
      this.send({ id, type: failure, payload: { errors: [{ message: text }] } });
      if (failure === 'connection_error') this.client.close();
    }
  }

  private send(content: unknown) {
    this.client.send(JSON.stringify(content));
  }
}
