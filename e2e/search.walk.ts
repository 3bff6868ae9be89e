/*
 * Searches for teams and checks what survives: results after a bet or a visit to a game, the
 * history at the next visit, and older results when a request fails. The helpers look things up
 * through `phone` at each call, so they follow the phone of the running test. They take visible
 * matches, since pages that were left can still be in the document.
 */
import { expect, test } from 'vitest';
import { betInTurns, type SportPhone } from './openSport.ts';
import { takeTime } from './takeTime.ts';

let phone: SportPhone;
betInTurns('Football', (next) => (phone = next));

const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).filter({ visible: true }).first();
const link = (name: string) => phone.screen.getByLabel(name, { exact: true }).filter({ visible: true }).first();
const text = (words: string | RegExp) => phone.screen.getByText(words).filter({ visible: true }).first();
const tab = (name: RegExp) => phone.screen.getByRole('tab', { name }).filter({ visible: true }).first();
/** A page that comes back at once stands beside itself for a moment, as it is still leaving. */
const field = () => phone.screen.getByPlaceholder('Search').last();

/** To the first game that was found, and back. */
async function visitGame() {
  await text('More').click();
  await text(/Games? Available/).waitFor();
  // Goes back through the shell of the phone, as no button of the page is pressed for it.
  await phone.screen.evaluate(() => window.phone?.shell.goBack());
  await field().waitFor();
}

test('three letters lead to a placed bet, and are not asked for again at the next visit', async () => {
  await phone.tab('Home').click();
  await link('Search').click();
  await field().fill('por');
  await button(/^Search sportsbook for Port Alden/).click();
  await button(/Odds$/).click();
  await phone.openBetslip();
  await phone.wager('10');
  await phone.button(/place/i).click();
  await phone.button('Done').click();

  // The results are still there.
  await button(/Odds$/).waitFor();
  await button('Close').click();
  await text('$990.00').waitFor();
  await link('Search').click();
  // The search opens with the history and not with the old results; the entry there leads to them
  // again.
  await phone.screen.getByTestId('search-history-header').waitFor();
  await button(/^Search sportsbook for Port Alden/).click();
  await button(/Odds/).waitFor();

  await visitGame();
  await button(/Odds/).waitFor();

  const customer = { email: 'bob@example.com', password: 'correct horse' };
  // Another customer logs in while the results are open. The hint for an empty search must take
  // their place, so nothing of the first customer's search is left to the second.
  await phone.screen.evaluate((next) => window.phone?.shell.account.logIn(next), customer);
  await text(/^Try searching for/).waitFor();
});

test('what was found stays when more of it can’t be had', async () => {
  await phone.tab('Home').click();
  await link('Search').click();
  await field().fill('port alden');
  await field().press('Enter');
  await tab(/Basketball/).waitFor();
  // Set only after the first results are there, so it is the request for the tab that fails. It
  // has no number of times and holds until it is deleted.
  await phone.standIn.post('/stand-in/faults', { role: 'SEARCH_SERVICE', kind: 'status', status: 500 });
  await tab(/Basketball/).click();
  await text('Something went wrong on our end.').waitFor();
  // The older results must stand beside the error.
  await button(/Odds$/).waitFor();

  await phone.standIn.delete('/stand-in/faults');
  await takeTime();
  await tab(/Basketball/).click();
  await tab(/Basketball Results$/).waitFor();
  await text('Something went wrong on our end.').waitFor({ state: 'hidden' });
});

test('from a sport only its games are found, until the customer asks for all', async () => {
  await text('Futures').waitFor();
  await link('Search').click();
  await text('Search in:').waitFor();
  await field().fill('port alden');
  await text(/^Port Alden Harbors @/).waitFor();
  // The count doesn't wait; the game found above shows that the results have arrived, so a missing
  // tab means something.
  expect(await tab(/Basketball/).count()).toBe(0);

  await button('Clear Football from contextual search').click();
  await tab(/Basketball/).waitFor();
  // The wider search has to survive a visit to a game, or the Basketball tab would be gone on the
  // return.
  await visitGame();
  await tab(/Basketball/).waitFor();
});
