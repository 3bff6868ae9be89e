/*
 * Places a bet after one report to the site's server has been made to fail. The page must open all
 * the same, and the reports about the bet must then reach the back-end in their order.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { listReports } from '../listReports.ts';
import { openSite } from './openSite.ts';

let site: Awaited<ReturnType<typeof openSite>>;
beforeEach(async () => void (site = await openSite()));
afterEach(() => site.close());

test('the site’s server is told what customers do; what it can’t be told holds nobody up', async () => {
  await site.logIn();
  await site.page.route('**/reports', (route) => route.abort(), { times: 1 });
  // Listening starts before the press that sends the report, as a failure that came sooner would
  // be missed. It is awaited only once the next page shows.
  const lost = site.page.waitForEvent('requestfailed', (request) => request.url().endsWith('/reports'));
  await site.text(/ @ /).click();
  await site.text(/Games Available/).waitFor();
  await lost;
  await site.button(/^Moneyline, /).click();
  await site.page.getByRole('textbox', { name: /Wager/ }).filter({ visible: true }).fill('5');
  await site.button(/^Place \$5/).click();
  await site.text('Straight bet placed!').waitFor();

  const steps = ['Placed Attempt', 'Bet Success', 'Placed Success'];
  const reports = await listReports(site.standIn, steps);
  expect(reports.map(({ name }) => name)).toEqual(steps);
  expect(reports[0]?.params).toMatchObject({ 'Site Platform': 'desktop', 'Login Status': 'logged_in' });
});
