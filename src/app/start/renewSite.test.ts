import { afterEach, expect, test, vi } from 'vitest';
import { lostCode } from '#/navigation/frame/lazyPart';
import { renewSiteForLostCode } from './renewSite';

afterEach(() => vi.unstubAllGlobals());

test('the site starts anew for lost code once it answers, never in a loop, and not while the customer writes', async () => {
  const reload = vi.fn();
  const stored = new Map<string, string>();
  const page = { activeElement: { tagName: 'IFRAME' } };
  const site = vi.fn(async () => ({ ok: true }));
  vi.stubGlobal('location', { reload });
  vi.stubGlobal('document', page);
  vi.stubGlobal('fetch', site);
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: stored.set.bind(stored),
  });
  renewSiteForLostCode();

  await lostCode.bring();
  page.activeElement = { tagName: 'BODY' };
  site.mockRejectedValueOnce(new Error('offline'));
  await lostCode.bring();
  vi.useFakeTimers();
  site.mockReturnValueOnce(new Promise(() => {}));
  const end = lostCode.bring();
  await vi.advanceTimersByTimeAsync(5_000);
  await end;
  vi.useRealTimers();
  expect(reload).not.toHaveBeenCalled();

  void lostCode.bring();
  await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce());
  await lostCode.bring();
  expect(reload).toHaveBeenCalledOnce();
});
