import { afterEach, beforeEach, expect, test } from 'vitest';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { openSite } from './openSite.ts';
import { playOwnHosts } from './playOwnHosts.ts';

let site: Awaited<ReturnType<typeof openSite>>;
let strangers: string[];
beforeEach(async () => {
  site = await openSite();
  // These routes must be in place before a tab opens the https address, or that load would look
  // for the real host.
  strangers = await playOwnHosts(site.page.context(), site.address);
});
afterEach(() => site.close());

test('under its own name the site takes a bet, and asks nobody whom a link names', async () => {
  const link = '/?runtimeEnv=DEVSTACK&devstackName=evil.example/&region=PA&country=CA&launchUrl=/deposit';
  const tab = await site.openTab(link, `https://${PRIMARY_WEB_HOST}`);
  await tab.logIn();
  await tab.button(/^Odds: [+-]\d{3}$/).click();
  await tab.page.getByRole('textbox', { name: /Wager/ }).filter({ visible: true }).fill('5');
  await tab.button(/^Place \$5/).click();
  await tab.text('Straight bet placed!').waitFor();
  await tab.text('$995.00').waitFor();
  expect(strangers).toEqual([]);
});
