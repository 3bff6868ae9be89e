import { type BrowserContextOptions, chromium, type Page } from 'playwright';
import { startServer } from '../../backend/server.ts';
import { lastStartOfGames } from '../../backend/world/world.ts';
import { StandInServer } from '../../phone/modules/standInServer.ts';
import { findChromium, forShortRuns, PATIENCE_IN_MS } from '../../tools/chromium.ts';
import { takeAway, youngerFunctions } from '../../tools/oldestBrowsers.ts';

const desktop = { viewport: { width: 1440, height: 900 } };

/** The built web site in a desktop browser as old as it may be, over a stand-in back-end of its own. */
export async function openSite(options: BrowserContextOptions = desktop) {
  // No price moves, and no game ends, under a customer's finger.
  const server = await startServer({
    seed: 1,
    port: 0,
    staticFolder: 'dist/web',
    startAt: lastStartOfGames(Date.now()),
    isClockRunning: false,
  });
  const browser = await chromium.launch({
    executablePath: findChromium(),
    // The site asks its services at their usual address.
    args: [`--host-resolver-rules=MAP *:8080 ${new URL(server.url).host}`, forShortRuns],
  });
  const context = await browser.newContext(options);
  context.setDefaultTimeout(PATIENCE_IN_MS);
  await context.addInitScript(takeAway, youngerFunctions);

  /** On "localhost" it has another origin than its services. */
  async function openTab(path = '/', origin = 'http://127.0.0.1:8080') {
    const page = await context.newPage();
    await page.goto(origin + path);
    return createTab(page);
  }

  return {
    /** Where the back-end is for programs outside the browser. */
    address: server.url,
    /** Steers the back-end and looks into it. */
    standIn: new StandInServer(server.url),
    ...(await openTab()),
    /** The same customer in another tab of the browser. */
    openTab,
    async close() {
      await browser.close();
      await server.close();
    },
  };
}

export type SiteTab = ReturnType<typeof createTab>;

function createTab(page: Page) {
  const button = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true }).first();
  return {
    page,
    button,
    /** What can be read there: the pages below the one in front are drawn, too. */
    text: (words: string | RegExp) => page.getByText(words, { exact: true }).filter({ visible: true }).first(),
    async logIn(email = 'ann@example.com') {
      await page.getByText('Log in', { exact: true }).first().click();
      const accountPage = page.frameLocator('iframe[title="Web page"]');
      await accountPage.getByLabel('Email').fill(email);
      await accountPage.getByLabel('Password').fill('correct horse');
      await accountPage.getByRole('button', { name: 'Log in' }).click();
      await page.getByText('$1,000.00').first().waitFor();
    },
  };
}
