/*
 * Memoized lookups over cached content that give a market header its title and tell the sides of
 * an event. The title selector resolves an event and a competition from the ids in the request,
 * then one plain switch picks between their names and the market's. The sides come from the
 * runners of the given markets; the parsed event name is used where those yield none. Both
 * factories return a fresh selector at each call, so callers don't push out each other's cached
 * result, while the separator selector is a single shared instance.
 */
import { createSelector } from '@reduxjs/toolkit';
import { type CompetitionRecord, type EventRecord, RunnerResultType } from '#/store/content/contentRecords';
import { getEventName } from '#/store/content/contentNames';
import { getMarkets } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import { type Competitor, getCompetitorsByEventName, getMarketLayoutSeparator } from '../layout/eventNames';
import { MarketHeaderTitleType } from '../layout/layoutKinds';

type Content = RootState['cache']['cmsContent'];

/**
 * A missing id, or an id of 0, looks nothing up, and the title that depends on it comes out
 * undefined.
 */
interface TitleRequest {
  eventId?: number;
  competitionId?: number;
  headerTitleType?: MarketHeaderTitleType;
  marketName?: string;
}

export function getMarketLayoutHeaderTitleInternal(
  event: EventRecord | undefined,
  competition: CompetitionRecord | undefined,
  { headerTitleType, marketName }: Pick<TitleRequest, 'headerTitleType' | 'marketName'>,
): string | undefined {
  // There is no fallback between kinds: a missing kind, or a listed one whose record isn't cached,
  // gives undefined.
  switch (headerTitleType) {
    case MarketHeaderTitleType.MARKET_NAME:
      return marketName;
    case MarketHeaderTitleType.EVENT_NAME:
      return event?.name;
    case MarketHeaderTitleType.COMPETITION_NAME:
      return competition?.name;
    default:
      return undefined;
  }
}

/** One for each header. It takes the content cache, not the whole state. */
export const createGetMarketLayoutHeaderTitle = () =>
  createSelector(
    (content: Content, { eventId }: TitleRequest) => (eventId ? content.events[eventId] : undefined),
    (content: Content, { competitionId }: TitleRequest) =>
      competitionId ? content.competitions[competitionId] : undefined,
    (_content: Content, { headerTitleType }: TitleRequest) => headerTitleType,
    (_content: Content, { marketName }: TitleRequest) => marketName,
    (event, competition, headerTitleType, marketName) =>
      getMarketLayoutHeaderTitleInternal(event, competition, { headerTitleType, marketName }),
  );

/** Which side the event's name puts first. */
export const getMarketLayoutSeparatorType = createSelector(
  (state: RootState, { eventId }: { eventId?: number }) => getEventName(state, eventId),
  getMarketLayoutSeparator,
);

const noNames: Competitor[] = [];

/** The sides as the given markets name them; as the event's name does where no market does. */
export const createGetCompetitorsWithEventNameFallback = () =>
  createSelector(
    getMarkets,
    (_state: RootState, { marketIds }: { marketIds: readonly string[] }) => marketIds,
    (state: RootState, { eventId }: { eventId?: number }) => getEventName(state, eventId),
    (markets, marketIds, eventName): Competitor[] => {
      // A market of Bears, Draw and Lions yields two sides. Duplicates stay: two markets that both
      // name the Bears list them twice, in the order of marketIds.
      const named = marketIds
        .flatMap((marketId) => markets[marketId]?.runners ?? [])
        .flatMap(({ runnerName, result }) =>
          runnerName && result?.type && result.type !== RunnerResultType.DRAW
            ? [{ name: runnerName, homeOrAway: result.type }]
            : noNames,
        );
      // A single named side is enough to keep the event's name out.
      return named.length > 0 ? named : getCompetitorsByEventName(eventName);
    },
  );
