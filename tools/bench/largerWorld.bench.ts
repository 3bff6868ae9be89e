import { execSync } from 'node:child_process';
import type { Page } from 'playwright';
import { startServer } from '../../backend/server.ts';
import { withLimit } from './limits.ts';
import { watchMainThread } from './mainThread.ts';
import { measurePace } from './pace.ts';
import { launchBrowser, PATH } from './phonePage.ts';
import { median } from './timing.ts';

export const name = 'Ten times the games and bets';

/** The tabs that have more to show in a larger world. */
const TABS = ['Home', 'Live Now', 'My Bets'] as const;
const LARGER = 10;
/** Of the customer, in the usual world. */
const BETS = 10;
const ROUNDS = 3;
const SETTLING_IN_MS = 3000;
/** Long enough for new prices and scores. */
const READING_IN_MS = 6000;

const logIn = `phone.shell.account.logIn({ email: 'ann@example.com', password: 'correct horse' })`;
const mark = (page: Page, name: string) => page.evaluate(`performance.mark("${name}")`);

async function scroll(page: Page) {
  await page.mouse.move(195, 500);
  for (let step = 0; step < 20; step++) {
    await page.mouse.wheel(0, 100);
    await page.waitForTimeout(60);
  }
}

/** What it takes to open a tab, read what has come, and scroll. */
async function visit(page: Page, tab: string): Promise<number> {
  const { totalInMs } = await watchMainThread(page, async () => {
    await mark(page, 'begin');
    await page.getByRole('tab', { name: tab }).click();
    await page.waitForTimeout(READING_IN_MS);
    await scroll(page);
    await mark(page, 'end');
  });
  return totalInMs;
}

/** For how long a press has to wait at most while the tab scrolls on, with the processor slowed four times. */
async function findLongestTask(page: Page): Promise<number> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const pace = await measurePace(page);
  const { longestTaskInMs } = await watchMainThread(page, async () => {
    await mark(page, 'begin');
    await scroll(page);
    await mark(page, 'end');
  });
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return longestTaskInMs / pace;
}

async function openWorld(size: number) {
  const server = await startServer({ seed: 1, port: 0, size, staticFolder: 'dist/phone' });
  const browser = await launchBrowser(server.url);
  const figures = TABS.map((tab) => ({ tab, costs: [] as number[], longestTasks: [] as number[] }));

  /** The app begins anew each time, for a customer with bets. */
  async function visitAll() {
    const profile = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await profile.newPage();
    await page.goto(server.url + PATH);
    await page.getByRole('tab', { name: 'Account' }).waitFor();
    await page.evaluate(logIn);
    const headers = { 'content-type': 'application/json' };
    await fetch(`${server.url}/stand-in/bets`, { method: 'POST', headers, body: JSON.stringify({ count: BETS }) });
    for (const { tab, costs, longestTasks } of figures) {
      await page.getByRole('tab', { name: 'Account' }).click();
      await page.waitForTimeout(SETTLING_IN_MS);
      costs.push(await visit(page, tab));
      longestTasks.push(await findLongestTask(page));
    }
    await profile.close();
  }
  return { figures, visitAll, close: () => Promise.all([browser.close(), server.close()]) };
}

export async function run(): Promise<string> {
  execSync('npx vite build --logLevel warn');
  const [usual, larger] = [await openWorld(1), await openWorld(LARGER)];
  // In turn: what else the machine does slows both.
  for (let round = 0; round < ROUNDS; round++) for (const world of [usual, larger]) await world.visitAll();
  await Promise.all([usual.close(), larger.close()]);
  return larger.figures
    .map(({ tab, costs, longestTasks }, index) => {
      const times = median(costs) / median(usual.figures[index]?.costs ?? []);
      // A busy machine makes single tasks longer, never shorter.
      const longestTask = withLimit(Math.min(...longestTasks), 100);
      return `${tab} costs ${withLimit(times, 2, 1)} times as much and scrolls in tasks of up to ${longestTask} ms on a slow phone`;
    })
    .join('; ');
}
