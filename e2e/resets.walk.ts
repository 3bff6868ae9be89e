import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { countApps, noteApp } from './appsInMemory.ts';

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

function findScreen() {
  const [, screen] = phone.page.frames();
  if (!screen) throw new Error('The phone has no screen');
  return screen;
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
    await noteApp(findScreen());
    const starts = await countStarts();
    // Whoever has been away for more than an hour gets the app anew.
    await press('Background');
    await phone.page.clock.fastForward(3_700_000);
    await press('Foreground');
    await expect.poll(countStarts).toBe(starts + 1);
  }
  await homePageStands();
  await noteApp(findScreen());
  await expect.poll(() => countApps(phone.page, findScreen())).toBe(1);
  const now = await watchStandingRequests();
  expect(Object.keys(now).toSorted()).toEqual(Object.keys(once).toSorted());
  // A few more or less are a matter of when the watch began. What a start leaves behind would ask ten times over.
  for (const [path, count] of Object.entries(now)) expect(count, path).toBeLessThanOrEqual(1.5 * (once[path] ?? 0) + 1);
});
