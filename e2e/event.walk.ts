/*
 * Opens games and a league to see how tabs of markets cope with a failing service, and how a
 * player's card is reached from a market or from the league's stars. `takeTurns` hands over a
 * phone opened on the live page, and each test follows a link from there to where it begins.
 */
import { test } from 'vitest';
import { followLink, openLink } from './openLink.ts';
import { takeTurns } from './takeTurns.ts';

let phone: Awaited<ReturnType<typeof openLink>>;
takeTurns({ open: () => openLink('/live') }, (next) => (phone = next));

const tab = (name: string | RegExp) => phone.screen.getByRole('tab', { name }).filter({ visible: true }).first();

/** The next game of the football page that has not begun. */
async function openNextGame() {
  await followLink(phone, '/sports/football');
  // Only a start time such as “7:15 PM ET” fits, so a game that shows none is passed over.
  await phone.text(/\d+:\d\d [AP]M ET$/).click();
  await tab('Game Lines').waitFor();
}

test('a tab whose markets can’t be had says so, and is there as soon as the service is', async () => {
  await openNextGame();
  // Set without a number of times, so it lasts until it is deleted. Game Lines was loaded before
  // and still has its markets.
  await phone.standIn.post('/stand-in/faults', { role: 'SB_API', path: '/event-page', kind: 'status', status: 503 });
  await tab('Totals').click();
  await phone.screen.getByRole('button', { name: 'Try again' }).waitFor();
  await tab('Game Lines').click();
  await phone.text('Moneyline').waitFor();
  await tab('Totals').click();
  // Nobody presses “Try again” after this: the open tab has to fetch its markets by itself.
  await phone.standIn.delete('/stand-in/faults');
  await phone.text(/Total Points/).waitFor();
});

test('a player’s markets name the player, and the name opens the player’s card', async () => {
  await openNextGame();
  await tab('Player Props').click();
  // One table for both ways to score.
  await phone.text('2+ Touchdowns').waitFor();
  const title = phone.text(/ - Total \w+ Yards$/);
  // The title has the form “Name - Total Passing Yards”, so the part before the dash is the name
  // that the button must carry.
  const [player = ''] = (await title.innerText()).split(' - ');
  await title.click();
  await phone.screen.getByRole('button', { name: player, exact: true }).getByText(player).click();
  await phone.text('Switch players').waitFor();
  await phone.text('Season averages').waitFor();
});

test('the page of a league leads to the cards of its stars', async () => {
  await followLink(phone, '/navigation/meridian-football-league');
  await phone.text('Featured Players').waitFor();
  await phone.screen.getByTestId('featured-player-icon').first().click();
  await phone.text('Season averages').waitFor();
});
