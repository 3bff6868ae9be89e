import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { renewSite } from './renewSite';

const reload = vi.fn();
const site = vi.fn(async () => ({ ok: true }));
const page = { activeElement: { tagName: 'BODY' } };
const lost = new Error('404');

beforeEach(() => {
  const stored = new Map<string, string>();
  vi.useFakeTimers();
  vi.stubGlobal('location', { reload });
  vi.stubGlobal('document', page);
  vi.stubGlobal('fetch', site);
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: stored.set.bind(stored),
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Whether the site starts anew for code that is gone. Else whoever needs the code hears of it. */
async function startsAnew(shortestPauseInMs?: number) {
  reload.mockClear();
  const failed = vi.fn();
  void renewSite(lost, shortestPauseInMs).catch(failed);
  await vi.advanceTimersByTimeAsync(5_000);
  const hasStarted = reload.mock.calls.length > 0;
  expect(failed.mock.calls).toEqual(hasStarted ? [] : [[lost]]);
  return hasStarted;
}

test('the site starts anew for lost code: once it answers, not while the customer writes, and never in a loop', async () => {
  site.mockRejectedValueOnce(new Error('offline'));
  expect(await startsAnew()).toBe(false);
  site.mockReturnValueOnce(new Promise(() => {}));
  expect(await startsAnew()).toBe(false);

  page.activeElement.tagName = 'IFRAME';
  expect(await startsAnew()).toBe(false);
  page.activeElement.tagName = 'BODY';

  expect(await startsAnew()).toBe(true);
  expect(await startsAnew()).toBe(false);
  // Nothing is on screen yet.
  expect(await startsAnew(10_000)).toBe(true);
  vi.setSystemTime(Date.now() + 600_000);
  expect(await startsAnew()).toBe(true);

  vi.stubGlobal('sessionStorage', undefined);
  expect(await startsAnew()).toBe(false);
});
