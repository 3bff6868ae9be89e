import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { get } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { type RunningServer, startServer } from './server.ts';

const settings = { port: 0, seed: 1, startAt: Date.UTC(2026, 8, 13, 17), isClockRunning: false };
const status = '/QUORVEL_STATUS/network-check';
let server: RunningServer;

beforeAll(async () => {
  server = await startServer(settings);
});
afterEach(() => ask('/stand-in/faults', { method: 'DELETE' }));
afterAll(() => server.close());

const ask = (path: string, init?: RequestInit) => fetch(server.url + path, init);
const read = async (path: string) => (await ask(path)).json();
const post = (path: string, body: unknown, headers = {}) =>
  ask(path, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });
const misbehave = (fault: object) => post('/stand-in/faults', fault);

test('each fault befalls a real client, as often as asked', async () => {
  const role = 'QUORVEL_STATUS';
  await misbehave({ role, path: '/network-check', kind: 'status', status: 403, times: 2 });
  const answers = [await ask(status), await ask(status), await ask(status)];
  expect(answers.map((answer) => answer.status)).toEqual([403, 403, 200]);

  await misbehave({ role, kind: 'cut', times: 1 });
  await expect(ask(status)).rejects.toThrow();

  await misbehave({ role, kind: 'garbage', times: 1 });
  await expect(read(status)).rejects.toThrow();

  await misbehave({ role, kind: 'late', ms: 150, times: 1 });
  const started = performance.now();
  expect((await ask(status)).ok).toBe(true);
  expect(performance.now() - started).toBeGreaterThan(140);

  await misbehave({ role, kind: 'late', ms: 600_000, times: 1 });
  await misbehave({ role, kind: 'slow', ms: 600_000, times: 1 });
  const late = ask(status);
  await ask('/stand-in/faults', { method: 'DELETE' });
  expect((await late).ok).toBe(true);

  await misbehave({ role, kind: 'hang' });
  await expect(ask(status, { signal: AbortSignal.timeout(150) })).rejects.toThrow('timeout');
  expect((await ask('/CONFIG/static/NJ.json')).ok).toBe(true);
});

test('the built page’s script comes compressed', async () => {
  const staticFolder = await mkdtemp(join(tmpdir(), 'page-'));
  const script = 'start();\n'.repeat(1000);
  await mkdir(join(staticFolder, 'assets'));
  await writeFile(join(staticFolder, 'assets/app.js'), script);
  const withPage = await startServer({ ...settings, staticFolder });
  const answer = await fetch(`${withPage.url}/assets/app.js`);
  expect(answer.headers.get('content-encoding')).toBe('gzip');
  expect(await answer.text()).toBe(script);
  await withPage.close();
  await rm(staticFolder, { recursive: true });
});

test('a field can be missing, in maps and in each member of a list', async () => {
  await misbehave({ role: 'SB_API', path: '/in-play', kind: 'without', field: 'attachments.events' });
  const { attachments } = await read('/SB_API/in-play');
  expect(Object.keys(attachments)).toEqual(['markets', 'competitions', 'eventTypes']);

  await misbehave({ role: 'RETAIL_VENUES', kind: 'without', field: 'addressCoordinates.latitude' });
  const [venue] = await read('/RETAIL_VENUES/otr/retailLocations/all');
  expect(venue.addressCoordinates).toEqual({ longitude: expect.any(Number) });
});

test.each([
  ['/stand-in/faults', { role: 'SMP', kind: 'status' }, 'status'],
  ['/stand-in/faults', { role: 'NOBODY', kind: 'cut' }, 'NOBODY'],
  ['/stand-in/faults', { role: 'SMP', kind: 'cut', time: 2 }, 'time'],
  ['/stand-in/clock', { advanceMs: -1 }, 'advanceMs'],
  ['/stand-in/reset', {}, 'seed'],
  ['/stand-in/login', { email: 'ann@example.com', password: 'short' }, '8 characters'],
])('%s refuses %o and says why', async (path, body, reason) => {
  const answer = await post(path, body);
  expect(answer.status).toBe(400);
  expect((await answer.json()).message).toContain(reason);
});

test('the list of requests holds neither tokens nor passwords', async () => {
  const key = Buffer.from(JSON.stringify({ 'x-api-key': 'secret-1' })).toString('base64');
  await post(
    '/SMP/any?authToken=secret-2',
    { marketIds: ['1'], nested: [{ cashOutToken: 'secret-3' }] },
    { a: 'secret-4' },
  );
  await ask(`/MARKET_PRICES/graphql?header=${key}`);

  const requests = await read('/stand-in/requests?role=SMP');
  expect(requests.at(-1)).toMatchObject({ method: 'POST', path: '/any', status: 404, body: { marketIds: ['1'] } });
  expect(requests.at(-1).headerNames).toContain('a');
  const text = JSON.stringify(await read('/stand-in/requests'));
  expect(text).not.toContain('secret');
  expect(text).not.toContain(key);
});

test('a call that nobody plays is answered 404 and named in the log, without its query', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  expect((await ask('/PAPI/unknown?token=1')).status).toBe(404);
  expect(warn).toHaveBeenCalledWith(expect.stringMatching(/GET \/PAPI\/unknown$/));
  warn.mockRestore();
});

test('the same seed and clock give the same answers; a reset starts anew', async () => {
  const other = await startServer(settings);
  const paths = [
    '/SB_API/content-managed-page',
    '/SB_API/in-play?includeTabs=true',
    '/SB_API/competition-page?competitionId=12501',
  ];
  const readAll = (origin: string) => Promise.all(paths.map(async (path) => (await fetch(origin + path)).text()));
  const fresh = await readAll(other.url);

  const advance = { method: 'POST', headers: { 'content-type': 'application/json' }, body: '{"advanceMs":600000}' };
  await post('/stand-in/reset', { seed: 1 });
  expect(await readAll(server.url)).toEqual(fresh);
  await Promise.all([server, other].map(({ url }) => fetch(`${url}/stand-in/clock`, advance)));
  const later = await readAll(server.url);
  expect(later).not.toEqual(fresh);
  expect(await readAll(other.url)).toEqual(later);
  await other.close();
});

test('a page whose name leads to this machine can neither read nor steer', async () => {
  const statusFor = (host: string) =>
    new Promise(
      (resolve) => void get(server.url + status, { headers: { host } }, (answer) => resolve(answer.statusCode)),
    );
  expect(
    await Promise.all(['evil.example:8080', 'a.localhost.evil.example', 'a.localhost:8080'].map(statusFor)),
  ).toEqual([403, 403, 200]);
});

test('a taken port is named', async () => {
  const port = Number(new URL(server.url).port);
  await expect(startServer({ ...settings, port })).rejects.toThrow(`Port ${port} is taken`);
});

test('who comes by a friend’s link brings both a bonus bet with the first bet, once, and only as a new customer', async () => {
  const logIn = async (
    name: string,
    referral?: string,
    headers = {},
  ): Promise<{ token: string; user: { userId: string } }> =>
    (await post('/stand-in/login', { email: `${name}@example.com`, password: 'password', referral }, headers)).json();
  const referrer = await logIn('referrer');
  const known = await logIn('known');
  await logIn('known', referrer.user.userId);
  const friend = await logIn('friend', referrer.user.userId);
  const hesitant = await logIn('hesitant', undefined, { cookie: `session=; referral=${referrer.user.userId}` });
  const countBonusBets = () =>
    Promise.all(
      [referrer, known, friend, hesitant].map(async ({ token }) => {
        const headers = { 'x-authentication': token, 'x-sportsbook-region': 'NJ' };
        return (
          JSON.stringify(await (await ask('/PAPI/rewards/v2?channel=SPORTSBOOK_APP', { headers })).json()).split(
            '"BONUS_BET"',
          ).length - 1
        );
      }),
    );
  const before = await countBonusBets();
  await post('/stand-in/clock', { advanceMs: 120_000 });
  await post('/stand-in/bets', { count: 1 });
  await countBonusBets();
  expect((await countBonusBets()).map((count, index) => count - (before[index] ?? 0))).toEqual([2, 0, 1, 1]);
});

test('a customer sees the own wallet, and only with a session that stands: a day without them ends it', async () => {
  const logIn = async (): Promise<{ token: string }> =>
    (await post('/stand-in/login', { email: 'ann@example.com', password: 'password' })).json();
  const { token } = await logIn();
  const askWallets = (session: string) =>
    post(
      '/ACCOUNT_API/account/wallet/wallets',
      { aggregates: ['SPORTSBOOK_PLAYABLE'], accounts: [] },
      { 'x-authentication': session },
    );
  await post('/stand-in/wallet', { token, withdraw: 0.1 });
  const { aggregated_values: balances } = await (await askWallets(token)).json();
  expect(balances).toEqual([{ account_type: 'SPORTSBOOK_PLAYABLE', currency: 'USD', balance: 999.9 }]);

  await post('/stand-in/logout', { token });
  expect((await askWallets(token)).status).toBe(401);

  const next = await logIn();
  await post('/stand-in/clock', { advanceMs: 3_600_000 });
  await ask(`/stand-in/session?token=${next.token}`);
  await post('/stand-in/clock', { advanceMs: 23.5 * 3_600_000 });
  expect((await askWallets(next.token)).status).toBe(200);
  await post('/stand-in/clock', { advanceMs: 0.5 * 3_600_000 });
  expect((await askWallets(next.token)).status).toBe(401);
});

const header = Buffer.from(JSON.stringify({ Authorization: 'key', host: '127.0.0.1' })).toString('base64');
const document =
  'subscription onUpdateMarketPrice($ids: [String!]!) { onUpdateMarketPrice(ids: $ids) { marketId marketStatus } }';

function openSocket(address = `/MARKET_PRICES/graphql/realtime?header=${header}&payload=e30=`) {
  const socket = new WebSocket(server.url.replace('http', 'ws') + address, 'graphql-ws');
  const received: { type: string; payload?: { data?: { onUpdateMarketPrice: { marketId: string } } } }[] = [];
  socket.on('message', (text) => received.push(JSON.parse(String(text))));
  socket.on('error', () => undefined);
  const send = (message: object) => socket.send(JSON.stringify(message));
  return { socket, received, send, opened: new Promise((resolve) => socket.on('open', resolve)) };
}

test('a changed price reaches the subscriber, until it stops', async () => {
  // A world of its own: at another hour the only game of this page may be in its break.
  await post('/stand-in/reset', { seed: 1 });
  const { socket, received, send, opened } = openSocket();
  await opened;
  send({ type: 'connection_init' });
  const { attachments } = await read('/SB_API/in-play');
  const ids = Object.keys(attachments.markets);
  const payload = {
    data: JSON.stringify({ query: document, variables: { ids } }),
    extensions: { authorization: { Authorization: 'key' } },
  };
  send({ type: 'start', id: 'a', payload });
  await vi.waitFor(() => expect(received.map(({ type }) => type)).toEqual(['connection_ack', 'start_ack']));

  await post('/stand-in/clock', { advanceMs: 120_000 });
  await vi.waitFor(() => expect(received.at(-1)?.type).toBe('data'));
  expect(ids).toContain(received.at(-1)?.payload?.data?.onUpdateMarketPrice.marketId);

  send({ type: 'stop', id: 'a' });
  await vi.waitFor(() => expect(received.at(-1)?.type).toBe('complete'));
  await post('/stand-in/clock', { advanceMs: 120_000 });
  await ask(status);
  expect(received.at(-1)?.type).toBe('complete');
  socket.close();
});

test('a websocket without a key, or with a request that the service does not know, is told so', async () => {
  const { received, send, opened } = openSocket('/MARKET_PRICES/graphql/realtime');
  await opened;
  const payload = {
    data: '{"query":"subscription { onNothing }"}',
    extensions: { authorization: { 'x-api-key': 'key' } },
  };
  send({ type: 'start', id: 'a', payload });
  send({ type: 'connection_init' });
  await vi.waitFor(() => expect(received.map(({ type }) => type)).toEqual(['error', 'connection_error']));
});

test('a websocket can be cut while it is open, and refused', async () => {
  const open = openSocket();
  await open.opened;
  const closed = new Promise((resolve) => open.socket.on('close', resolve));
  await misbehave({ role: 'MARKET_PRICES', kind: 'cut', times: 1 });
  await closed;
  const next = openSocket();
  await next.opened;
  next.socket.close();

  await misbehave({ role: 'MARKET_PRICES', kind: 'status', status: 401, times: 1 });
  const refused = openSocket();
  const error = await new Promise((resolve) => refused.socket.on('error', resolve));
  expect(String(error)).toContain('401');
});
