import type { UnknownAction } from '@reduxjs/toolkit';
import { MarketStatus } from '#/services/documents/betting';
import { completeRestoredState } from '../core/completeRestoredState';
import {
  type ContentAction,
  type PageRecords,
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
import { isPageDocument } from './isPageDocument';
import { overlay } from './overlay';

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
export const converter = ({
  handicap: _handicap,
  runnerStatus: _status,
  winRunnerOdds: _odds,
  ...runner
}: ContentRunner): CachedRunner => runner;

/** The merged maps are the same objects where nothing changed, and far too large to compare otherwise. */
const replaceMembers = (state: CmsContentState, members: Partial<CmsContentState>) =>
  overlay(state, members, Object.is);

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
  const market = { ...incoming, runners };
  return known ? overlay(known, market) : market;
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
  const changes: { [id: string]: Record } = {};
  for (const [id, record] of Object.entries(incoming ?? {})) {
    if (!record) continue;
    const cached = known[id];
    const merged = cached ? overlay(cached, record) : record;
    if (merged !== cached) changes[id] = merged;
  }
  return Object.keys(changes).length > 0 ? { ...known, ...changes } : known;
}

/** Every id that a page's rows name can be looked up here. */
function receivePage(state: CmsContentState, page: PageRecords): CmsContentState {
  return replaceMembers(state, {
    markets: mergeMarkets(state.markets, page.markets ?? {}, false),
    events: mergeById(state.events, page.events),
    competitions: mergeById(state.competitions, page.competitions),
    cards: mergeById(state.cards, page.cards),
    coupons: mergeById(state.coupons, page.coupons),
    links: mergeById(state.links, page.links),
    promotions: mergeById(state.promotions, page.promotions),
  });
}

/** Price answers name a market that has closed, and send no record of it. */
function markClosed(markets: ById<CachedMarket>, marketIds: readonly string[]): ById<CachedMarket> {
  const updates = marketIds.map((marketId) => [marketId, { marketId, marketStatus: MarketStatus.CLOSED }]);
  return mergeMarkets(markets, Object.fromEntries(updates), true);
}

function markCashout(markets: ById<CachedMarket>, eligibility: Readonly<Record<string, unknown>>): ById<CachedMarket> {
  const updates = Object.entries(eligibility).map(([marketId, isEligible]) => [
    marketId,
    { marketId, hasCashout: isEligible !== false },
  ]);
  return mergeMarkets(markets, Object.fromEntries(updates), true);
}

function reduceContent(state: CmsContentState = initialState, unknownAction: UnknownAction): CmsContentState {
  if (isPageDocument(unknownAction)) return receivePage(state, unknownAction.payload);
  const { type, payload } = unknownAction as ContentAction;
  switch (type) {
    case RECEIVE_MARKETS: {
      const markets = mergeMarkets(state.markets, payload.markets, payload.mergeOnly);
      return replaceMembers(state, { markets: markClosed(markets, payload.marketsIdsToRemove) });
    }
    case RECEIVE_EVENTS:
    case RECEIVE_ALL_EVENTS_IN_COMPETITION_FACET_SEARCH:
      return replaceMembers(state, { events: mergeById(state.events, payload.events) });
    case RECEIVE_COMPETITIONS:
      return replaceMembers(state, { competitions: mergeById(state.competitions, payload.competitions) });
    case RECEIVE_CASHOUT_MARKETS_ELIGIBILITY:
      return replaceMembers(state, { markets: markCashout(state.markets, payload) });
    default:
      return state;
  }
}
export const cmsContentReducer = completeRestoredState(reduceContent, initialState);
