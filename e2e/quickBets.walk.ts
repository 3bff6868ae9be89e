import type { Locator } from 'playwright';
import { afterEach, test } from 'vitest';
import { openLink } from './openLink.ts';

const MINUTE_IN_MS = 60_000;

let phone: Awaited<ReturnType<typeof openLink>>;
afterEach(() => phone.close());

const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).filter({ visible: true }).first();

/** Lets the games go on in steps: kick-off may be more than an hour away, and half-time has no drives. */
async function playUntil(wanted: Locator, stepInMinutes: number) {
  for (let step = 0; step < 8 && (await wanted.count()) === 0; step++) {
    await phone.standIn.post('/stand-in/clock', { advanceMs: stepInMinutes * MINUTE_IN_MS });
    await Promise.race([wanted.waitFor(), phone.page.waitForTimeout(5_000)]);
  }
  await wanted.waitFor();
}

test('the drive that is on is bet on, and after it the one that follows', async () => {
  phone = await openLink('/sports/football');
  await phone.text(/\d+:\d\d [AP]M ET$/).click();
  await playUntil(button('Quick Bets'), 30);
  await button('Quick Bets').click();

  const punt = button(/ Drive Result, Punt, .*Odds$/);
  await phone.text('Game').waitFor();
  await playUntil(punt, 5);
  await punt.click();
  await phone.text('Betslip').waitFor();
  // While it is on the betslip, its name ends in another word.
  await playUntil(punt, 5);
});
