import { afterAll, beforeAll, expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { liveActivityMethods, pulseMethods } from '#/services/pulse/pulseMethods';
import { qvxMethods } from '#/services/liveData/qvxMethods';
import { ipsMethods } from '#/services/statistics/ipsMethods';
import { parseSportDetails } from '#/services/documents/live/sportDetails';
import { type ServiceBench, startServiceBench } from './serviceBench.ts';

let bench: ServiceBench;
let statistics: ReturnType<typeof ipsMethods>;
let eventIds: string[];

beforeAll(async () => {
  bench = await startServiceBench();
  statistics = ipsMethods(bench.api);
  eventIds = await statistics.getCouponStatsEventIds.fetch().promise;
});
afterAll(() => bench.close());

const lastRequest = async (role: string) => (await bench.requests(role)).at(-1);

test('live data of several batches become one document, with the scores that the single events have', async () => {
  const batches = [eventIds.slice(0, 2), eventIds.slice(2, 6)];
  const { liveStats } = await statistics.getLiveStats.fetch('key', batches).promise;
  expect(Object.keys(liveStats).toSorted()).toEqual(eventIds.slice(0, 6).toSorted());
  const [eventId = ''] = eventIds;
  const score = await qvxMethods(bench.api, 'NJ').getScore.fetch(eventId, null).promise;
  expect(liveStats[eventId]).toMatchObject({ sportDetails: parseSportDetails(score), playerProps: score.playerProps });
  expect(liveStats[eventId]?.sportDetails).toBeDefined();

  await statistics.getLiveStats.fetch(undefined, [[1, 2]]).promise;
  const { query } = (await lastRequest(HostType.IPS)) ?? {};
  expect(Object.entries(query as object)).toEqual([
    ['channel', 'WEB'],
    ['dataEntries', 'FULL_DETAILS,MEDIA_TYPES'],
    ['eventIds', '1,2'],
  ]);
});

test('one failed batch fails the call', async () => {
  await bench.misbehave({ role: HostType.IPS, kind: 'status', status: 500, times: 1 });
  await expect(statistics.getLiveStats.fetch('key', [[1], [2]]).promise).rejects.toMatchObject({ status: 500 });
  await bench.behave();
});

test('both teams of an event have their statistics, and college teams their rank', async () => {
  const [eventId = ''] = eventIds;
  const stats = await statistics.getCouponStats.fetch(eventId).promise;
  const teams = Object.keys(stats.selections ?? {});
  const { spread, recordAgainst, lastFiveGames } = stats.widgets ?? {};
  expect(teams).toHaveLength(2);
  expect(Object.keys(recordAgainst?.selections ?? {})).toEqual(teams);
  expect(Object.values(lastFiveGames?.selections ?? {}).map(({ length }) => length)).toEqual([5, 5]);
  expect(spread?.data?.money?.reduce((sum, { percentage }) => sum + percentage, 0)).toBe(100);
  expect(await statistics.getMockCouponStats.fetch(eventId).promise).toEqual(stats);

  const { rankings = {} } = await statistics.getSeasonData.fetch().promise;
  const [selectionId = '', rank] = Object.entries(rankings[12102] ?? {})[0] ?? [];
  expect(rank).toBeGreaterThan(0);
  expect(rankings[selectionId]).toBe(rank);
});

test('pulse cards are asked for by event or by tag, and bring their markets', async () => {
  const { getPulseCards } = pulseMethods(bench.api);
  const [eventId = ''] = eventIds;
  const { cards = [], scanData, maxAge, age } = await getPulseCards.fetch('NJ', Number(eventId)).promise;
  expect({ maxAge, age }).toEqual({ maxAge: 2, age: 0 });
  const marketIds = cards.flatMap(({ legs = [] }) => legs.map((leg) => leg.marketId));
  expect(marketIds.length).toBeGreaterThan(0);
  expect(Object.keys(scanData?.attachments?.sportsBookMarkets ?? {})).toEqual(expect.arrayContaining(marketIds));
  expect(await lastRequest(HostType.PULSE)).toMatchObject({
    query: { state: 'NJ', includeParlays: 'true', event: eventId },
  });

  expect((await getPulseCards.fetch('NJ', 'no such tag').promise).cards).toEqual([]);
  await getPulseCards.fetch('NJ').promise;
  expect((await lastRequest(HostType.PULSE))?.query).toEqual({ state: 'NJ', includeParlays: 'true' });
});

test('a bet is followed outside the app; a refusal comes as one message, without the request', async () => {
  const { subscribe } = liveActivityMethods(bench.api);
  await bench.logIn();
  const [eventId = ''] = eventIds;
  const selections = [{ marketId: '734.1', selectionId: 5 }];
  expect(await subscribe.fetch(eventId, selections).promise).toEqual({
    data: { eventId: Number(eventId), marketSelections: selections },
  });

  const failure: unknown = await subscribe.fetch(1, selections).promise.catch((error: unknown) => error);
  expect(failure).toMatchObject({ message: expect.stringMatching(/^Error subscribing to Live Activity: ./) });
  expect(failure).not.toHaveProperty('cause');
});
