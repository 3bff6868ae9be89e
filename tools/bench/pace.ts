import type { Page } from 'playwright';
import { watchMainThread } from './mainThread.ts';

/** What the work below takes on an idle machine of ours, on a processor slowed four times. */
const USUAL_IN_MS = 330;

/** Elements with a style and a text of their own, placed and taken away again: the kind of work that a page gives. */
const fixedWork = `(() => {
  performance.mark('begin');
  for (let round = 0; round < 20; round++) {
    const list = document.createElement('div');
    for (let index = 0; index < 200; index++) {
      const row = list.appendChild(document.createElement('div'));
      row.style.cssText = 'display: flex; padding: ' + (index % 7) + 'px; width: 300px';
      row.textContent = JSON.stringify({ round, index, name: 'row ' + index });
    }
    document.body.appendChild(list);
    list.getBoundingClientRect();
    list.remove();
  }
  performance.mark('end');
})()`;

/** How many times as long as usual this page takes for the same work: other machines are slower, and ours may be busy. */
export async function measurePace(page: Page): Promise<number> {
  const { totalInMs } = await watchMainThread(page, () => page.evaluate(fixedWork));
  return totalInMs / USUAL_IN_MS;
}
