import { afterAll, beforeAll, expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createServiceMethods } from '#/services/createServiceMethods';
import type { HttpClient, OperationHandle } from '#/services/http/httpTypes';
import { type ServiceBench, startServiceBench } from './serviceBench.ts';

type Methods = ReturnType<typeof createServiceMethods>;

let bench: ServiceBench;
let eventId: number;

beforeAll(async () => {
  bench = await startServiceBench();
  globalThis.QVFeatureFlags = bench.featureFlags;
  await bench.logIn();
  const { events } = await methodsOver(bench.api)[HostType.SB_API].getInPlayContent.fetch(live).promise;
  eventId = Number(Object.keys(events)[0]);
});
afterAll(() => bench.close());

const live = { apiKey: 'k', sportsbookRegion: 'NJ' };

const methodsOver = (api: HttpClient) =>
  createServiceMethods(api, {
    region: 'NJ',
    resolvePollingConfig: (_host, _name, config) => config,
    analytics: { logDev: () => undefined },
  });

/** Between the entries of every list of records stand some that are none. */
function withOddEntries(value: unknown): unknown {
  if (Array.isArray(value)) {
    const entries = value.map(withOddEntries);
    return entries.some((entry) => typeof entry === 'object') ? [null, ...entries, 7, 'odd'] : entries;
  }
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, withOddEntries(member)]));
}

/** The same client, to whom the services send odd entries. */
function askingOddServices(api: HttpClient): HttpClient {
  const disturb = async (answer: ReturnType<HttpClient['get']>) => {
    const response = await answer;
    return 'data' in response ? { ...response, data: withOddEntries(response.data) } : response;
  };
  return {
    ...api,
    get: (...request) => disturb(api.get(...request)),
    post: (...request) => disturb(api.post(...request)),
  } as HttpClient;
}

test.each<[string, (methods: Methods) => OperationHandle]>([
  [
    'the home page',
    (all) => all[HostType.GATEWAY_BASE_URL].getDataDrivenContent.fetch('/homepage', undefined, undefined, 'success'),
  ],
  [
    'its tabs',
    (all) =>
      all[HostType.GATEWAY_BASE_URL].getDataDrivenContent.fetch('/homepage/tabs', undefined, undefined, 'success'),
  ],
  [
    'the live page',
    (all) =>
      all[HostType.GATEWAY_BASE_URL].getDataDrivenContent.fetch('/livenow/tabs', undefined, undefined, 'success'),
  ],
  ['the earlier home page', (all) => all[HostType.SB_API].getContentManagedPage.fetch('k', 'NJ', {})],
  ['the earlier live page', (all) => all[HostType.SB_API].getInPlayContent.fetch(live)],
  ['the navigation', (all) => all[HostType.SB_API].getApplicationContext.fetch('k', 'NJ')],
  ['a game', (all) => all[HostType.QVX_API].getEventPage.fetch(eventId)],
  ['its markets', (all) => all[HostType.SB_API].getEventPageData.fetch({ eventId })],
  ['its score', (all) => all[HostType.QVX_API].getScore.fetch(eventId, null)],
  ['its plays', (all) => all[HostType.QVX_API].getPlayByPlays.fetchAll(eventId)],
  ['bets', (all) => all[HostType.SB_API].getMyBets.fetch('k', false)],
  ['ready-made bets', (all) => all[HostType.BOAPI].getBettingOpportunities({ apiKey: 'k' })],
  ['promotions', (all) => all[HostType.PAPI].getPromotions.fetch({ containers: ['SBK_PROMOHUB'], page: 1 })],
  ['search results', (all) => all[HostType.SEARCH_SERVICE].getSearchTerm.fetch({}, 'NJ', 'football')],
])('an odd entry among others costs %s nothing', async (_document, ask) => {
  const whole = await ask(methodsOver(bench.api)).promise;
  expect(await ask(methodsOver(askingOddServices(bench.api))).promise).toEqual(whole);
});
