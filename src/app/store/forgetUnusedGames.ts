import { isPlainObject, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { type ObpState, OBPBetPlacementStatusType } from '#/bet-builder/model/obpState';
import { findSelectedGames, withoutUnusedCards } from '#/bet-builder/model/withoutUnusedCards';
import { topLevelLiveStatsActions, topLevelLiveStatsReducer } from '#/live/model/liveStatsSlice';
import { Status } from '#/services/betBuilder/experienceDocuments';
import { unusedGamesForgotten } from '#/store/content/contentActions';
import { keepRecords } from '#/store/core/keepRecords';
import type { RootState } from '#/store/storeTypes';

/** Wherever they stand: other texts and figures do no harm. With them are the parts that have been looked through. */
function collectIds(part: unknown, ids: Set<unknown>) {
  if (typeof part === 'string' || typeof part === 'number') ids.add(String(part));
  else if ((isPlainObject(part) || Array.isArray(part)) && !ids.has(part)) {
    ids.add(part);
    for (const member of Object.values(part)) collectIds(member, ids);
  }
}

type Ids = readonly (string | number)[];

/** Who opens one of them again gets its document anew. Those behind others are open, too. */
function withoutClosedPages(state: RootState, shownIds: Ids): RootState {
  const { cache, sportCMPContent } = state;
  const shown = new Set(shownIds.map(String));
  const isShown = (pageId: string) => shown.has(pageId);
  return {
    ...state,
    sportCMPContent: keepRecords(sportCMPContent, isShown),
    cache: {
      ...cache,
      competitionContent: keepRecords(cache.competitionContent, isShown),
      customPageContent: keepRecords(cache.customPageContent, isShown),
      eventRecords: keepRecords(cache.eventRecords, (eventId) => Boolean(cache.eventRecords[eventId]?.mountCount)),
    },
  };
}

/**
 * What pages and bets speak of, placed or in the making. The rest lists games whether anything shows them or not: which
 * ones have statistics, or a reward.
 */
function findNamedIds(state: RootState, shownIds: Ids): ReadonlySet<unknown> {
  const { liveStats: _scores, obp: _choices, promotions: _rewards, static: _siteData, cache, ...slices } = state;
  const { cmsContent: _records, runnerInfos: _prices, liveStats: _pageScores, couponStats: _stats, ...pages } = cache;
  const ids = new Set<unknown>();
  collectIds([shownIds, slices, pages], ids);
  return ids;
}

/** Choices of a receipt may be selected no longer. */
const isPlacing = ({ betPlacementStatus }: ObpState) =>
  betPlacementStatus.type !== OBPBetPlacementStatusType.NOT_PLACING_BET;

function withoutUnusedGames(former: RootState, shownIds: Ids): RootState {
  const state = withoutClosedPages(former, shownIds);
  const { cache, liveStats, obp } = state;
  const { events, markets } = cache.cmsContent;
  const namedIds = findNamedIds(state, shownIds);
  const isMarketKept = (marketId: string) =>
    namedIds.has(marketId) || String(markets[marketId]?.eventId) in cache.eventRecords;
  const keptMarkets = keepRecords(markets, isMarketKept);

  const gamesInUse = new Set([
    ...Object.keys(cache.eventRecords),
    ...obp.openGames,
    ...findSelectedGames(obp),
    ...Object.values(keptMarkets).map((market) => String(market?.eventId)),
  ]);
  const isInUse = (eventId: string) => gamesInUse.has(eventId) || namedIds.has(eventId);
  const { events: games } = obp.activeExperiences;
  return {
    ...state,
    cache: {
      ...cache,
      cmsContent: { ...cache.cmsContent, events: keepRecords(events, isInUse), markets: keptMarkets },
      runnerInfos: keepRecords(cache.runnerInfos, (key) => isMarketKept(key.slice(0, key.lastIndexOf('-')))),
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
        events: keepRecords(games, (eventId) => games[eventId]?.status !== Status.Closed || isInUse(eventId)),
      },
    },
  };
}

/** Pages that have been left go, and the markets, games and scores that nothing shows any longer. */
export const forgetsUnusedGames =
  <Preloaded>(reducer: Reducer<RootState, UnknownAction, Preloaded>): typeof reducer =>
  (state, action) => {
    const next = reducer(state, action);
    return unusedGamesForgotten.match(action) ? withoutUnusedGames(next, action.payload) : next;
  };
