import { type Browser, type BrowserContext, chromium, type Page } from 'playwright';
import { startServer } from '../../backend/server.ts';
import { lastStartOfGames } from '../../backend/world/world.ts';
import { findChromium, forShortRuns, PATIENCE_IN_MS } from '../../tools/chromium.ts';
import { StandInServer } from '../modules/standInServer.ts';

/** Without a phone at the moment. What one asks of the back-end goes to its own port, whoever listens there. */
const idleBrowsers: { browser: Browser; profile: BrowserContext; port: number }[] = [];

const viewport = { width: 1280, height: 900 };

async function launchBrowser(port: number) {
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: [
      // Requests the phone redirects by itself; pictures only the browser can.
      `--host-resolver-rules=MAP 127.0.0.1:8080 127.0.0.1:${port}`,
      // One process draws all phones, one after the other: a new one would begin with nothing compiled.
      '--disable-site-isolation-trials',
      '--renderer-process-limit=1',
      '--in-process-gpu',
      '--num-raster-threads=1',
      forShortRuns,
    ],
  });
  // The same for all phones: scripts that it has seen are compiled already.
  const profile = await browser.newContext({ viewport });
  profile.setDefaultTimeout(PATIENCE_IN_MS);
  return { browser, profile, port };
}

/**
 * The built phone in Chromium, over a stand-in back-end of its own. `path` is that of the page, with its query. Where the
 * clock doesn't run, nothing happens but what the walk lets happen.
 */
export async function openPhone(path = '/?region=NJ', isClockRunning = true) {
  const idle = idleBrowsers.pop();
  const server = await startServer({
    seed: 1,
    port: idle?.port ?? 0,
    staticFolder: 'dist/phone',
    startAt: lastStartOfGames(Date.now()),
    isClockRunning,
  });
  const { browser, profile, port } = idle ?? (await launchBrowser(Number(new URL(server.url).port)));
  async function openPage(page: Page, address: string) {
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
  const page = await profile.newPage();
  // What the last phone had stored.
  const devTools = await profile.newCDPSession(page);
  await devTools.send('Storage.clearDataForOrigin', {
    origin: server.url,
    storageTypes: 'cookies,local_storage,indexeddb',
  });
  return {
    server,
    /** Steers the back-end and looks into it. */
    standIn: new StandInServer(server.url),
    ...(await openPage(page, path)),
    /** The phone of somebody else, over the same back-end. */
    openAnother: async (address: string) => openPage(await browser.newPage({ viewport }), address),
    async close() {
      await Promise.all(browser.contexts().map((context) => context !== profile && context.close()));
      await Promise.all(profile.pages().map((open) => open.close()));
      await profile.clearPermissions();
      await server.close();
      idleBrowsers.push({ browser, profile, port });
    },
  };
}
