/*
 * Drives the events manager through a faked core channel and looks at what reaches analytics and
 * the store. `open` replaces the channel's start and subscription, so a test can send an event to
 * the current listeners and get back the logs it caused. The rate limiter is also tested by itself
 * with a clock set by hand. The manager's tests go through the module's shared limiter, which runs
 * on the real clock, so counts for an identifier carry over from one call to the next.
 */
import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { type CoreEvent, type CoreEventListener, CoreEvents } from '#/shell/coreModules/coreEvents';
import { eventsManager } from './eventsManager';
import { createRateLimiter } from './rateLimiter';

async function open() {
  // With the debug flag on there are two listeners: the one that keeps the latest events and,
  // after `manager.subscribe()`, the one that handles them.
  const listeners = new Set<CoreEventListener>();
  vi.spyOn(CoreEvents, 'initialize').mockResolvedValue(undefined);
  vi.spyOn(CoreEvents, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  const flags = createTestFlags({
    FERNOS_LOG_401_EVENTS: true,
    FERNOS_ADDITIONAL_CORE_EVENTS_DEBUG_MESSAGES: true,
    FERNOS_EMIT_CORE_EVENTS: {
      Session: [{ logIdentifier: 'EXPIRED' }, { logIdentifier: 'session', rateLimit: 1 }],
      Heartbeat: [{ logIdentifier: 'alive', rateLimit: 0 }],
    },
  });
  const logged: unknown[] = [];
  const dispatch = vi.fn();
  // Analytics is given a function that makes the payload; calling it here lets the tests compare
  // plain values.
  const log = (name: string, payload: unknown) => void logged.push([name, (payload as () => object)()]);
  const manager = await eventsManager(flags, { log }, { dispatch });
  manager.subscribe();
  const emit = (event: CoreEvent) => {
    // Cleared for every event, so that a result holds the logs of that event alone.
    logged.length = 0;
    for (const listener of listeners) listener(event);
    return [...logged];
  };
  const emitLine = (name: string, message: unknown) =>
    emit({ name, data: JSON.stringify({ log: { message, level: 1 } }) });
  return { manager, dispatch, emit, emitLine };
}

test('events reach the vendor that they are meant for; money that moved refreshes the wallet', async () => {
  const { dispatch, emit } = await open();
  const payload = { eventName: 'wallet-balance-changed', parameters: { a: 1 }, vendorName: 'GTM' };
  // The tag is matched in any case. A vendor's tag also comes before the wallet check, so this
  // event is logged and does not refresh the wallet despite its name.
  expect(emit({ name: 'wallet-balance-changed', vendorTag: 'gtm', data: '{"a":1}' })).toEqual([['Aw Events', payload]]);
  expect(emit({ name: 'x', vendorTag: 'Segment', data: 'no JSON' })).toMatchObject([['Aw Events', { parameters: {} }]]);
  // '7' is valid JSON but no record, so the event is dropped, whereas the unreadable text above
  // became an empty record.
  expect(emit({ name: 'x', vendorTag: 'GTM', data: '7' })).toEqual([]);
  expect(dispatch).not.toHaveBeenCalled();
  // BRAZE is not among the known tags, so the event's name decides and the wallet is requested.
  emit({ name: 'wallet-balance-changed', vendorTag: 'BRAZE' });
  expect(dispatch).toHaveBeenCalledOnce();
});

test('log lines are reported by the rules, refused requests always; nothing breaks the channel', async () => {
  const { manager, emit, emitLine } = await open();
  const line = { um_message: 'Session expired', um_timestamp: undefined, um_level: 1 };
  // Two rules match this one line, 'EXPIRED' and 'session', and each reports it.
  expect(emitLine('Session', 'Session expired')).toEqual([
    ['Session', line],
    ['Session', line],
  ]);
  // The 'session' rule has used up its one report for this minute; the rule without a rate still
  // reports.
  expect(emitLine('Session', 'Session expired')).toHaveLength(1);
  expect(emitLine('Heartbeat', 'Alive')).toEqual([]);
  // No rule exists for 'Other', yet the refused request is reported. Its path is lower-cased and
  // trimmed, while the message keeps its original form.
  expect(emitLine('Other', 'Code: 401 Request: /Wallet  ')).toMatchObject([
    ['SessionInvalidated', { um_message: 'Code: 401 Request: /Wallet  ', reason: '401 on request: /wallet' }],
  ]);
  // A 401 without a request, a message that isn't text and a JSON null are passed over without an
  // error.
  expect([emitLine('Other', 'Code: 401'), emitLine('Session', 7), emit({ name: 'Session', data: 'null' })]).toEqual([
    [],
    [],
    [],
  ]);

  // Seven events were sent above, so this runs from 7 to 100 and brings the total to 101. One more
  // than is kept pushes out id 0, and the list begins with id 1.
  for (let count = manager.getLatestEvents().length; count <= 100; count += 1) emit({ name: 'x' });
  expect(manager.getLatestEvents()).toHaveLength(100);
  expect(manager.getLatestEvents()[0]).toMatchObject({ id: 1 });
  manager.cancel();
  // 'expired' matches the rule without a rate, so the empty result comes from the cancelling and
  // not from a limit.
  expect(emitLine('Session', 'expired')).toEqual([]);
});

test('a rate is counted for each identifier and begins anew with the next minute', () => {
  let now = 0;
  const { logWithRateLimit } = createRateLimiter(() => now);
  const log = vi.fn();
  // With a limit of 2, the third 'a' is dropped and 'b' has its own count. At 60,000 exactly a
  // minute has passed since the first 'a', so a new count begins: four logs in all.
  for (const [time, identifier] of [
    [0, 'a'],
    [1, 'a'],
    [2, 'a'],
    [3, 'b'],
    [60_000, 'a'],
  ] as const) {
    now = time;
    logWithRateLimit(identifier, log, 2);
  }
  expect(log).toHaveBeenCalledTimes(4);
});
