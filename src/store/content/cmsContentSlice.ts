import type { UnknownAction } from '@reduxjs/toolkit';
import {
  type ContentAction,
  RECEIVE_ALL_EVENTS_IN_COMPETITION_FACET_SEARCH,
  RECEIVE_CASHOUT_MARKETS_ELIGIBILITY,
  RECEIVE_COMPETITIONS,
  RECEIVE_EVENTS,
  RECEIVE_MARKETS,
} from './contentActions';
import type {
  ById,
  CachedMarket,
  CachedRunner,
  CompetitionRecord,
  ContentRunner,
  EventRecord,
  MarketRecord,
} from './contentRecords';

export interface CmsContentState {
  markets: ById<CachedMarket>;
  events: ById<EventRecord>;
  competitions: ById<CompetitionRecord>;
  cards: ById<object>;
  coupons: ById<object>;
  links: ById<object>;
  promotions: ById<object>;
}

const initialState: CmsContentState = {
  markets: {},
  events: {},
  competitions: {},
  cards: {},
  coupons: {},
  links: {},
  promotions: {},
};

/** Prices live with the runner prices. */
export function converter({
  handicap: _handicap,
  runnerStatus: _status,
  winRunnerOdds: _odds,
  ...runner
}: ContentRunner): CachedRunner {
  return runner;
}

const isContained = (part: object, whole: object) =>
  Object.entries(part).every(([key, value]) => value === undefined || Object.is((whole as never)[key], value));

/** The same object when the update says nothing new. */
function overlay<Record extends object>(known: Record | undefined, update: Record): Record {
  if (!known) return update;
  const given = Object.fromEntries(Object.entries(update).filter(([, value]) => value !== undefined));
  return isContained(given, known) ? known : { ...known, ...given };
}

/** A runner that the update doesn't list stays: price answers may leave some out. */
function mergeRunners(known: readonly CachedRunner[] = [], incoming: readonly ContentRunner[] = []): CachedRunner[] {
  const updates = new Map(incoming.map((runner) => [runner.selectionId, converter(runner)]));
  const merged = known.map((runner) => {
    const update = updates.get(runner.selectionId);
    updates.delete(runner.selectionId);
    return update ? overlay(runner, update) : runner;
  });
  const isUnchanged = updates.size === 0 && merged.every((runner, index) => runner === known[index]);
  return isUnchanged ? (known as CachedRunner[]) : [...merged, ...updates.values()];
}

function mergeMarket(known: CachedMarket | undefined, incoming: MarketRecord): CachedMarket {
  const runners = incoming.runners || !known ? mergeRunners(known?.runners, incoming.runners) : known.runners;
  return overlay<CachedMarket>(known, { ...incoming, runners });
}

/** Costs as much as the update is large, not as the cache is. */
export function mergeMarkets(known: ById<CachedMarket>, incoming: ById<MarketRecord>, mergeOnly: boolean) {
  let markets = known;
  for (const [marketId, market] of Object.entries(incoming)) {
    const cached = known[marketId];
    if (!market || (mergeOnly && !cached)) continue;
    const merged = mergeMarket(cached, market);
    if (merged === cached) continue;
    if (markets === known) markets = { ...known };
    (markets as Record<string, CachedMarket>)[marketId] = merged;
  }
  return markets;
}

function mergeById<Record extends object>(known: ById<Record>, incoming: ById<Record> | undefined): ById<Record> {
  const changed = Object.entries(incoming ?? {}).filter(
    ([id, record]) => record && overlay(known[id], record) !== known[id],
  );
  if (changed.length === 0) return known;
  return { ...known, ...Object.fromEntries(changed.map(([id, record]) => [id, overlay(known[id], record as Record)])) };
}

function markCashout(markets: ById<CachedMarket>, eligibility: Readonly<Record<string, unknown>>): ById<CachedMarket> {
  const updates = Object.entries(eligibility).map(([marketId, isEligible]) => [
    marketId,
    { marketId, hasCashout: isEligible !== false },
  ]);
  return mergeMarkets(markets, Object.fromEntries(updates), true);
}

export function cmsContentReducer(
  given: Partial<CmsContentState> | undefined,
  unknownAction: UnknownAction,
): CmsContentState {
  // What was stored by an earlier run may lack members.
  const state = given?.cards ? (given as CmsContentState) : { ...initialState, ...withoutAbsent(given) };
  const action = unknownAction as ContentAction;
  switch (action.type) {
    case RECEIVE_MARKETS: {
      const markets = mergeMarkets(state.markets, action.payload.markets, action.payload.mergeOnly);
      return markets === state.markets ? state : { ...state, markets };
    }
    case RECEIVE_EVENTS:
    case RECEIVE_ALL_EVENTS_IN_COMPETITION_FACET_SEARCH: {
      const events = mergeById(state.events, action.payload.events);
      return events === state.events ? state : { ...state, events };
    }
    case RECEIVE_COMPETITIONS: {
      const competitions = mergeById(state.competitions, action.payload.competitions);
      return competitions === state.competitions ? state : { ...state, competitions };
    }
    case RECEIVE_CASHOUT_MARKETS_ELIGIBILITY: {
      const markets = markCashout(state.markets, action.payload);
      return markets === state.markets ? state : { ...state, markets };
    }
    default:
      return state;
  }
}

function withoutAbsent(state: Partial<CmsContentState> = {}): Partial<CmsContentState> {
  return Object.fromEntries(Object.entries(state).filter(([, value]) => value !== undefined));
}
