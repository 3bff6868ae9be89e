import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';

declare global {
  interface Window {
    /** Each app has some of its own, and holds them for as long as anything holds the app. */
    flagsOfApps?: WeakRef<object>[];
  }
}

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

const press = (name: string) => phone.page.getByRole('button', { name, exact: true }).click();

/** How often the phone has asked for each address. */
async function countRequests(): Promise<Map<string, number>> {
  const requests = await phone.standIn.get<{ path: string }[]>('/stand-in/requests');
  const counts = new Map<string, number>();
  for (const { path } of requests) counts.set(path, (counts.get(path) ?? 0) + 1);
  return counts;
}

/** Each step fires what is due; then the answers get the time to arrive. */
async function pass(durationInMs: number) {
  await phone.page.clock.fastForward(durationInMs);
  await phone.page.waitForTimeout(200);
}

/** A page that still loads asks for more than one that stands. */
async function homePageStands() {
  await phone.page.frameLocator('iframe').getByText('Popular Parlays').first().waitFor();
  await phone.page.waitForTimeout(2000);
}

/** What the app asks for by itself in a few minutes and after an hour. */
async function watchStandingRequests(): Promise<Record<string, number>> {
  const before = await countRequests();
  for (let minute = 0; minute < 6; minute++) await pass(60_500);
  await pass(3_600_500);
  const after = [...(await countRequests())].map(([path, count]) => [path, count - (before.get(path) ?? 0)] as const);
  return Object.fromEntries(after.filter(([, count]) => count > 0));
}

const screen = () => phone.page.frames()[1];
const noteApp = () =>
  screen()?.evaluate(() => (window.flagsOfApps ??= []).push(new WeakRef(globalThis.QVFeatureFlags)));

/** Of those noted, the ones that are still in memory. */
async function countApps() {
  const devTools = await phone.page.context().newCDPSession(phone.page);
  await devTools.send('HeapProfiler.collectGarbage');
  return screen()?.evaluate(() => new Set(window.flagsOfApps?.flatMap((flags) => flags.deref() ?? [])).size);
}

test('an app that has started ten times over asks for as much as one that has started once, and is in memory once', async () => {
  phone = await openPhone('/');
  await phone.page.clock.install();
  await phone.page.reload();
  await homePageStands();
  const once = await watchStandingRequests();
  expect(Object.keys(once)).toContain('/application-context');

  const countStarts = async () => (await countRequests()).get('/static/NJ.json') ?? 0;
  for (let start = 0; start < 10; start++) {
    await noteApp();
    const starts = await countStarts();
    // Whoever has been away for more than an hour gets the app anew.
    await press('Background');
    await phone.page.clock.fastForward(3_700_000);
    await press('Foreground');
    await expect.poll(countStarts, { timeout: 10_000 }).toBe(starts + 1);
  }
  await homePageStands();
  await noteApp();
  await expect.poll(countApps).toBe(1);
  const now = await watchStandingRequests();
  expect(Object.keys(now).toSorted()).toEqual(Object.keys(once).toSorted());
  // A few more or less are a matter of when the watch began. What a start leaves behind would ask ten times over.
  for (const [path, count] of Object.entries(now)) expect(count, path).toBeLessThanOrEqual(1.5 * (once[path] ?? 0) + 1);
}, 120_000);
