import { type Browser, chromium, type Page } from 'playwright';
import { build } from 'vite';
import { findChromium } from '../chromium.ts';

export const PATH = '/screen.html?region=NJ&country=US';

/** Runs before all scripts of each page, and notes when odds can be seen and pressed: nothing may lie over them. */
const watchForOdds = `
  globalThis.isOnTop = (element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  };
  // The picture of the home screen lets presses through.
  const isCovered = () => document.querySelector('[data-testid=app-skeleton]') !== null;
  globalThis.listPrices = () =>
    [...document.querySelectorAll('[role=button]')].filter((button) => /[+-]\\d{3}/.test(button.textContent));
  globalThis.findOdds = () => listPrices().filter(isOnTop);
  // A live line that has just gone is refused in a dialog, which lies over all others.
  globalThis.findRefusal = () => document.querySelector('[role=alertdialog] button');
  // While a live game is suspended it has none.
  globalThis.waitForFirst = async (list) => {
    for (let waits = 0; list().length === 0; waits++) {
      if (waits === 600) throw new Error('No price has come for a minute.');
      findRefusal()?.click();
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
    return list()[0];
  };
  const firstScript = performance.now();
  const timer = setInterval(() => {
    if (isCovered() || findOdds().length === 0) return;
    clearInterval(timer);
    globalThis.oddsShownAfterMs = performance.now() - firstScript;
  }, 4);
`;

/** From the press on a price until its button is pressed, has left with its market, or the app says that it can't be had. */
export const pressPrice = `(async () => {
  const price = await waitForFirst(findOdds);
  const wasPressed = price.ariaPressed;
  const isPressed = new Promise((resolve) =>
    new MutationObserver(() => {
      if (price.ariaPressed !== wasPressed || !price.isConnected || findRefusal()) resolve();
    }).observe(document.body, { attributeFilter: ['aria-pressed'], childList: true, subtree: true }));
  performance.mark('begin');
  price.click();
  await isPressed;
  performance.mark('end');
})()`;

/** Builds the phone with another app in it: that of a file in this folder, which has a `renderApp()` of its own. */
export function buildPhoneWith(file: string, outDir: string) {
  const app = `${import.meta.dirname}/${file}`;
  return build({
    logLevel: 'warn',
    // The gallery would bring in the whole app.
    resolve: { alias: { '#/app/renderApp': app, './runGallery.tsx': app } },
    build: { outDir: `${process.cwd()}/${outDir}` },
  });
}

/** The app asks for its services at their usual address. */
export const launchBrowser = (serverUrl: string): Promise<Browser> =>
  chromium.launch({
    executablePath: findChromium(),
    args: [`--host-resolver-rules=MAP 127.0.0.1:8080 ${new URL(serverUrl).host}`],
  });

/**
 * Each start has a profile, and with it a process, of its own, as on a phone. In the page of the start before, it would
 * find code that has run already, and clear away what the other has left.
 */
export async function start(browser: Browser, address: string): Promise<{ page: Page; inMs: number }> {
  const profile = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await profile.newPage();
  await page.addInitScript({ content: watchForOdds });
  await page.goto(address);
  await page.waitForFunction('globalThis.oddsShownAfterMs');
  return { page, inMs: await page.evaluate<number>('oddsShownAfterMs') };
}
