import { afterEach, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

const text = (words: string | RegExp) =>
  phone.screen.getByText(words, { exact: true }).filter({ visible: true }).first();
const tab = (name: string | RegExp) => phone.screen.getByRole('tab', { name }).filter({ visible: true }).first();

async function openAt(path: string) {
  const link = encodeURIComponent(`https://sportsbook.quorvel.example${path}`);
  phone = await openPhone(`/?region=NJ&launchUrl=${link}`);
}

/** The next game of the football page that has not begun. */
async function openNextGame() {
  await openAt('/sports/football');
  await text(/\d+:\d\d [AP]M ET$/).click();
  await tab('Game Lines').waitFor();
}

test('a tab whose markets can’t be had says so, and is there as soon as the service is', async () => {
  await openNextGame();
  await phone.standIn.post('/stand-in/faults', { role: 'SB_API', path: '/event-page', kind: 'status', status: 503 });
  await tab('Totals').click();
  await phone.screen.getByRole('button', { name: 'Try again' }).waitFor();
  await tab('Game Lines').click();
  await text('Moneyline').waitFor();
  await tab('Totals').click();
  await phone.standIn.delete('/stand-in/faults');
  await text(/Total Points/).waitFor();
});

test('a player’s markets name the player, and the name opens the player’s card', async () => {
  await openNextGame();
  await tab('Player Props').click();
  const title = text(/ - Total \w+ Yards$/);
  const [player = ''] = (await title.innerText()).split(' - ');
  await title.click();
  await phone.screen.getByRole('button', { name: player, exact: true }).getByText(player).click();
  await text('Switch players').waitFor();
  await text('Season averages').waitFor();
});

test('the page of a league leads to the cards of its stars', async () => {
  await openAt('/navigation/meridian-football-league');
  await text('Featured Players').waitFor();
  await phone.screen.getByTestId('featured-player-icon').first().click();
  await text('Season averages').waitFor();
});
