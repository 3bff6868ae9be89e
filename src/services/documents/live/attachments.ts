import type { ById, CompetitionRecord, EventRecord } from '#/store/content/contentRecords';
import type { WireMarket } from '../records/marketRecords';

/** What a live document's markets belong to. */
export interface LiveAttachments {
  sportsBookMarkets?: ById<WireMarket>;
  competitions?: ById<CompetitionRecord>;
  events?: ById<EventRecord>;
}
