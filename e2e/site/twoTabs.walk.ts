import { afterAll, beforeAll, expect, test } from 'vitest';
import { openSite, type SiteTab } from './openSite.ts';

let site: Awaited<ReturnType<typeof openSite>>;
let other: SiteTab;
beforeAll(async () => {
  site = await openSite();
  await site.logIn();
  other = await site.openTab('/live');
  await other.text('$1,000.00').waitFor();
});
afterAll(() => site.close());

const priceOf = ({ page }: SiteTab) =>
  page.getByRole('button', { name: /^Odds: [+-]\d{3}$/ }).filter({ visible: true });
const wagerOf = ({ page }: SiteTab) => page.getByRole('textbox', { name: /Wager/ }).filter({ visible: true }).first();

test('two tabs have one betslip and one balance', async () => {
  await priceOf(site).first().click();
  await wagerOf(site).fill('7');
  await expect.poll(() => wagerOf(other).inputValue(), { timeout: 10_000 }).toBe('7');

  await site.button('Place $7 bet').click();
  await site.text(/bet placed!/).waitFor();
  await wagerOf(other).waitFor({ state: 'hidden' });
  await other.text('$993.00').waitFor();
});

test('a bet that both tabs send is paid for once', async () => {
  const place = (tab: SiteTab) => tab.button(/^Place \$7 bet/);
  await priceOf(site).nth(1).click();

  await wagerOf(site).fill('7');
  await expect.poll(() => wagerOf(other).inputValue(), { timeout: 10_000 }).toBe('7');
  await site.standIn.post('/stand-in/faults', { role: 'SPB', kind: 'late', ms: 2000, times: 1 });

  await place(site).click();
  await place(other).click();
  await site.text(/bet placed!/).waitFor();

  await other.text(/bet placed!/).waitFor();
  for (const tab of [site, other]) await tab.text('$986.00').waitFor();
});

test('who logs out in one tab is logged out in the other, and told so', async () => {
  // The account site is the last to hear of it.
  await site.standIn.post('/stand-in/faults', {
    role: 'ACCOUNT_WEB',
    path: '/logout',
    kind: 'late',
    ms: 3000,
    times: 1,
  });
  await site.page.getByRole('button', { name: 'Account' }).click();
  await site.text('Log out').click();
  for (const tab of [site, other]) await tab.text(/re logged out$/).waitFor();
  await other.text('Got it').click();
  await other.text('Log in').waitFor();
});
