import type { Frame, Page } from 'playwright';

declare global {
  interface Window {
    /** Each app has some of its own, and holds them for as long as anything holds the app. */
    flagsOfApps?: WeakRef<object>[];
  }
}

/** The app is to be noted before it makes way for the next one. */
export const noteApp = (frame: Frame) =>
  frame.evaluate(() => void (window.flagsOfApps ??= []).push(new WeakRef(globalThis.QVFeatureFlags)));

/** Of those noted, the ones that are still in memory. */
export async function countApps(page: Page, frame: Frame) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  return frame.evaluate(() => new Set(window.flagsOfApps?.flatMap((flags) => flags.deref() ?? [])).size);
}
