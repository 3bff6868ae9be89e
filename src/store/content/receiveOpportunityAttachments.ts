import type { OpportunityAttachments } from '#/services/opportunities/opportunityDocuments';
import type { AppDispatch } from '../storeTypes';
import { receiveCompetitionRecords, receiveEventRecords, receiveMarkets } from './contentActions';

/** Keeps the games and markets of ready-made bets, so that they can be bet on. */
export function receiveOpportunityAttachments(
  dispatch: AppDispatch,
  { competitions = {}, events = {}, markets = {} }: OpportunityAttachments,
) {
  dispatch(receiveCompetitionRecords({ competitions }));
  dispatch(receiveEventRecords({ events }));
  dispatch(receiveMarkets({ markets, marketsIdsToRemove: [] }));
}
