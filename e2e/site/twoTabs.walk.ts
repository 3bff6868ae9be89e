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

test('two tabs have one betslip and one balance, and a bet is placed once', async () => {
  await site.page
    .getByRole('button', { name: /^Odds: [+-]\d{3}$/ })
    .filter({ visible: true })
    .first()
    .click();
  const fields = [site, other].map(({ page }) =>
    page.getByRole('textbox', { name: /Wager/ }).filter({ visible: true }).first(),
  );
  await fields[0]?.fill('7');
  await fields[1]?.waitFor();
  await expect.poll(() => fields[1]?.inputValue()).toBe('7');

  await site.button('Place $7 bet').click();
  await site.text(/bet placed!/).waitFor();
  await fields[1]?.waitFor({ state: 'hidden' });
  await other.text('$993.00').waitFor();
});
