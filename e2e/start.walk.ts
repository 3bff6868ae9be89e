/*
 * Starts the app in the phone on a web page, plainly or through a link, and checks which page and
 * tab the customer lands on. Each walk opens its own phone into the shared variable, which the
 * helpers read when called and the clean-up closes. The page around the phone has its buttons,
 * such as Back, while the app itself is reached through the phone's screen.
 */
import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { openLink } from './openLink.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

const tab = (name: string) => phone.screen.getByRole('tab', { name });
const livePage = () => phone.screen.getByRole('heading', { name: 'Live Now' });
const turn = (label: string) => phone.page.getByRole('button', { name: label, exact: true }).click();

test('from launch through all tabs and back; maintenance covers the app', async () => {
  phone = await openPhone('/?region=NJ');
  await phone.text('Popular Parlays').waitFor();
  for (const name of ['All Sports', 'Live Now', 'My Bets', 'Account', 'Home']) {
    await tab(name).click();
    await expect.poll(() => tab(name).getAttribute('aria-selected')).toBe('true');
    // The browser spares itself what another tab covers.
    expect(await phone.text('Popular Parlays').count()).toBe(name === 'Home' ? 1 : 0);
  }
  await turn('Back');

  await phone.standIn.post('/stand-in/maintenance', { maintenanceMode: true, title: 'Back at noon' });
  await phone.page.reload();
  const frame = phone.page.frameLocator('iframe');
  await frame.getByText('Back at noon').waitFor();
});

test('a link that the app was launched with opens its page; a foreign one opens nothing inside', async () => {
  phone = await openLink('/live');
  await livePage().waitFor();
  // The clean-up closes only the phone that the variable holds last, so this one is closed before
  // it is replaced.
  await phone.close();

  phone = await openLink('https://evil.example/session');
  await tab('Home').waitFor();
  // The foreign address must leave the app at Home without a frame that could show it.
  await expect.poll(() => phone.screen.evaluate(() => document.querySelectorAll('iframe').length)).toBe(0);
});

test('of two links that start the app the customer gets the one opened last', async () => {
  phone = await openLink('/live');
  // Each answer about the region takes 1.5 seconds, which keeps the app loading long enough for
  // the second link to arrive before the start is over.
  await phone.standIn.post('/stand-in/faults', { role: 'REGION_SERVICE', kind: 'late', ms: 1_500 });
  await phone.page.reload();
  // The reload replaces the frame that phone.screen was taken from, so the app is looked up anew
  // through the page.
  const app = phone.page.frameLocator('iframe');
  await app.getByRole('progressbar', { name: 'Loading' }).waitFor();
  await phone.page
    .frames()[1]
    ?.evaluate(() => window.phone?.shell.openLink('https://sportsbook.quorvel.example/my-bets'));
  await app.getByText('No active bets').waitFor();
  await expect.poll(() => app.getByRole('tab', { name: 'My Bets' }).getAttribute('aria-selected')).toBe('true');
});

test('a link that is opened while the app runs opens its page in its own tab, and back leads home', async () => {
  phone = await openPhone('/?region=NJ');
  await tab('Home').waitFor();
  await turn('Background');
  // The second round shows that Back has left the app ready for the same link again.
  for (let time = 0; time < 2; time++) {
    await turn('Open a link to live games');
    await livePage().waitFor();
    await expect.poll(() => tab('Live Now').getAttribute('aria-selected')).toBe('true');
    await turn('Back');
    await livePage().waitFor({ state: 'hidden' });
  }
  expect(await tab('Home').getAttribute('aria-selected')).toBe('true');
});
