import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The one that draws no window comes first: it needs half the time. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];

function isExecutable(path: string) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The browser that tests and walks run in: the setting CHROMIUM_PATH, else the first one on PATH. */
export function findChromium(): string | undefined {
  const fromSetting = process.env.CHROMIUM_PATH;
  if (fromSetting) return isExecutable(fromSetting) ? fromSetting : undefined;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap((folder) => names.map((name) => join(folder, name))).find(isExecutable);
}

/** A walk's press or look waits so long for what it needs: other checks may keep the machine busy. */
export const PATIENCE_IN_MS = 60_000;

/** For what is over before optimised code has earned back what it cost, such as a test. */
export const forShortRuns = '--js-flags=--no-maglev --no-turbofan';
