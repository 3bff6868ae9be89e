/*
 * Keeps two tabs of one browser context open on the same customer and checks what they share:
 * selections, wager, balance and log-in. The set-up logs in through the first tab and waits until
 * the second shows the balance, so each walk starts with both logged in. Late answers from the
 * back-end hold a tab in the middle of a placement while the other goes on.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { openSite, type SiteTab } from './openSite.ts';

let site: Awaited<ReturnType<typeof openSite>>;
let other: SiteTab;
beforeEach(async () => {
  site = await openSite();
  await site.logIn();
  other = await site.openTab('/live');
  await other.text('$1,000.00').waitFor();
});
afterEach(() => site.close());

const priceOf = ({ page }: SiteTab) =>
  page.getByRole('button', { name: /^Odds: [+-]\d{3}$/, disabled: false }).filter({ visible: true });
const wagerOf = ({ page }: SiteTab) => page.getByRole('textbox', { name: /Wager/ }).filter({ visible: true }).first();

/**
 * Runs of white space become one space, and the first 20 characters are kept: enough for the count
 * in brackets, and too few for prices or names further down to matter.
 */
const betslipOf = async ({ page }: SiteTab) =>
  (await page.getByRole('complementary').innerText()).replace(/\s+/g, ' ').slice(0, 20);

/** A tab stores what it has as the customer turns to another one. */
const show = ({ page }: SiteTab, visibilityState: DocumentVisibilityState) =>
  page.evaluate((state) => {
    // An own property of the document hides the browser's read-only one. It must be configurable,
    // or the second call for the same tab would throw.
    Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibilityState);

test('two tabs have one betslip and one balance', async () => {
  await priceOf(site).first().click();
  await wagerOf(site).fill('7');
  await expect.poll(() => wagerOf(other).inputValue()).toBe('7');

  await site.button('Place $7 bet').click();
  await site.text(/bet placed!/).waitFor();
  await wagerOf(other).waitFor({ state: 'hidden' });
  await other.text('$993.00').waitFor();

  await site.page.getByRole('button', { name: 'Account' }).click();
  await site.page.getByRole('link', { name: 'Deposit' }).click();
  const payment = site.page.frameLocator('iframe[title="Web page"]');
  await payment.getByText('Add $25').click();
  // $1,000 less the bet of $7 is $993, and the deposit of $25 makes it $1,018.
  await payment.getByText('Your balance is $1,018.00.').waitFor();
  await site.page.goBack();
  await other.text('$1,018.00').waitFor();
});

test('a bet that both tabs send is paid for once', async () => {
  const place = (tab: SiteTab) => tab.button(/^Place \$7 bet/);
  await priceOf(site).first().click();

  await wagerOf(site).fill('7');
  await expect.poll(() => wagerOf(other).inputValue()).toBe('7');
  // Only one request is held up, for ten minutes. The first tab's placement uses that up, so the
  // second tab's is answered at once.
  await site.standIn.post('/stand-in/faults', { role: 'SPB', kind: 'late', ms: 600_000, times: 1 });

  const isSent = site.page.waitForRequest(/\/SPB\//);
  await place(site).click();
  // The second tab may press only after the first one's request is out; otherwise its own could be
  // the one held up.
  await isSent;
  await place(other).click();
  await other.text(/bet placed!/).waitFor();

  await site.standIn.delete('/stand-in/faults');
  await site.text(/bet placed!/).waitFor();
  // One payment leaves $993; a second would have left $986.
  for (const tab of [site, other]) await tab.text('$993.00').waitFor();
});

test('a tab keeps its placement and receipt to itself, and what is chosen in another one meanwhile stays', async () => {
  await site.standIn.post('/stand-in/faults', { role: 'SPB', kind: 'late', ms: 600_000, times: 1 });
  await priceOf(site).first().click();
  await wagerOf(site).fill('7');
  // The selection must have reached the other tab before it is placed, or the walk wouldn't show
  // that it goes from there again.
  await wagerOf(other).waitFor();
  await site.button(/^Place \$7 bet/).click();

  await priceOf(other).nth(5).click();
  await show(other, 'hidden');
  await site.standIn.delete('/stand-in/faults');
  await site.text(/bet placed!/).waitFor();
  await show(other, 'visible');
  // The other tab is left with its own choice alone: the selection placed in the first tab is gone
  // from it.
  await expect.poll(() => betslipOf(other)).toContain('(1)');

  await show(site, 'hidden');
  await priceOf(other).nth(6).click();
  // The placed selection lies below the receipt, with what has come since.
  await expect.poll(() => betslipOf(site)).toContain('(3)');
  await show(site, 'visible');
  await site.button('Done').click();
  // Done takes the placed selection away. Of the three, the two chosen in the other tab remain, in
  // both tabs.
  for (const tab of [site, other]) await expect.poll(() => betslipOf(tab)).toContain('(2)');
});

test('who logs out in one tab is logged out in the other, and told so; the next customer is logged in in both', async () => {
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
  // The answer to /logout takes three seconds.
  for (const tab of [site, other]) await tab.text(/re logged out$/).waitFor();
  for (const tab of [site, other]) await tab.text('Got it').click();
  await other.text('Log in').waitFor();
  await site.logIn('bob@example.com');
  await other.text('$1,000.00').waitFor();
});
