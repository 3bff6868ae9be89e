import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { type ObpState, OBPBetPlacementStatusType } from '#/bet-builder/model/obpState';
import { findSelectedGames, withoutUnusedCards } from '#/bet-builder/model/withoutUnusedCards';
import { topLevelLiveStatsActions, topLevelLiveStatsReducer } from '#/live/model/liveStatsSlice';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { type GamesInUse, unusedGamesForgotten } from '#/store/content/contentActions';
import { keepRecords } from '#/store/core/keepRecords';
import type { RootState } from '#/store/storeTypes';

const HOUR_IN_MS = 3_600_000;

/**
 * Who looks at another app while a tournament goes on finds it on all tabs of the page. What takes even longer is brought
 * back by the next document that names it.
 */
const sportsOfSeveralDays: readonly (number | undefined)[] = [
  EventTypeId.GOLF,
  EventTypeId.CRICKET,
  EventTypeId.MOTOR_SPORT,
  EventTypeId.CYCLING,
];
const longestOf = (eventTypeId?: number) => (sportsOfSeveralDays.includes(eventTypeId) ? 5 * 24 : 12) * HOUR_IN_MS;

/** Wherever in it they stand: other texts and figures do no harm. */
function collectIds(part: unknown, ids: Set<string>) {
  if (typeof part === 'string' || typeof part === 'number') ids.add(String(part));
  else if (typeof part === 'object' && part !== null) {
    for (const member of Object.values(part)) collectIds(member, ids);
  }
}

/**
 * Markets and games that screens show, also behind others, that bets are on, placed or in the making, and that kept pages
 * name: one that is opened again begins with them.
 */
function findNamedIds(state: RootState, shownIds: GamesInUse['shownIds']): Set<string> {
  const { betslip, cache, interestedPollingData, passTheLeg, savedBets, sportCMPContent } = state;
  const { cmsContent: _records, runnerInfos: _prices, eventRecords: _games, liveStats: _scores, ...pages } = cache;
  const ids = new Set<string>();
  collectIds([shownIds, betslip, interestedPollingData, pages, passTheLeg, savedBets, sportCMPContent], ids);
  return ids;
}

/** Games with a page of their own that is open, also behind others. */
const findOpenGames = ({ cache }: RootState) =>
  new Set(Object.entries(cache.eventRecords).flatMap(([eventId, page]) => (page?.mountCount ? eventId : [])));

function findPastGames({ cache, obp }: RootState, now: number): Set<string> {
  const games = [
    ...Object.values(cache.cmsContent.events).map((event) => ({
      id: event?.eventId,
      latestEnd: Date.parse(event?.openDate ?? '') + longestOf(event?.eventTypeId),
    })),
    ...Object.values(obp.activeExperiences.events).map(({ sportexEventId, eventStartTime }) => ({
      id: sportexEventId,
      latestEnd: Number(eventStartTime) + longestOf(),
    })),
  ];
  return new Set(games.flatMap(({ id, latestEnd }) => (latestEnd < now ? String(id) : [])));
}

/** Choices of a receipt may be selected no longer. */
const isPlacing = ({ betPlacementStatus }: ObpState) =>
  betPlacementStatus.type !== OBPBetPlacementStatusType.NOT_PLACING_BET;

function withoutUnusedGames(state: RootState, { now, shownIds }: GamesInUse): RootState {
  const { cache, liveStats, obp } = state;
  const { events, markets } = cache.cmsContent;
  const namedIds = findNamedIds(state, shownIds);
  const openGames = findOpenGames(state);
  const isMarketKept = (marketId: string) =>
    namedIds.has(marketId) || openGames.has(String(markets[marketId]?.eventId));
  const keptMarkets = keepRecords(markets, isMarketKept);

  const gamesInUse = new Set([
    ...openGames,
    ...obp.openGames,
    ...findSelectedGames(obp),
    ...Object.values(keptMarkets).map((market) => String(market?.eventId)),
  ]);
  const isInUse = (eventId: string) => gamesInUse.has(eventId) || namedIds.has(eventId);
  const past = findPastGames(state, now);
  const isGameKept = (eventId: string) => !past.has(eventId) || isInUse(eventId);
  return {
    ...state,
    cache: {
      ...cache,
      cmsContent: { ...cache.cmsContent, events: keepRecords(events, isGameKept), markets: keptMarkets },
      runnerInfos: keepRecords(cache.runnerInfos, (key) => isMarketKept(key.slice(0, key.lastIndexOf('-')))),
      eventRecords: keepRecords(cache.eventRecords, (eventId) => openGames.has(eventId)),
    },
    liveStats: Object.keys(liveStats.records).reduce(
      (stats, eventId) =>
        isInUse(eventId) ? stats : topLevelLiveStatsReducer(stats, topLevelLiveStatsActions.clearEvent(eventId)),
      liveStats,
    ),
    obp: {
      ...(isPlacing(obp) ? obp : withoutUnusedCards(obp, obp.openGames)),
      activeExperiences: {
        ...obp.activeExperiences,
        events: keepRecords(obp.activeExperiences.events, isGameKept),
      },
    },
  };
}

/** Markets and scores go when nothing shows them any longer, games when they are long over, too. */
export const forgetsUnusedGames =
  <Preloaded>(reducer: Reducer<RootState, UnknownAction, Preloaded>): typeof reducer =>
  (state, action) => {
    const next = reducer(state, action);
    return unusedGamesForgotten.match(action) ? withoutUnusedGames(next, action.payload) : next;
  };
