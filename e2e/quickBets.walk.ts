import { afterEach, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';

const MINUTE_IN_MS = 60_000;

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

const text = (words: string | RegExp) =>
  phone.screen.getByText(words, { exact: true }).filter({ visible: true }).first();
const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).filter({ visible: true }).first();
const advance = (minutes: number) => phone.standIn.post('/stand-in/clock', { advanceMs: minutes * MINUTE_IN_MS });

/** Of a football game whose page is open. One begins within 80 minutes. */
async function openQuickBets() {
  for (let step = 0; step < 3 && (await button('Quick Bets').count()) === 0; step++) {
    await advance(45);
    await Promise.race([button('Quick Bets').waitFor(), phone.page.waitForTimeout(8_000)]);
  }
  await button('Quick Bets').click();
}

test('the next play of a live game is bet on, and after it the one that follows', async () => {
  const link = encodeURIComponent('https://sportsbook.quorvel.example/sports/football');
  phone = await openPhone(`/?region=NJ&launchUrl=${link}`);
  await text(/\d+:\d\d [AP]M ET$/).click();
  await openQuickBets();

  await button(/^Next Play, Pass, .*Odds$/).click();
  await button(/^Next Play, Pass, .*selected/i).waitFor();
  await text('Betslip').waitFor();

  await advance(3);
  // The play has been made: its market is closed, and the next one isn't on the betslip.
  await button(/^Next Play, Pass, .*Odds$/).waitFor();
});
