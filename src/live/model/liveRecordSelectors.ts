/*
 * Reads live records from the store by event id and keeps derived lists stable, so that score
 * updates don't look like new lists to a component. Media types are compared by content before the
 * selector runs again; delayed matches are worked out again and the old list is returned if the
 * new one equals it. Both come from factories, since each selector remembers only its latest list.
 */
import { createSelector, lruMemoize } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { LiveStatsRecord, MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import { TennisStatus } from '#/services/documents/live/sportDetails';
import type { RootState } from '#/store/storeTypes';
import { SportDetailsType } from './liveVocabulary';

interface OfEvent {
  eventId: number | string | undefined;
}

/**
 * Object keys are strings, so the ids 7 and "7" find the same record.
 */
export const getLiveRecord = (state: RootState, { eventId }: OfEvent): LiveStatsRecord | undefined =>
  state.liveStats.records[eventId ?? ''];

/** What live markets say of their players, by market id. */
export const getPlayerProps = (state: RootState, event: OfEvent) => getLiveRecord(state, event)?.playerProps;
export const getPlayerSelections = (state: RootState, event: OfEvent) => getLiveRecord(state, event)?.selections;

type WithMedia = Pick<LiveStatsRecord, 'mediaTypes'> | undefined;
/**
 * Scores and all other members are left out of the comparison. Two records without media types
 * count as equal.
 */
export const mediaTypesEqual = (first: WithMedia, second: WithMedia) => dequal(first?.mediaTypes, second?.mediaTypes);

/** The same list while an event offers the same. */
export const createGetMediaTypes = () =>
  createSelector([getLiveRecord], (record): MediaTypeEntry[] | undefined => record?.mediaTypes, {
    memoize: lruMemoize,
    memoizeOptions: { equalityCheck: mediaTypesEqual },
  });

/**
 * Shared by the selectors made below, so the records are filtered once for each new records object
 * and not once per component.
 */
const selectTennisRecords = createSelector([(state: RootState) => state.liveStats.records], (records) =>
  Object.values(records).filter(({ sportDetails }) => sportDetails?.kind === SportDetailsType.TENNIS),
);

interface DelayedMatchesRequest {
  eventTypeId: number | undefined;
  shouldSortDelayedTennisEventIds: boolean;
}

/** Matches that wait for the rain to end: the same list until one starts or stops to wait. */
export const createGetDelayedTennisEventIds = () =>
  createSelector(
    [
      selectTennisRecords,
      (_state: RootState, { eventTypeId, shouldSortDelayedTennisEventIds }: DelayedMatchesRequest) =>
        shouldSortDelayedTennisEventIds && eventTypeId === EventTypeId.TENNIS,
    ],
    (records, isWanted) =>
      isWanted
        ? records
            .filter(({ sportDetails }) => sportDetails?.status === TennisStatus.RAINDELAY)
            .map(({ eventId }) => eventId)
        : [],
    { memoize: lruMemoize, memoizeOptions: { resultEqualityCheck: dequal } },
  );
