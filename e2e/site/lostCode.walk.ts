import { afterEach, beforeEach, expect, test } from 'vitest';
import { takeTime } from '../takeTime.ts';
import { openSite } from './openSite.ts';

let site: Awaited<ReturnType<typeof openSite>>;
beforeEach(async () => void (site = await openSite()));
afterEach(() => site.close());

test('with the files of its version gone the site has receipts, and other pages by a new start that keeps the betslip', async () => {
  const { page } = site;
  await site.logIn();
  // The last screen that is loaded ahead: after those of a bet, and that of All Sports.
  const isLoaded = () => performance.getEntriesByType('resource').some(({ name }) => /AccountScreen/.test(name));
  await page.waitForFunction(isLoaded);
  const files = '**/assets/*.js';
  await page.route(files, (route) => route.abort());
  async function choose() {
    await site.button(/^Odds: [+-]\d{3}$/).click();
    await wager.fill('7');
  }
  const wager = page.getByRole('textbox', { name: /Wager/ }).first();
  await choose();
  await site.button(/^Place \$7 bet/).click();
  await site.text(/bet placed!/).waitFor();
  await site.button('Done').click();
  await page.unroute(files);

  await choose();
  await page.route(/AllSportsContent-.*\.js/, (route) => route.abort(), { times: 1 });
  await page.getByRole('banner').getByRole('link').filter({ hasText: 'All Sports' }).click();
  await site.text('Baseball').waitFor();
  await expect.poll(() => wager.inputValue()).toBe('7');
});

test('a page whose code got lost on the way is there as soon as the customer tries again', async () => {
  const { page } = site;
  const code = /AllSportsContent-.*\.js/;
  await page.route(code, (route) => route.abort());
  await page.getByRole('banner').getByRole('link').filter({ hasText: 'All Sports' }).click();
  await site.text('Something went wrong').waitFor();
  await page.unroute(code);
  // Without a network the site stays as it is.
  await page.context().setOffline(true);
  await site.button('Try again').click();
  await takeTime();
  await page.context().setOffline(false);
  // Newer browsers ask anew for code that got lost: with them the page comes by itself once the network is back.
  await Promise.race([site.button('Try again').click(), site.text('Baseball').waitFor()]);
  await site.text('Baseball').waitFor();
  await page.waitForURL('**/all-sports');
});
