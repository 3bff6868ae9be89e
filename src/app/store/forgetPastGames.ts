import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { topLevelLiveStatsActions, topLevelLiveStatsReducer } from '#/live/model/liveStatsSlice';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { forgetPastGames } from '#/store/content/contentActions';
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

type Kept = (id: string) => boolean;

/** Gives the same object when all of it stays. */
function keep<Records extends object>(records: Records, isKept: Kept): Records {
  const entries = Object.entries(records);
  const kept = entries.filter(([id]) => isKept(id));
  return kept.length === entries.length ? records : (Object.fromEntries(kept) as Records);
}

const selectedMarketsOf = ({ betslip }: RootState) =>
  Object.values(betslip.selections).flatMap(({ legs }) => legs.map(({ marketId }) => marketId));

/** The customer has bets on them in the making, or looks at them. */
function findEventsInUse(state: RootState): Set<string> {
  const { cache, interestedPollingData, obp } = state;
  const marketIds = [...selectedMarketsOf(state), ...Object.values(interestedPollingData.markets).flat()];
  const openPages = Object.entries(cache.eventRecords).flatMap(([eventId, page]) => (page?.mountCount ? eventId : []));
  const choiceIds = Object.values(obp.selectedChoices).flat();
  const eventIds = [
    ...marketIds.map((marketId) => cache.cmsContent.markets[marketId]?.eventId),
    ...Object.values(interestedPollingData.liveEvents).flat(),
    ...choiceIds.map((choiceId) => obp.choices[choiceId]?.sportexEventId),
    ...openPages,
  ];
  return new Set(eventIds.map(String));
}

function withoutPastGames(state: RootState, now: number): RootState {
  const { cache, liveStats, obp } = state;
  const inUse = findEventsInUse(state);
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
  const past = new Set(games.flatMap(({ id, latestEnd }) => (latestEnd < now ? String(id) : [])));
  for (const eventId of inUse) past.delete(eventId);
  if (past.size === 0) return state;

  const isEventKept: Kept = (eventId) => !past.has(eventId);
  const { events, markets } = cache.cmsContent;
  const isMarketKept: Kept = (marketId) => isEventKept(String(markets[marketId]?.eventId));
  const isChoiceKept: Kept = (choiceId) => isEventKept(String(obp.choices[choiceId]?.sportexEventId));
  return {
    ...state,
    cache: {
      ...cache,
      cmsContent: { ...cache.cmsContent, events: keep(events, isEventKept), markets: keep(markets, isMarketKept) },
      runnerInfos: keep(cache.runnerInfos, (key) => isMarketKept(key.slice(0, key.lastIndexOf('-')))),
      eventRecords: keep(cache.eventRecords, isEventKept),
    },
    liveStats: [...past].reduce(
      (stats, eventId) => topLevelLiveStatsReducer(stats, topLevelLiveStatsActions.clearEvent(eventId)),
      liveStats,
    ),
    obp: {
      ...obp,
      choices: keep(obp.choices, isChoiceKept),
      prices: keep(obp.prices, isChoiceKept),
      // The key of an experience begins with the id of its event.
      experiences: keep(obp.experiences, (key) => isEventKept(key.slice(0, key.indexOf('-')))),
      experiencesV2: keep(obp.experiencesV2, isEventKept),
      activeExperiences: {
        ...obp.activeExperiences,
        events: keep(obp.activeExperiences.events, isEventKept),
      },
    },
  };
}

/** An app that is never ended would otherwise keep every game that its customer has come across. */
export const forgetsPastGames =
  <Preloaded>(reducer: Reducer<RootState, UnknownAction, Preloaded>): typeof reducer =>
  (state, action) => {
    const next = reducer(state, action);
    return forgetPastGames.match(action) ? withoutPastGames(next, action.payload) : next;
  };
