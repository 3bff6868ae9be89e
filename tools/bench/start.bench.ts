/*
 * Builds the phone app and an empty one, serves each from its own local server and compares how
 * long they take to start in one browser. The result is a ratio of two medians, so that it depends
 * less on the speed of the machine. One more page then goes through the tabs, and its slowest
 * first visit joins the line that `run` returns. The builds come first because the servers hand
 * out their folders.
 */
import { execSync } from 'node:child_process';
import type { Browser } from 'playwright';
import { startServer } from '../../backend/server.ts';
import { withLimit } from './limits.ts';
import { buildPhoneWith, launchBrowser, PATH, start } from './phonePage.ts';
import { median } from './timing.ts';

export const name = 'Start and tabs';

/**
 * An odd number makes the median a measured start: of seven sorted values, the one at index 3.
 */
const STARTS = 7;
const EMPTY_APP = 'dist/bench-empty';

/** From the press on a tab to its drawn screen, in milliseconds, at the first visit of each. */
const visitTabs = `(async () => {
  const durations = [];
  for (const [tab, title] of [['All Sports', 'All Sports'], ['Live Now', 'Live Now'], ['Account', 'Log in to view']]) {
    const isDrawn = () =>
      [...document.querySelectorAll('h1, h2, h3, div, span')].some(
        (element) => element.childElementCount === 0 && !element.closest('[role=tab]') &&
          element.textContent.startsWith(title) && isOnTop(element));
    await new Promise((resolve) => setTimeout(resolve, 1000));
    const start = performance.now();
    [...document.querySelectorAll('[role=tab]')].find((element) => element.textContent.includes(tab)).click();
    while (!isDrawn()) await new Promise((resolve) => setTimeout(resolve, 4));
    durations.push(performance.now() - start);
  }
  return durations;
})()`;

async function measureStart(browser: Browser, address: string): Promise<number> {
  const { page, inMs } = await start(browser, address);
  // Closes the whole context, so that no page of an earlier start runs beside the next one.
  await page.context().close();
  return inMs;
}

export async function run(): Promise<string> {
  execSync('npx vite build --logLevel warn');
  // The script holds back what its tools print, so this is its single line with the bytecode's
  // path and size. A failed build throws here.
  const bytecode = execSync('npx tsx tools/buildAndroid.ts', { encoding: 'utf8' }).trim();
  // In the same phone, whose own start is part of what both need.
  await buildPhoneWith('emptyApp.tsx', EMPTY_APP);

  // Port 0 asks the system for a free port, so both servers can run at once.
  const [server, emptyServer] = await Promise.all(
    ['dist/phone', EMPTY_APP].map((staticFolder) => startServer({ seed: 1, port: 0, staticFolder })),
  );
  // Narrows the types of the two array elements; a rejected start has already thrown in
  // `Promise.all`.
  if (!server || !emptyServer) throw new Error('A server has not started.');
  const browser = await launchBrowser(server.url);
  const app = server.url + PATH;
  const starts = { empty: [] as number[], app: [] as number[] };
  // In turn: what else the machine does slows both.
  for (let round = 0; round < STARTS; round++) {
    starts.empty.push(await measureStart(browser, emptyServer.url + PATH));
    starts.app.push(await measureStart(browser, app));
  }
  const [emptyInMs, oddsInMs] = [median(starts.empty), median(starts.app)];
  const { page } = await start(browser, app);
  const tabsInMs = await page.evaluate<number[]>(visitTabs);
  await browser.close();
  await Promise.all([server.close(), emptyServer.close()]);
  // Medians of 440 and 200 ms give a ratio of 2.2, which is held against 2.35.
  return (
    `first odds ${oddsInMs.toFixed(0)} ms after the page's first script, ${withLimit(oddsInMs / emptyInMs, 2.35, 2)} times an ` +
    `empty app's first text (${emptyInMs.toFixed(0)} ms), a tab's screen ${Math.max(...tabsInMs).toFixed(0)} ms after its press; ${bytecode}`
  );
}
