import { execSync } from 'node:child_process';
import { type Browser, chromium, type Page } from 'playwright';
import { build } from 'vite';
import { startServer } from '../../backend/server.ts';
import { findChromium } from '../chromium.ts';
import { median } from './timing.ts';

export const name = 'Start and tabs';

const STARTS = 7;
const EMPTY_APP = 'dist/bench-empty';

/** Runs before all scripts of each page, and notes when odds can be seen and pressed: nothing may lie over them. */
const watchForOdds = `
  const isOnTop = (element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  };
  globalThis.isOnTop = isOnTop;
  const firstScript = performance.now();
  const timer = setInterval(() => {
    const buttons = [...document.querySelectorAll('[role=button]')];
    if (!buttons.some((button) => /[+-]\\d{3}/.test(button.textContent) && isOnTop(button))) return;
    clearInterval(timer);
    globalThis.oddsShownAfterMs = performance.now() - firstScript;
  }, 4);
`;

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

/**
 * Each start has a profile, and with it a process, of its own, as on a phone. In the page of the start before, it would
 * find code that has run already, and clear away what the other has left.
 */
async function start(browser: Browser, address: string): Promise<{ page: Page; inMs: number }> {
  const profile = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await profile.newPage();
  await page.addInitScript({ content: watchForOdds });
  await page.goto(address);
  await page.waitForFunction('globalThis.oddsShownAfterMs');
  return { page, inMs: await page.evaluate<number>('oddsShownAfterMs') };
}

async function measureStart(browser: Browser, address: string): Promise<number> {
  const { page, inMs } = await start(browser, address);
  await page.context().close();
  return inMs;
}

export async function run(): Promise<string> {
  execSync('npx vite build --logLevel warn');
  const bytecode = execSync('npx tsx tools/buildAndroid.ts', { encoding: 'utf8' }).trim();
  // In the same phone, whose own start is part of what both need; its gallery would bring in the whole app.
  const emptyApp = `${import.meta.dirname}/emptyApp.tsx`;
  await build({
    logLevel: 'warn',
    resolve: { alias: { '#/app/renderApp': emptyApp, './runGallery.tsx': emptyApp } },
    build: { outDir: `${process.cwd()}/${EMPTY_APP}` },
  });

  const [server, emptyServer] = await Promise.all(
    ['dist/phone', EMPTY_APP].map((staticFolder) => startServer({ seed: 1, port: 0, staticFolder })),
  );
  if (!server || !emptyServer) throw new Error('A server has not started.');
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: [`--host-resolver-rules=MAP 127.0.0.1:8080 ${new URL(server.url).host}`],
  });
  const path = '/screen.html?region=NJ&country=US';
  const app = server.url + path;
  const starts = { empty: [] as number[], app: [] as number[] };
  // In turn: what else the machine does slows both.
  for (let round = 0; round < STARTS; round++) {
    starts.empty.push(await measureStart(browser, emptyServer.url + path));
    starts.app.push(await measureStart(browser, app));
  }
  const [emptyInMs, oddsInMs] = [median(starts.empty), median(starts.app)];
  const { page } = await start(browser, app);
  const tabsInMs = await page.evaluate<number[]>(visitTabs);
  await browser.close();
  await Promise.all([server.close(), emptyServer.close()]);
  return (
    `first odds ${oddsInMs.toFixed(0)} ms after the page's first script, ${(oddsInMs / emptyInMs).toFixed(1)} times an ` +
    `empty app's first text (${emptyInMs.toFixed(0)} ms), a tab's screen ${Math.max(...tabsInMs).toFixed(0)} ms after its press; ${bytecode}`
  );
}
