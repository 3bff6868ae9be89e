import { execSync } from 'node:child_process';
import type { Page } from 'playwright';
import { startServer } from '../../backend/server.ts';
import { withLimit } from './limits.ts';
import { watchMainThread } from './mainThread.ts';
import { launchBrowser, PATH, pressPrice, start } from './phonePage.ts';
import { median } from './timing.ts';

export const name = 'On a processor slowed four times, in ms';

const ROUNDS = 3;
/** The app loads what will be needed next, then rests. */
const SETTLING_IN_MS = 6000;

/** From the press on a game's title, which the betslip may cover, until its first price stands there. */
const openGame = `(async () => {
  const title = [...document.querySelectorAll('[role=button], [role=link], a')].find(
    (element) => /\\S @ \\S/.test(element.textContent) && !/[+-]\\d{3}/.test(element.textContent));
  const hasPrice = (node) => node.querySelector?.('[role=button]') && /[+-]\\d{3}/.test(node.textContent);
  const isOpen = new Promise((resolve) =>
    new MutationObserver((changes) => {
      if (changes.some(({ addedNodes }) => [...addedNodes].some(hasPrice))) resolve();
    }).observe(document.body, { childList: true, subtree: true }));
  performance.mark('begin');
  title.click();
  await isOpen;
  performance.mark('end');
})()`;

const mark = (page: Page, name: string) => page.evaluate(`performance.mark("${name}")`);

async function scroll(page: Page) {
  await mark(page, 'begin');
  await page.mouse.move(195, 500);
  for (let step = 0; step < 40; step++) {
    await page.mouse.wheel(0, 100);
    await page.waitForTimeout(60);
  }
  await mark(page, 'end');
}

/** New prices and scores come every few seconds. */
async function takeAnswers(page: Page) {
  await mark(page, 'begin');
  await page.waitForResponse(/getMarketPrices/);
  await page.waitForTimeout(800);
  await mark(page, 'end');
}

export async function run(): Promise<string> {
  execSync('npx vite build --logLevel warn');
  const server = await startServer({ seed: 1, port: 0, staticFolder: 'dist/phone' });
  const browser = await launchBrowser(server.url);
  const figures = { price: [] as number[], game: [] as number[], answer: [] as number[], scroll: [] as number[] };

  for (let round = 0; round < ROUNDS; round++) {
    const { page } = await start(browser, server.url + PATH);
    await page.waitForTimeout(SETTLING_IN_MS);
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    figures.price.push((await watchMainThread(page, () => page.evaluate(pressPrice))).totalInMs);
    await page.waitForTimeout(1000);
    figures.game.push((await watchMainThread(page, () => page.evaluate(openGame))).totalInMs);
    await page.context().close();

    const { page: home } = await start(browser, server.url + PATH);
    await home.waitForTimeout(SETTLING_IN_MS);
    const homeTools = await home.context().newCDPSession(home);
    await homeTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    figures.answer.push((await watchMainThread(home, () => takeAnswers(home))).longestTaskInMs);
    // Until the next answers.
    figures.scroll.push((await watchMainThread(home, () => scroll(home))).longestTaskInMs);
    await home.context().close();
  }
  await browser.close();
  await server.close();
  return (
    `a price answers after ${withLimit(median(figures.price), 100)}, a game's prices stand there after ` +
    `${withLimit(median(figures.game), 1000)}, new prices hold home up for ${withLimit(median(figures.answer), 100)}, ` +
    `the longest task while it scrolls takes ${withLimit(median(figures.scroll), 50)}`
  );
}
