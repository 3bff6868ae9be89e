import { MarketStatus } from '#/services/documents/betting';
import { toEventRecords } from '#/services/documents/records/eventRecords';
import { type LinkedAttachments, toLinkedRecords } from '#/services/documents/records/linkedRecords';
import type { OpportunityAttachments } from '#/services/opportunities/opportunityDocuments';
import type { AppThunk } from '../storeTypes';
import {
  type PageRecords,
  receiveCompetitionRecords,
  receiveEventRecords,
  receiveMarkets,
  ReceiveMarketSource,
} from './contentActions';
import type { ById } from './contentRecords';

const withoutKnown = <Record>(records: ById<Record>, known: ById<object>): ById<Record> =>
  Object.fromEntries(Object.entries(records).filter(([id]) => !known[id]));

const receiveRecords =
  ({ competitions = {}, events = {}, markets = {} }: PageRecords, source: ReceiveMarketSource): AppThunk =>
  (dispatch) => {
    dispatch(receiveCompetitionRecords({ competitions }));
    dispatch(receiveEventRecords({ events }));
    dispatch(receiveMarkets({ markets, marketsIdsToRemove: [] }, false, source));
  };

/** What a page has told of a market, a game or a competition stays: a known market only gets the selections it lacks. */
const addRecords =
  ({ competitions = {}, events = {}, markets = {} }: PageRecords, source: ReceiveMarketSource): AppThunk =>
  (dispatch, getState) => {
    const known = getState().cache.cmsContent;
    const news = Object.entries(markets).flatMap(([id, market]) => {
      if (!market) return [];
      const { marketId, marketStatus } = known.markets[id] ?? {};
      return [[id, marketId ? { marketId, marketStatus, runners: market.runners } : market] as const];
    });
    const records = {
      competitions: withoutKnown(competitions, known.competitions),
      events: withoutKnown(events, known.events),
      markets: Object.fromEntries(news),
    };
    dispatch(receiveRecords(records, source));
  };

/**
 * Keeps what the gateway sends for the rows of a page: as the page's own it is the latest word. Only prices are quicker:
 * a market that they have suspended isn't opened again by a page.
 */
export const storePageAttachments =
  (attachments: LinkedAttachments): AppThunk =>
  (dispatch, getState) => {
    const { markets = {}, ...records } = toLinkedRecords(attachments);
    const known = getState().cache.cmsContent.markets;
    const news = Object.entries(markets).map(([id, market]) => {
      const { marketStatus = MarketStatus.OPEN } = known[id] ?? {};
      return [id, market && marketStatus !== MarketStatus.OPEN ? { ...market, marketStatus } : market];
    });
    dispatch(receiveRecords({ ...records, markets: Object.fromEntries(news) }, ReceiveMarketSource.Unknown));
  };

/** Keeps what a document's bets point to, which it describes in few words. */
export const storeAttachments = (attachments: LinkedAttachments, source: ReceiveMarketSource) =>
  addRecords(toLinkedRecords(attachments), source);

/** Keeps the games and markets of ready-made bets, so that they can be bet on. */
export const storeOpportunityAttachments = ({ events, ...attachments }: OpportunityAttachments) =>
  addRecords({ ...attachments, events: toEventRecords(events) }, ReceiveMarketSource.BOAPI);
