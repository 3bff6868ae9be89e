import { afterEach, beforeEach, expect, test } from 'vitest';
import { takeTime } from '../takeTime.ts';
import { openSite } from './openSite.ts';

let site: Awaited<ReturnType<typeof openSite>>;
beforeEach(async () => void (site = await openSite()));
afterEach(() => site.close());

test('code that got lost once comes with a new start of the site, which keeps the betslip', async () => {
  const { page } = site;
  await page.route(/AllSportsContent-.*\.js/, (route) => route.abort(), { times: 1 });
  await site.button(/^Odds: [+-]\d{3}$/).click();
  await page.getByRole('textbox', { name: /Wager/ }).first().fill('7');
  await page.getByRole('banner').getByRole('link').filter({ hasText: 'All Sports' }).click();
  await site.text('Baseball').waitFor();
  await expect.poll(() => page.getByRole('textbox', { name: /Wager/ }).first().inputValue()).toBe('7');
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
  await site.button('Try again').click();
  await site.text('Baseball').waitFor();
  await page.waitForURL('**/all-sports');
});
