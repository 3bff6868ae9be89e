import { execSync } from 'node:child_process';
import { openPhone } from '../../phone/browser/openPhone.ts';

export const name = 'Start';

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
  await phone.close();
  const median = durations.toSorted((first, second) => first - second)[STARTS >> 1] ?? NaN;
  return `tabs on screen ${median.toFixed(0)} ms after the page's first script; ${bytecode}`;
}
