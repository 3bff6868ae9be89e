/*
 * Measures how a page with a live basketball game answers presses on a price, and its longest
 * main-thread task, first without the tracker and then with it. Both measurements use the same
 * page, and the first sets the limits for the second, so their order matters. Before that, the
 * simulated world is moved on until a suitable game is found, and the page is started with a link
 * to it.
 */
import { execSync } from 'node:child_process';
import type { Page } from 'playwright';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { startServer } from '../../backend/server.ts';
import { withLimit } from './limits.ts';
import { watchMainThread } from './mainThread.ts';
import { launchBrowser, PATH, pressPrice, start } from './phonePage.ts';
import { median } from './timing.ts';

export const name = 'A tracked game, in ms';

/** An even number leaves the betslip empty. */
const PRESSES = 10;
/** Long enough for some plays. */
const WATCHED_IN_MS = 15_000;
const LONGEST_FRAME_IN_MS = 32;
/**
 * The game clock has to outlast both measurements. Their pauses alone take 2 × (10 × 1 s + 15 s) =
 * 50 s, and 5 s pass before them.
 */
const LONGEST_RUN_IN_S = 150;

async function measure(page: Page) {
  const presses: number[] = [];
  for (let press = 0; press < PRESSES; press++) {
    presses.push((await watchMainThread(page, () => page.evaluate(pressPrice))).totalInMs);
    // Gives late work of this press time to end before the next one is watched.
    await page.waitForTimeout(1000);
  }
  // Watched apart from the presses, so that the longest task comes from the page's own updates.
  const watched = await watchMainThread(page, async () => {
    await page.evaluate('performance.mark("begin")');
    await page.waitForTimeout(WATCHED_IN_MS);
    await page.evaluate('performance.mark("end")');
  });
  return { press: median(presses), task: watched.longestTaskInMs };
}

export async function run(): Promise<string> {
  execSync('npx vite build --logLevel warn');
  const server = await startServer({ seed: 1, port: 0, staticFolder: 'dist/phone' });
  const world = server.world();
  // In a break, which can take a quarter of an hour, nothing can be bet on.
  const findGame = () =>
    [...world.events.values()].find(
      ({ eventTypeId, phase, score: { isBreak, clockInSeconds = 0 } }) =>
        eventTypeId === EventTypeId.BASKETBALL && phase === 'live' && !isBreak && clockInSeconds > LONGEST_RUN_IN_S,
    );
  // A game without a clock counts as having 0 seconds left and is passed over, so the search goes
  // on.
  while (!findGame()) world.advance(60_000);
  // Nothing runs between the loop's last check and this call, so it finds the same game.
  const link = `https://sportsbook.quorvel.example/sports/basketball/league/game-${findGame()?.eventId}`;
  const browser = await launchBrowser(server.url);
  const { page } = await start(browser, `${server.url}${PATH}&launchUrl=${encodeURIComponent(link)}`);
  // Some odds stand below the tracker.
  await page.setViewportSize({ width: 390, height: 1200 });
  await page.waitForTimeout(5000);

  const without = await measure(page);
  await page.getByRole('button', { name: 'Track Live' }).click();
  // The tracker has to show a play first, or its loading would count as its running cost.
  await page.getByTestId('CurrentPlay').waitFor();
  const withTracker = await measure(page);
  await browser.close();
  await server.close();
  // What the page does anyway is not the tracker's doing.
  const longestPress = Math.ceil(without.press * 1.2 + 2);
  // At least 32 ms are granted: 21.4 ms without the tracker gives a limit of 32, and 40.3 ms gives
  // 41.
  const longestTask = Math.ceil(Math.max(LONGEST_FRAME_IN_MS, without.task));
  return (
    `a price answers after ${withLimit(withTracker.press, longestPress, 1)}, without the tracker after ` +
    `${without.press.toFixed(1)}; the longest task takes ${withLimit(withTracker.task, longestTask, 1)}, without it ` +
    `${without.task.toFixed(1)}`
  );
}
