import { WebSocket } from 'ws';
import { loopbackAddress } from '../modules/loopbackAddress.ts';

type Emit = (eventName: string, payload: unknown) => void;

interface RequestBody {
  string?: string;
}

/** The bytes of answers that the platform keeps for the app: it hands out a key to them. */
export class BlobStore {
  private readonly blobs = new Map<string, Buffer>();

  readonly modules = {
    BlobModule: {
      getConstants: () => ({}),
      addNetworkingHandler: () => undefined,
      release: (blobId: string) => void this.blobs.delete(blobId),
    },
    FileReaderModule: {
      readAsText: async ({ blobId }: { blobId: string }) => String(this.blobs.get(blobId) ?? ''),
      readAsDataURL: async ({ blobId }: { blobId: string }) =>
        `data:application/octet-stream;base64,${this.blobs.get(blobId)?.toString('base64') ?? ''}`,
    },
  };

  keep(bytes: Buffer) {
    const blobId = crypto.randomUUID();
    this.blobs.set(blobId, bytes);
    return { blobId, offset: 0, size: bytes.length };
  }
}

/** Plays the platform's HTTP module. */
export function createNetworkingModule(
  emit: Emit,
  serverOrigin: string,
  refuse: (address: string) => void,
  blobs: BlobStore,
) {
  const running = new Map<number, AbortController>();

  async function send(
    id: number,
    method: string,
    url: string,
    headers: [string, string][],
    body: string | undefined,
    responseType: string,
  ) {
    const address = loopbackAddress(url, serverOrigin);
    if (!address) {
      refuse(url);
      return emit('didCompleteNetworkResponse', [id, 'This phone has no way out of its machine', false]);
    }
    const controller = new AbortController();
    running.set(id, controller);
    try {
      const answer = await fetch(address, { method, headers, body, signal: controller.signal });
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
      const bytes = Buffer.from(await answer.arrayBuffer());
      const text = () => bytes.toString(responseType === 'base64' ? 'base64' : 'utf8');
      emit('didReceiveNetworkData', [id, responseType === 'blob' ? blobs.keep(bytes) : text()]);
      emit('didCompleteNetworkResponse', [id, '', false]);
    } catch (error) {
      if (!controller.signal.aborted) emit('didCompleteNetworkResponse', [id, String(error), false]);
    } finally {
      running.delete(id);
    }
  }

  return {
    sendRequest: (
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      body: RequestBody,
      responseType: string,
    ) => {
      const text = method === 'GET' || method === 'HEAD' ? undefined : body.string;
      void send(id, method, url, headers, text, responseType);
    },
    abortRequest: (id: number) => running.get(id)?.abort(),
    clearCookies: (callback: (isCleared: boolean) => void) => callback(true),
    addListener: () => undefined,
    removeListeners: () => undefined,
    close: () => running.forEach((controller) => controller.abort()),
  };
}

/** Plays the platform's websocket module. */
export function createWebSocketModule(emit: Emit, serverOrigin: string, refuse: (address: string) => void) {
  const sockets = new Map<number, WebSocket>();

  return {
    connect(url: string, protocols: string[] | null, _options: unknown, id: number) {
      const address = loopbackAddress(url, serverOrigin);
      if (!address) {
        refuse(url);
        return emit('websocketFailed', { id, message: 'This phone has no way out of its machine' });
      }
      const socket = new WebSocket(address, protocols ?? []);
      sockets.set(id, socket);
      socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
      socket.on('message', (data) => emit('websocketMessage', { id, type: 'text', data: String(data) }));
      socket.on('error', (error) => emit('websocketFailed', { id, message: error.message }));
      socket.on('close', (code, reason) => {
        sockets.delete(id);
        emit('websocketClosed', { id, code, reason: String(reason) });
      });
    },
    send: (message: string, id: number) => sockets.get(id)?.send(message),
    sendBinary: (message: string, id: number) => sockets.get(id)?.send(Buffer.from(message, 'base64')),
    ping: (id: number) => sockets.get(id)?.ping(),
    close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
    addListener: () => undefined,
    removeListeners: () => undefined,
    closeAll: () => sockets.forEach((socket) => socket.terminate()),
  };
}
