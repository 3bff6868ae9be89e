/*
 * Sends the site through three long absences and checks that each brings exactly one new start. A
 * start is counted by its request for /static/NJ.json in the back-end's log. Each app is noted as
 * it shows, so that those still in memory can be counted at the end.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { countApps, noteApp } from '../appsInMemory.ts';
import { openSite } from './openSite.ts';

let site: Awaited<ReturnType<typeof openSite>>;
beforeEach(async () => void (site = await openSite()));
afterEach(() => site.close());

/** Another tab covers this one, or goes. */
const turn = (visibilityState: DocumentVisibilityState) =>
  site.page.evaluate((state) => {
    Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibilityState);

test('the site starts anew after hours behind another tab, and leaves nothing of its former app in memory', async () => {
  const { page } = site;
  const countStarts = async () => {
    const requests = await site.standIn.get<{ path: string }[]>('/stand-in/requests');
    return requests.filter(({ path }) => path === '/static/NJ.json').length;
  };
  // The page's clock is replaced before the reload, so that the app starts on the clock that is
  // later wound forward.
  await page.clock.install();
  await page.reload();
  for (let start = 0; start < 3; start++) {
    await site.text('Popular Parlays').waitFor();
    await noteApp(page.mainFrame());
    const starts = await countStarts();
    await turn('hidden');
    // 3,700,000 ms is 1 hour, 1 minute and 40 seconds.
    await page.clock.fastForward(3_700_000);
    await turn('visible');
    await expect.poll(countStarts).toBe(starts + 1);
  }
  await site.text('Popular Parlays').waitFor();
  await noteApp(page.mainFrame());
  await expect.poll(() => countApps(page, page.mainFrame())).toBe(1);
});
