import type { LiveAttachments } from '#/services/documents/live/attachments';
import { toCompetitionRecords, toEventRecords } from '#/services/documents/records/eventRecords';
import { toMarketRecords } from '#/services/documents/records/marketRecords';
import type { AppDispatch } from '../storeTypes';
import {
  receiveCompetitionRecords,
  receiveEventRecords,
  receiveMarkets,
  type ReceiveMarketSource,
} from './contentActions';

/** Keeps what a document's bets point to. Records that say nothing new change nothing. */
export function storeAttachments(
  dispatch: AppDispatch,
  { sportsBookMarkets, competitions, events }: LiveAttachments,
  source: ReceiveMarketSource,
) {
  dispatch(receiveCompetitionRecords({ competitions: toCompetitionRecords(competitions) }));
  dispatch(receiveEventRecords({ events: toEventRecords(events) }));
  dispatch(receiveMarkets({ markets: toMarketRecords(sportsBookMarkets), marketsIdsToRemove: [] }, false, source));
}
