import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';

const MINUTE_IN_MS = 60_000;

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

const text = (words: string | RegExp) =>
  phone.screen.getByText(words, { exact: true }).filter({ visible: true }).first();
const tab = (name: string | RegExp) => phone.screen.getByRole('tab', { name }).filter({ visible: true }).first();
const advance = (minutes: number) => phone.standIn.post('/stand-in/clock', { advanceMs: minutes * MINUTE_IN_MS });

const appears = (words: string) =>
  text(words)
    .waitFor({ timeout: 8_000 })
    .then(
      () => true,
      () => false,
    );

/** The next game of the football page that has not begun. */
async function openNextGame() {
  const link = encodeURIComponent('https://sportsbook.quorvel.example/sports/football');
  phone = await openPhone(`/?region=NJ&launchUrl=${link}`);
  await text(/\d+:\d\d [AP]M ET$/).click();
  await tab('Game Lines').waitFor();
}

test('a game is followed from before its start to its end on the page that was opened', async () => {
  await openNextGame();
  expect(await tab('Box Score').count()).toBe(0);
  await tab('Player Props').click();
  await text(/Passing Yards/).waitFor();

  // Games begin at most 80 minutes apart, and last longer.
  await expect.poll(() => advance(45).then(() => appears('LIVE')), { timeout: 40_000 }).toBe(true);
  await tab('Box Score').click();
  await text('Passing').waitFor();
  await tab('Odds').click();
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
  const tryAgain = phone.screen.getByRole('button', { name: 'Try again' });
  await tryAgain.waitFor();
  await tab('Game Lines').click();
  await text('Moneyline').waitFor();
  await tab('Totals').click();
  await phone.standIn.delete('/stand-in/faults');
  await tryAgain.click();
  await text(/Total/).waitFor();
});
