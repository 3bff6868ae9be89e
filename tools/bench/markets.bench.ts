/*
 * Builds the phone's page, serves it and lets its gallery take two measurements, whose texts are
 * joined into one line. They run one after the other on the same page, so that neither slows the
 * other.
 */
import { execSync } from 'node:child_process';
import { chromium } from 'playwright';
import { startServer } from '../../backend/server.ts';
import { findChromium } from '../chromium.ts';

export const name = 'Markets on screen';

/** The gallery measures itself: here its buttons are pressed. */
export async function run(): Promise<string> {
  execSync('npx vite build --logLevel warn');
  const server = await startServer({ seed: 1, port: 0, staticFolder: 'dist/phone' });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width: 390, height: 3000 } });
  await page.goto(`${server.url}/screen.html?gallery`);
  await page.getByText('Speed', { exact: true }).click();
  const results: string[] = [];
  for (const [button, testId] of [
    ['Measure prices', 'price-push-result'],
    ['Measure scrolling', 'long-list-result'],
  ] as const) {
    await page.getByText(button).click();
    const result = page.getByTestId(testId);
    // The result counts as there once its text has a digit in it. Without the filter, an element
    // that is still without a figure would be read too early. After two minutes the wait fails,
    // and the bench with it.
    await result.filter({ hasText: /\d/ }).waitFor({ timeout: 120_000 });
    results.push(await result.innerText());
  }
  await browser.close();
  await server.close();
  return results.join('; ');
}
