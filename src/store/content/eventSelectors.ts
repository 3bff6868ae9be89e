import { createSelector } from '@reduxjs/toolkit';
import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import type { RootState } from '../storeTypes';
import type { CachedMarket, EventRecord } from './contentRecords';
import { getMarkets } from './marketSelectors';

/** An event, and the markets of it that a cell shows. */
export interface EventAndMarkets {
  eventId?: number | string;
  marketId?: string;
  marketIds?: readonly string[];
  /** Speaks for the event where the cell shows several markets. */
  defaultMarketId?: string;
}

export const getEventCMSContent = (state: RootState, { eventId }: EventAndMarkets): EventRecord | undefined =>
  eventId === undefined ? undefined : state.cache.cmsContent.events[eventId];

export const getEventTypeId = (state: RootState, event: EventAndMarkets) =>
  getEventCMSContent(state, event)?.eventTypeId ?? -1;
export const getEventCompetitionId = (state: RootState, event: EventAndMarkets) =>
  getEventCMSContent(state, event)?.competitionId;

const idsOf = ({ marketId, marketIds, defaultMarketId }: EventAndMarkets): readonly string[] =>
  marketIds ?? [defaultMarketId ?? marketId].filter((id) => id !== undefined);

const findMarkets = (state: RootState, event: EventAndMarkets): CachedMarket[] =>
  idsOf(event).flatMap((id) => getMarkets(state)[id] ?? []);

export const createGetEventMarketInPlay = () => (state: RootState, event: EventAndMarkets) =>
  findMarkets(state, event).some(({ inPlay }) => inPlay === true);

/** The same game parlay service takes at least one of the markets. */
export const createGetIsSGPAvailable = () => (state: RootState, event: EventAndMarkets) =>
  findMarkets(state, event).some(({ hasSGM }) => hasSGM === true);

/** When the market starts or, without a time of its own, the event: "Sun, Sep 8, 1:05 PM ET". */
export const createGetDateTime = () =>
  createSelector(
    (state: RootState, event: EventAndMarkets) =>
      findMarkets(state, event)[0]?.marketTime ?? getEventCMSContent(state, event)?.openDate,
    getSportsbookRegion,
    (instant, region) => (instant ? formatAbsoluteDatesAbbreviated(instant, region) : ''),
  );
