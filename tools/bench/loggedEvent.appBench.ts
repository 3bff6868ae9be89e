/*
 * Times one call of `log` as its caller feels it, and beside it a bare copy of the same four
 * parameters. `asPhone.ts` is imported first, so that it runs before the app's modules do. `run()`
 * puts the page's globals in place, builds state, storage and flags, and only then the analytics,
 * so that building them is not in the figure. Both measurements go through `time()`, which makes
 * them comparable.
 */
import './asPhone.ts';
import '#/config/copy/QVLocalisedString';
import type { Dependencies } from '#/app/dependencies';
import { analytics as createAnalytics } from '#/analytics/createAnalytics';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { createAmplitudeVendor } from '#/analytics/vendors/amplitudeVendor';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { rootReducer } from '#/app/store/rootReducer';

export const name = 'Logged event';

const ROUNDS = 20_000;
const params = { eventCategory: 'sportsbook', module: 'header', link: 'my bets', position: 3 };

function time(work: () => void): number {
  // A tenth of the rounds, 2,000, runs untimed, so that the engine has compiled `work` before the
  // clock starts. The 20,000 after it give the mean for one call.
  for (let round = 0; round < ROUNDS / 10; round += 1) work();
  const start = performance.now();
  for (let round = 0; round < ROUNDS; round += 1) work();
  return (performance.now() - start) / ROUNDS;
}

/** What one event costs its caller, with all vendors listening; the aim is under 0.1 ms. */
export function run(): string {
  // The browser's vendors look for their library on the page.
  Object.assign(globalThis, {
    window: globalThis,
    location: new URL('https://sportsbook.example/'),
    document: { title: '' },
  });
  const state = rootReducer(undefined, { type: 'bench' });
  const storage = createTestStorage();
  const dependencies = {
    store: { getState: () => state },
    featureFlags: createTestFlags({ ANALYTICS_LOGGING_ENABLED: true, ENABLE_SIFT: true }),
    storage,
    config: { runtimeConfig: {}, version: { appVersion: '1', buildVersion: '1' } },
    router: { idForCurrentRoute: () => 'home' },
  } as unknown as Dependencies;
  const userCoordinates = { getUserCoordinates: () => ({ latitude: 40, longitude: -74 }) };
  const amplitude = createAmplitudeVendor({
    region: 'NJ',
    gpsRegion: 'NJ',
    oddsPreference: 'AMERICAN_ODDS',
    theme: 'LIGHT',
    userCoordinates,
  });
  const { log } = createAnalytics({
    dependencies: () => dependencies,
    userCoordinates,
    additionalAnalyticsVendors: [amplitude],
  });
  let copy: object = {};
  // After the first call `copy` holds the same four keys as `params`, so it doesn't grow with the
  // rounds.
  const baselineInMs = time(() => (copy = { ...params, ...copy }));
  const costInMs = time(() => log(EventNames.CLICKED_CTA, () => params));
  return `${costInMs.toFixed(4)} ms for the caller (copying its parameters alone: ${baselineInMs.toFixed(4)} ms)`;
}
