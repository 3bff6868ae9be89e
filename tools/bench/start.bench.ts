import { execSync } from 'node:child_process';
import { openPhone } from '../../phone/browser/openPhone.ts';
import { median } from './timing.ts';

export const name = 'Start and tabs';

const STARTS = 5;

/** Runs before all scripts of each page, and notes when the tabs are on screen. */
const watchForTabs = `
  const firstScript = performance.now();
  const timer = setInterval(() => {
    if (!document.querySelector('[role=tab]')) return;
    clearInterval(timer);
    globalThis.tabsShownAfterMs = performance.now() - firstScript;
  }, 4);
`;

/** From the press on a tab to its drawn screen, in milliseconds; the slowest of the first visits. */
const visitTabs = `(async () => {
  const durations = [];
  for (const [tab, title] of [['All Sports', 'All Sports'], ['Refer', 'Refer A Friend'], ['Account', 'Log in to view']]) {
    const isDrawn = () =>
      [...document.querySelectorAll('h1, h2, h3, div, span')].some(
        (element) => element.childElementCount === 0 && !element.closest('[role=tab]') &&
          element.textContent.startsWith(title) && element.checkVisibility());
    const start = performance.now();
    [...document.querySelectorAll('[role=tab]')].find((element) => element.textContent.includes(tab)).click();
    while (!isDrawn()) await new Promise((resolve) => setTimeout(resolve, 4));
    durations.push(performance.now() - start);
  }
  return Math.max(...durations);
})()`;

export async function run(): Promise<string> {
  execSync('npx vite build --logLevel warn');
  const bytecode = execSync('npx tsx tools/buildAndroid.ts', { encoding: 'utf8' }).trim();

  const phone = await openPhone();
  await phone.page.addInitScript({ content: watchForTabs });
  const durations: number[] = [];
  for (let start = 0; start < STARTS; start++) {
    await phone.page.reload();
    await phone.page.frameLocator('iframe').getByRole('tab', { name: 'Home' }).waitFor();
    const screen = phone.page.frames().find((frame) => frame.parentFrame());
    durations.push((await screen?.evaluate<number>('tabsShownAfterMs')) ?? NaN);
  }
  const slowestTab = (await phone.page.frames()[1]?.evaluate<number>(visitTabs)) ?? NaN;
  await phone.close();
  return `tabs on screen ${median(durations).toFixed(0)} ms after the page's first script, a tab's screen ${slowestTab.toFixed(0)} ms after its press; ${bytecode}`;
}
