import { afterEach, expect, test, vi } from 'vitest';
import { reloadWhereMessagesGetLost } from './reloadWhereMessagesGetLost';

afterEach(() => vi.unstubAllGlobals());

test.each([
  ['loses what is posted on leaving', true, 1],
  ['keeps it until the return', false, 0],
])('where a browser %s, a page that comes back is loaded anew (%s)', (_browser, isLossy, reloads) => {
  const page = new EventTarget();
  const reload = vi.fn();
  let isAway = false;
  const port1: { onmessage?(message: { data: unknown }): void } = {};
  const port2 = { postMessage: (data: unknown) => void ((isAway && isLossy) || port1.onmessage?.({ data })) };
  vi.stubGlobal('window', page);
  vi.stubGlobal('location', { reload });
  vi.stubGlobal('MessageChannel', function MessageChannel() {
    return { port1, port2 };
  });
  reloadWhereMessagesGetLost();
  const show = () => page.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));

  isAway = true;
  page.dispatchEvent(new Event('pagehide'));
  isAway = false;
  show();
  expect(reload).toHaveBeenCalledTimes(reloads);
});
