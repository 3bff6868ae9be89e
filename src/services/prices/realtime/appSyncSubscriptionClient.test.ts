import { expect, test, vi } from 'vitest';
import { AppSyncSubscriptionClient } from './appSyncSubscriptionClient';

function createBench() {
  const sockets: WebSocket[] = [];
  const onError = vi.fn();
  const client = new AppSyncSubscriptionClient('wss://prices', {
    timeoutInMs: 1_000,
    adaptOperation: ({ query }) => query,
    onError,
    openSocket() {
      const socket = { send: vi.fn(), close: vi.fn() } as unknown as WebSocket;
      sockets.push(socket);
      return socket;
    },
  });
  const subscribe = (query: string) => client.request({ query }).subscribe();
  const accept = (socket: WebSocket | undefined) => {
    socket?.onopen?.({} as Event);
    socket?.onmessage?.({ data: '{"type":"connection_ack"}' } as MessageEvent);
  };
  return { sockets, onError, subscribe, accept };
}

const start = (id: string, payload: string) => JSON.stringify({ id, type: 'start', payload });

test('renewed subscriptions go on over the same line; the last one closes it', async () => {
  const { sockets, subscribe, accept } = createBench();
  const first = subscribe('old');
  accept(sockets[0]);
  first.unsubscribe();
  const second = subscribe('new');
  await Promise.resolve();
  expect(sockets).toHaveLength(1);
  expect(sockets[0]?.close).not.toHaveBeenCalled();
  expect(sockets[0]?.send).toHaveBeenLastCalledWith(start('2', 'new'));

  second.unsubscribe();
  await Promise.resolve();
  expect(sockets[0]?.close).toHaveBeenCalledOnce();
});

test('a line that was given up while it connected is closed when it opens, and takes no subscription', async () => {
  const { sockets, onError, subscribe, accept } = createBench();
  subscribe('old').unsubscribe();
  await Promise.resolve();
  const subscription = subscribe('new');
  sockets[0]?.onerror?.({} as Event);
  accept(sockets[0]);
  expect(sockets[0]?.close).toHaveBeenCalledTimes(2);
  expect(onError).not.toHaveBeenCalled();
  expect(sockets[1]?.send).not.toHaveBeenCalled();

  accept(sockets[1]);
  expect(sockets[1]?.send).toHaveBeenLastCalledWith(start('2', 'new'));
  subscription.unsubscribe();
});
