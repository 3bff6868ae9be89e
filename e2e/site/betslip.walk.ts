import type { Locator } from 'playwright';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { openSite } from './openSite.ts';

let site: Awaited<ReturnType<typeof openSite>>;
beforeEach(async () => {
  site = await openSite();
  await site.logIn();
});
afterEach(() => site.close());

const panel = () => site.page.getByRole('complementary', { name: 'Betslip' });
const wager = () => panel().getByRole('textbox', { name: /Wager/ }).filter({ visible: true });
const press = (name: string | RegExp) => site.page.getByRole('button', { name }).filter({ visible: true });
const address = () => new URL(site.page.url()).pathname;

async function betFiveDollars() {
  await wager().fill('5');
  await panel()
    .getByRole('button', { name: /^Place \$5/ })
    .click();
  await panel().getByText('Straight bet placed!').waitFor();
}

test('a bet is placed beside the page, which stays as it is, and leads to My Bets', async () => {
  await press(/^Odds: [+-]\d{3}$/)
    .first()
    .click();
  await betFiveDollars();
  await site.text('$995.00').waitFor();
  expect(address()).toBe('/');

  // In a narrower window the receipt covers the page, and comes back to its side.
  await site.page.setViewportSize({ width: 800, height: 900 });
  await panel().waitFor({ state: 'detached' });
  await site.text('Straight bet placed!').waitFor();
  await site.page.setViewportSize({ width: 1440, height: 900 });
  await panel().getByRole('button', { name: 'My Bets' }).click();
  await site.text('$5.00').waitFor();
  expect(address()).toBe('/my-bets');
  await panel().getByText('Betslip empty').waitFor();

  await site.text(/^Box Score/).click();
  await site.page.waitForURL('**/box-score?*');
  await site.page.goBack();
  await site.text('$5.00').waitFor();

  await site.button(/^Cash out/).click();
  await site.button(/^Cashout/).click();
  await site.text('$995.00').waitFor({ state: 'hidden' });
  await site.page.locator('[aria-live]', { hasText: /^Cashed out for \$/ }).waitFor();

  await site.page.getByRole('tab', { name: 'Settled' }).click();
  await site.text(/^Cashed out/i).waitFor();
  await site.page.reload();
  await site.text(/^Cashed out/i).waitFor();
});

test('a bet that is built on a page of its own is placed beside it, and the next choice begins another', async () => {
  await site.page.goto(new URL('/kelvora', site.page.url()).href);
  await press(/Over \d+.*, [+-]\d+$/)
    .first()
    .click();
  await betFiveDollars();
  expect(address()).toBe('/kelvora');
  await press(/Under \d+.*, [+-]\d+$/)
    .first()
    .click();
  await panel()
    .getByText(/Under \d+/)
    .first()
    .waitFor();
  expect(await wager().inputValue()).toBe('');
});

test('who has only a keyboard skips the page’s prices on the way to the betslip, and stays there after the receipt', async () => {
  await site.page.goto(new URL('/', site.page.url()).href);
  await press(/^Odds: [+-]\d{3}$/)
    .first()
    .press('Enter');
  await wager().waitFor();
  const { keyboard } = site.page;
  const hasFocus = (control: Locator) => control.evaluate((element) => element === document.activeElement);
  await keyboard.press('Tab');
  expect(await hasFocus(site.page.getByRole('button', { name: 'go to betslip' }))).toBe(true);
  // The rest of the page is as near.
  await keyboard.press('Tab');
  await keyboard.press('Shift+Tab');
  expect(await hasFocus(press(/^Odds: [+-]\d{3}$/).first())).toBe(true);
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  const isInPanel = () => site.page.evaluate(() => document.activeElement?.closest('aside') !== null);
  expect(await isInPanel()).toBe(true);
  await wager().fill('5');
  await panel()
    .getByRole('button', { name: /^Place \$5/ })
    .press('Enter');
  await panel().getByRole('button', { name: 'Done' }).press('Enter');
  await panel().getByText('Betslip empty').waitFor();
  expect(await isInPanel()).toBe(true);

  // Enlarged to 200 %, a window has the betslip on a page of its own.
  await site.page.setViewportSize({ width: 640, height: 400 });
  await press(/^Odds: [+-]\d{3}$/)
    .first()
    .press('Enter');
  await press('go to betslip').waitFor();
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await site.page.waitForURL('**/betslip');
});
