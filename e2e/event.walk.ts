import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';

const MINUTE_IN_MS = 60_000;

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

const text = (words: string | RegExp) =>
  phone.screen.getByText(words, { exact: true }).filter({ visible: true }).first();
const tab = (name: string | RegExp) => phone.screen.getByRole('tab', { name }).filter({ visible: true }).first();
const statistics = () => phone.screen.getByRole('button', { name: 'Stats', exact: true }).filter({ visible: true });
const advance = (minutes: number) => phone.standIn.post('/stand-in/clock', { advanceMs: minutes * MINUTE_IN_MS });

/** Games begin at most 80 minutes apart, and last longer. */
async function waitForKickOff() {
  for (let step = 0; step < 3 && (await statistics().count()) === 0; step++) {
    await advance(45);
    await Promise.race([statistics().waitFor(), phone.page.waitForTimeout(8_000)]);
  }
}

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

test('a game is followed from before its start to its end on the page that was opened', async () => {
  await openNextGame();
  expect(await statistics().count()).toBe(0);
  await tab('Player Props').click();
  await text(/Passing Yards/).waitFor();

  await waitForKickOff();
  await phone.screen.getByRole('button', { name: 'Track Live' }).click();
  const tracker = phone.screen.getByTestId('bvp-media').locator('iframe').contentFrame();
  await tracker.getByRole('img', { name: 'Live tracker' }).waitFor();
  await phone.screen.getByRole('button', { name: 'Hide Tracker' }).click();
  await statistics().click();
  await text('Passing').waitFor();
  await statistics().click();
  // Where the customer left the odds.
  await text(/Passing Yards/).waitFor();

  await advance(240);
  await text('This matchup has ended').waitFor();
  await text('Finished').waitFor();
});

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
