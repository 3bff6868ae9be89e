import { chromium } from 'playwright';
import { startServer } from '../../backend/server.ts';
import { findChromium } from '../../tools/chromium.ts';
import { StandInServer } from '../modules/standInServer.ts';

/**
 * The built phone in Chromium, over a stand-in back-end of its own. `path` is that of the page, with its query. Where the
 * clock doesn't run, nothing happens but what the walk lets happen.
 */
export async function openPhone(path = '/?region=NJ', isClockRunning = true) {
  // Games start at full five minutes: from there, every walk finds them as far on as the last one did.
  const startAt = Math.floor(Date.now() / 300_000) * 300_000;
  const server = await startServer({ seed: 1, port: 0, staticFolder: 'dist/phone', startAt, isClockRunning });
  // Requests the phone redirects by itself; pictures only the browser can.
  const redirection = `MAP 127.0.0.1:8080 ${new URL(server.url).host}`;
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: [`--host-resolver-rules=${redirection}`],
  });
  async function openPage(address: string) {
    const page = await browser.newPage({ viewport: { width: 1280, height: 900 } });
    await page.goto(server.url + address);
    const frame = await (await page.waitForSelector('iframe')).contentFrame();
    if (!frame) throw new Error('The phone has no screen');
    await frame.waitForFunction(() => window.phone);
    return {
      /** The desk: the phone's body and its panel. */
      page,
      /** What the app draws, and the phone over it; `window.phone` is within reach of `evaluate`. */
      screen: frame,
      /** What can be read there: the pages below the one in front are drawn, too. */
      text: (words: string | RegExp) => frame.getByText(words, { exact: true }).filter({ visible: true }).first(),
    };
  }
  return {
    server,
    /** Steers the back-end and looks into it. */
    standIn: new StandInServer(server.url),
    ...(await openPage(path)),
    /** The phone of somebody else, over the same back-end. */
    openAnother: openPage,
    async close() {
      await browser.close();
      await server.close();
    },
  };
}
