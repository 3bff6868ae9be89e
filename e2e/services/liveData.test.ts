/*
 * Checks the live data services in two ways: which path and query a call sends under given flags,
 * and whether the answers about one game agree with each other. For the first, sentBy waits for
 * the calls and reads their requests back from the bench. For the second, an event id found
 * through the player props is passed to the other calls, and their players, points and markets are
 * compared. The flags set in the first test come after the shared methods in live are made.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { qvxMethods } from '#/services/liveData/qvxMethods';
import { parseSportDetails } from '#/services/documents/live/sportDetails';
import { type ServiceBench, startServiceBench } from './serviceBench.ts';

let bench: ServiceBench;
let live: ReturnType<typeof qvxMethods>;

beforeAll(async () => {
  bench = await startServiceBench();
  live = qvxMethods(bench.api, 'NJ');
});
afterAll(() => bench.close());

/** Paths and queries as they went over the line. */
async function sentBy(...promises: Promise<unknown>[]) {
  // Only what was sent matters here, so a call whose answer is refused counts like any other.
  await Promise.allSettled(promises);
  const requests = await bench.requests(HostType.QVX_API);
  // Takes as many of the latest requests as there are promises. This holds only if each call sends
  // one request and no other call to the service runs beside them.
  return requests.slice(-promises.length).map(({ path, query }) => [path, query]);
}

test('flags decide the region of the family and what the service is told', async () => {
  expect(await sentBy(live.getEventPage.fetch(7).promise)).toEqual([
    [
      '/v1/event-page/7/initial-state/NJ',
      { flags: 'useCombinedTouchdownsVirtualMarket,usePulse,useQuickBets', channel: 'WEB' },
    ],
  ]);
  // Without the flag for locations the event and the place are left out of the path.
  expect(await sentBy(live.getPulseCards.fetch('NJ', 0, 'home').promise)).toEqual([['/v1/pulse/cards/NJ', {}]]);

  createTestFlags({
    ENABLE_QUORVEL_EXPLORE_QA_OVERRIDE: true,
    BRILTO_PULSE_GET_CARDS_WITH_LOCATION: true,
    BRILTO_AB_RECOMMENDER: true,
    VORN_ENABLE_SGP_DIFF_PRICING: true,
    VORN_SGP_DIFF_PRICING_COHORTS: { cohortName: 'blue' },
    PELDOR_PULSE_BKND_EXPT_ONE: true,
    PELDOR_PULSE_BKND_EXPT_TWO: false,
  } as object);
  // Made after the flags are set, so that these calls follow them.
  const quality = qvxMethods(bench.api, 'NJ');
  const card = quality.getPulseCards.fetch('NJ', 7, 'home').promise;
  // Only the experiment that is on gets listed; the one set to false is left out. The name of the
  // cohort travels as base64 in x-cc.
  expect(await sentBy(card)).toEqual([
    ['/v1/pulse/cards/NJ/location/home/event/7', { 'x-cc': btoa('blue'), flags: 'PELDOR_PULSE_BKND_EXPT_ONE' }],
  ]);
  // The override adds qa to the region. A region named in the call, as DEV below, goes out
  // unchanged.
  expect(await sentBy(quality.getLiveEventStatus.fetch(7).promise)).toEqual([['/v1/live/event/7/status/NJ-qa', {}]]);
  expect(await sentBy(quality.getScore.fetch(7, 'DEV').promise)).toEqual([['/v1/live/event/7/score/DEV', {}]]);
  expect(await sentBy(quality.getBoxScorePlayerMarkets.fetch(7).promise)).toEqual([
    ['/v1/live/event/7/player-markets/nj-qa/box-score', {}],
  ]);
  const quickBets = { eventId: 7, apiKey: 'k', isMLBQBStatsEnabled: true, mlbHomeAwayPaPillsValue: 'pills' };
  // The flag for the statistics comes first and the value for the pills is added as it is, joined
  // by a comma.
  expect(await sentBy(quality.getQuickBets.fetch(quickBets).promise)).toEqual([
    ['/v1/live/event/7/quick-bets/NJ-qa/k', { flags: 'mlbQbStatsEnabled,pills' }],
  ]);
  expect(await sentBy(live.getVideoStreamDetails.fetch([1, 2]).promise)).toEqual([
    ['/v1/live/event-ids/stream-details', { externalIdSource: '1', externalIds: '1,2' }],
  ]);
});

test('score, players, statistics, plays and markets of a live game speak of the same people', async () => {
  const { playersInEvent = [], eventsMap = {} } = await live.getPlayerProps.fetch('NBA', HostType.QVX_API_DEV).promise;
  const [eventId = ''] = Object.keys(eventsMap);
  expect(await live.getLiveEventStatus.fetch(eventId).promise).toMatchObject({
    status: 'inprogress',
    comp: 'NBA',
    etag: expect.any(String),
    maxAge: 2,
    age: 0,
  });

  const { playerMap = {} } = await live.getPlayers.fetch(eventId).promise;
  const playerIds = Object.keys(playerMap);
  // The props may list more people than this one game has, so its players only have to be among
  // them.
  expect(playersInEvent.map(({ id }) => id)).toEqual(expect.arrayContaining(playerIds));

  const { groups: tables = [] } = await live.getBoxScoreConfig.fetch(eventId).promise;
  const { groups = {} } = await live.getBoxScore.fetch(eventId).promise;
  // The configuration names the tables and the box score holds their rows. A table without rows
  // adds nothing.
  const rows = tables.flatMap(({ key }) => groups[key] ?? []);
  // With no rows the comparisons below would pass without comparing anything.
  expect(rows.length).toBeGreaterThan(5);
  expect(playerIds).toEqual(expect.arrayContaining(rows.map(({ id }) => id)));

  const { periods = [], stats = {} } = await live.getPlayByPlays.fetchAll(eventId).promise;
  const points = rows.map(({ id, stats: own }) => [id, own?.points]);
  // Who has no statistics among the plays counts as 0 points, and the box score has to say the
  // same.
  expect(points).toEqual(rows.map(({ id }) => [id, stats[id]?.points ?? 0]));
  const current = await live.getPlayByPlays.fetchCurrent(eventId).promise;
  // The current view names the same periods but holds plays for the first alone, which is the one
  // being played.
  expect(current.periods?.map(({ plays }) => plays !== undefined)).toEqual(
    periods.map((_period, index) => index === 0),
  );

  const markets = await live.getPlayByPlayPlayerMarkets.fetch(eventId).promise;
  const offered = Object.values(markets.groupMap ?? {}).flatMap((group) => Object.values(group));
  const marketIds = offered.flatMap((entry) => entry.markets?.map(({ marketId }) => marketId) ?? []);
  expect(marketIds.length).toBeGreaterThan(0);
  // Each market on offer has to come with its own data in the attachments, which may hold others
  // besides.
  expect(Object.keys(markets.attachments?.sportsBookMarkets ?? {})).toEqual(expect.arrayContaining(marketIds));
});

test('a ball game tells the same of its score, its innings and who bats next, also with a market for them', async () => {
  const { eventsMap = {} } = await live.getPlayerProps.fetch('MLB', HostType.QVX_API).promise;
  const [eventId = ''] = Object.keys(eventsMap);
  const details = parseSportDetails(await live.getScore.fetch(eventId, null).promise);
  const { innings = [] } = await live.getPlayByPlays.fetchAll(eventId).promise;
  // Innings come latest first while the score lists runs from the first inning on, so they are
  // turned round: 3, 2, 1 becomes 1, 2, 3.
  const runs = innings.map(({ score }) => score?.home).reverse();
  expect(details).toMatchObject({ currentInning: innings[0]?.number, home: { runsPerInning: runs } });

  const rows = innings[0]?.halfs?.[0]?.rows ?? [];
  // The rows can hold other things than a turn at bat, so the first EVENT is looked for.
  const atBat = rows.find((row) => row.type === 'EVENT');
  expect(atBat).toMatchObject({ isLiveAtBat: true, balls: details?.balls, strikes: details?.strikes });
  // The count of balls can be told from the plays too: with 2 balls in the score, two plays are
  // titled Ball.
  expect(atBat?.plays?.filter(({ title }) => title === 'Ball')).toHaveLength(Number(details?.balls));

  const { tabs = [] } = await live.getQuickBets.fetch({ eventId }).promise;
  const [batterUp] = tabs;
  expect(batterUp?.title).toBe('Batter Up');
  // The first tab is about the batter whose turn it is, so its first market names the same person
  // as the plays.
  expect(batterUp?.markets[0]?.player?.name).toBe(atBat?.batterName);
});
