import { MarketStatus } from '#/services/documents/betting';
import { toEventRecords } from '#/services/documents/records/eventRecords';
import { type LinkedAttachments, toLinkedRecords } from '#/services/documents/records/linkedRecords';
import type { OpportunityAttachments } from '#/services/opportunities/opportunityDocuments';
import type { CmsContentState } from './cmsContentSlice';
import {
  type PageRecords,
  receiveCompetitionRecords,
  receiveEventRecords,
  receiveMarkets,
  ReceiveMarketSource,
} from './contentActions';
import type { ById } from './contentRecords';

const receiveRecords = ({ competitions = {}, events = {}, markets = {} }: PageRecords, source: ReceiveMarketSource) =>
  [
    receiveCompetitionRecords({ competitions }),
    receiveEventRecords({ events }),
    receiveMarkets({ markets, marketsIdsToRemove: [] }, false, source),
  ] as const;

/** What the store is told, by what it knows. `useBringRecords` tells it. */
export type BroughtRecords = (known: CmsContentState) => ReturnType<typeof receiveRecords>;

const preferKnown = <Record>(records: ById<Record>, known: ById<Record>): ById<Record> =>
  Object.fromEntries(Object.entries(records).map(([id, record]) => [id, known[id] ?? record]));

/** What a page has told of a market, a game or a competition stays: a known market only gets the selections it lacks. */
const addRecords =
  ({ competitions = {}, events = {}, markets = {} }: PageRecords, source: ReceiveMarketSource): BroughtRecords =>
  (known) => {
    const news = Object.entries(markets).flatMap(([id, market]) => {
      if (!market) return [];
      const { marketId, marketStatus } = known.markets[id] ?? {};
      return [[id, marketId ? { marketId, marketStatus, runners: market.runners } : market] as const];
    });
    const records = {
      competitions: preferKnown(competitions, known.competitions),
      events: preferKnown(events, known.events),
      markets: Object.fromEntries(news),
    };
    return receiveRecords(records, source);
  };

/**
 * What the gateway sends for the rows of a page: as the page's own it is the latest word. Only prices are quicker: a
 * market that they have suspended isn't opened again by a page.
 */
export const pageRecords =
  (attachments: LinkedAttachments): BroughtRecords =>
  (known) => {
    const { markets = {}, ...records } = toLinkedRecords(attachments);
    const news = Object.entries(markets).map(([id, market]) => {
      const { marketStatus = MarketStatus.OPEN } = known.markets[id] ?? {};
      return [id, market && marketStatus !== MarketStatus.OPEN ? { ...market, marketStatus } : market];
    });
    return receiveRecords({ ...records, markets: Object.fromEntries(news) }, ReceiveMarketSource.Unknown);
  };

/** What a document's bets point to, which it describes in few words. */
export const linkedRecords = (attachments: LinkedAttachments, source: ReceiveMarketSource) =>
  addRecords(toLinkedRecords(attachments), source);

/** The games and markets of ready-made bets, so that they can be bet on. */
export const opportunityRecords = ({ events, ...attachments }: OpportunityAttachments) =>
  addRecords({ ...attachments, events: toEventRecords(events) }, ReceiveMarketSource.BOAPI);
