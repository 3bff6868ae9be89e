/*
 * Joins an event page to usePulseData and puts the result in the store under the event's id, with
 * the same action that EventPulse uses.
 */
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { eventContentActions } from '../model/content/eventContentSlice';
import { PULSE_PAGE_TYPES } from './pulseItems';
import { usePulseData } from './usePulseData';

/** Loads the recommended bets on a game, if the tab has a place for them. */
export function usePulseWithEventPage(eventId: number, rows: readonly ContentRow[]) {
  const dispatch = useStoreDispatch();
  usePulseData({
    pageType: PULSE_PAGE_TYPES.event,
    eventId,
    enabled: rows.some(({ type }) => type === EventContentDisplayTypes.Pulse),
    // This also runs with an empty list when pulse is off or has failed, so the record can tell
    // loaded and empty from still loading.
    onLoadData: ({ items: pulseItems, loaded }) =>
      dispatch(eventContentActions.eventPulseDataReceived({ eventId, pulseItems, loaded })),
  });
}
