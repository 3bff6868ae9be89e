import { getSportDetails } from '#/live/model/scoreRecord';
import { MarketStatus } from '#/services/documents/betting';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { getMarket } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import { emptyMarketIds } from './content/eventContentRecords';

/** Prices come with the news that a game has begun; until the first ones the page's document knows. */
export function getEventInPlayByEventId(state: RootState, eventId: number): boolean {
  const event = getEventCMSContent(state, { eventId });
  return getMarket(state, event?.primaryMarketId ?? '')?.inPlay ?? event?.inPlay ?? false;
}

/** Known before any service has told how the event stands. */
export function getIsEventAhead(state: RootState, eventId: number): boolean {
  const openDate = getEventCMSContent(state, { eventId })?.openDate;
  return openDate !== undefined && Date.parse(openDate) > Date.now();
}

/** Once its last market has closed, a game is over for who bets. */
export const getIsEventFinishedByMarkets = (allMarketIds: readonly string[] | undefined) =>
  allMarketIds === emptyMarketIds;

/** Its other markets may take a minute longer to close. */
export function getIsEventFinishedByScore(state: RootState, eventId: number): boolean {
  const primaryMarket = getMarket(state, getEventCMSContent(state, { eventId })?.primaryMarketId ?? '');
  const isOpen = primaryMarket !== undefined && primaryMarket.marketStatus !== MarketStatus.CLOSED;
  return !isOpen && getSportDetails(state, { eventId })?.status === 'FINISHED';
}

/** For analytics: nothing is told of an event that is over, or that nobody knows. */
export function getEventPlayState(state: RootState, eventId: number): 'live' | 'pre_live' | 'none' {
  if (getIsEventFinishedByScore(state, eventId)) return 'none';
  if (getEventInPlayByEventId(state, eventId)) return 'live';
  return getIsEventAhead(state, eventId) ? 'pre_live' : 'none';
}
