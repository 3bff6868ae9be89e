/*
 * Plays a customer's steps on a slowed page and gives the main thread's time for each, held
 * against limits. `openSlowed()` opens a page and returns `figure()`, which corrects a measurement
 * by the machine's pace at that moment. The work given to `figure()` has to set the marks "begin"
 * and "end" itself, since `watchMainThread()` throws without them. Each round uses two pages, one
 * for prices, a game and the betslip, the other for home and My Bets.
 */
import { execSync } from 'node:child_process';
import type { Browser, Locator, Page } from 'playwright';
import { startServer } from '../../backend/server.ts';
import { withLimit } from './limits.ts';
import { type MainThreadWork, watchMainThread } from './mainThread.ts';
import { measurePace } from './pace.ts';
import { launchBrowser, PATH, pressPrice, start } from './phonePage.ts';
import { median } from './timing.ts';

export const name = 'On a processor slowed four times, in ms of an idle machine';

const ROUNDS = 3;
/** The app loads what will be needed next, then rests. */
const SETTLING_IN_MS = 6000;

/** From the press on the title of a game with a price, which the betslip may cover, until its first price stands there. */
const openGame = `(async () => {
  const price = await waitForFirst(listPrices);
  const title = [...document.querySelectorAll('[role=button], [role=link], a')].findLast(
    (element) => /\\S @ \\S/.test(element.textContent) && !/[+-]\\d{3}/.test(element.textContent) &&
      element.compareDocumentPosition(price) & Node.DOCUMENT_POSITION_FOLLOWING);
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

/**
 * Resolves once the page has set the mark, so awaiting it keeps marks and work in order.
 */
const mark = (page: Page, name: string) => page.evaluate(`performance.mark("${name}")`);

/** The page as on a slow phone, after the start. `figure` gives what a piece of work takes there, whatever else slows it. */
async function openSlowed(browser: Browser, address: string) {
  const { page } = await start(browser, address);
  await page.waitForTimeout(SETTLING_IN_MS);
  const devTools = await page.context().newCDPSession(page);
  // Slowed only after the start and the rest that follows it, so loading runs at full speed and
  // stays out of the figures.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  async function figure(kind: keyof MainThreadWork, work: () => Promise<unknown>) {
    // Measured anew right before each piece of work, since the load of the machine changes. If the
    // fixed work takes 495 ms instead of the usual 330, the pace is 1.5, and a task of 90 ms
    // counts as 60.
    const pace = await measurePace(page);
    return (await watchMainThread(page, work))[kind] / pace;
  }
  return { page, figure };
}

/**
 * 40 steps of 100 pixels with 60 ms between them, so at least 2.4 seconds. The mouse has to be
 * over the page first, as the wheel turns where the pointer is.
 */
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
  // Only a response that comes from now on ends this wait. The 800 ms after it leave the app time
  // to work the prices in before the end mark; without them the trace could stop ahead of that
  // work.
  await page.waitForResponse(/getMarketPrices/);
  await page.waitForTimeout(800);
  await mark(page, 'end');
}

/** What opens for the first time, until it is drawn. */
async function open(page: Page, button: Locator) {
  await mark(page, 'begin');
  await button.click();
  // A fixed wait is enough here: the callers take the longest task, to which idle time adds
  // nothing. For the total, too, the thread's own clock would stand still meanwhile.
  await page.waitForTimeout(4000);
  await mark(page, 'end');
}

/** A customer with bets. */
async function logIn(page: Page, serverUrl: string) {
  // The login runs in the page, while the bets are sent to the server from Node. The rest
  // afterwards keeps what both set off out of the next measurement.
  await page.evaluate(`phone.shell.account.logIn({ email: 'ann@example.com', password: 'correct horse' })`);
  const headers = { 'content-type': 'application/json' };
  await fetch(`${serverUrl}/stand-in/bets`, { method: 'POST', headers, body: JSON.stringify({ count: 10 }) });
  await page.waitForTimeout(SETTLING_IN_MS);
}

export async function run(): Promise<string> {
  // Waits for the build to end, and throws if it fails, before a server or browser has been
  // started.
  execSync('npx vite build --logLevel warn');
  const server = await startServer({ seed: 1, port: 0, staticFolder: 'dist/phone' });
  const browser = await launchBrowser(server.url);
  const figures = {
    price: [] as number[],
    game: [] as number[],
    answer: [] as number[],
    scroll: [] as number[],
    betslip: [] as number[],
    myBets: [] as number[],
  };

  for (let round = 0; round < ROUNDS; round++) {
    // The three steps share this page, so each begins with what the one before has left: the game
    // is opened with a price already pressed. Changing their order would change what is measured.
    const { page, figure } = await openSlowed(browser, server.url + PATH);
    figures.price.push(await figure('totalInMs', () => page.evaluate(pressPrice)));
    await page.waitForTimeout(1000);
    figures.game.push(await figure('totalInMs', () => page.evaluate(openGame)));
    await page.waitForTimeout(1000);
    const toBetslip = page.getByLabel('go to betslip').filter({ visible: true }).first();
    figures.betslip.push(await figure('longestTaskInMs', () => open(page, toBetslip)));
    // A page left open would go on working and slow the next one.
    await page.context().close();

    // A fresh profile, so home is measured without a pressed price or an opened game. The login
    // comes after the answers and the scrolling, which are thus figures for a customer who is
    // logged out.
    const home = await openSlowed(browser, server.url + PATH);
    figures.answer.push(await home.figure('longestTaskInMs', () => takeAnswers(home.page)));
    // Until the next answers.
    figures.scroll.push(await home.figure('longestTaskInMs', () => scroll(home.page)));
    await logIn(home.page, server.url);
    const toMyBets = home.page.getByRole('tab', { name: 'My Bets' });
    figures.myBets.push(await home.figure('longestTaskInMs', () => open(home.page, toMyBets)));
    await home.page.context().close();
  }
  await browser.close();
  await server.close();
  // A busy machine makes single tasks longer, never shorter.
  return (
    `a price answers after ${withLimit(median(figures.price), 75)}, a game's prices stand there after ` +
    `${withLimit(median(figures.game), 800)}, new prices hold home up for ${withLimit(median(figures.answer), 75)}, ` +
    `the longest task while it scrolls takes ${withLimit(median(figures.scroll), 50)}, while the betslip opens ` +
    `${withLimit(Math.min(...figures.betslip), 200)}, while My Bets opens ${withLimit(Math.min(...figures.myBets), 200)}`
  );
}
