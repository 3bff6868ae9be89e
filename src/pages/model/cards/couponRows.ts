import { getBlurbTextMarketTypeBlurbPrioritised } from '#/markets/model/layout/blurbText';
import { marketLayoutTypeForMarket } from '#/markets/model/layout/layoutRows';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import {
  describeHeader,
  getMarketBlurbDisplayObject,
  getMarketLayoutsWithBlurb,
} from '#/markets/model/rows/marketGroupRows';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { type MarketBlurbs, NO_BLURBS } from '#/services/documents/pages/pageDocuments';
import type { CardDisplay, DisplayRow } from '#/services/documents/records/cardRecords';
import type { ById, EventRecord, MarketRecord } from '#/store/content/contentRecords';

const Kinds = EventContentDisplayTypes;

export interface PageRecords {
  markets: ById<MarketRecord>;
  events: ById<EventRecord>;
  marketBlurbs?: MarketBlurbs;
}

interface DisplayRows {
  list: ContentRow[];
  allMarketIds: string[];
  allLiveEventIds: number[];
  allEventIds: number[];
}

export const unique = <Item>(items: readonly Item[]): Item[] => [...new Set(items)];

interface UnitRequest extends PageRecords {
  display: CardDisplay;
  row: DisplayRow;
  groupId: string;
  entitiesLimit?: number;
}

function layOutRow(request: UnitRequest) {
  const { display, row, groupId, markets, events, marketBlurbs = NO_BLURBS, entitiesLimit } = request;
  const marketDetails = (row.marketIds ?? []).flatMap((id) => markets[id] ?? []);
  const [first] = marketDetails;
  if (!first) return undefined;
  const event = events[row.eventId ?? first.eventId ?? ''];
  const id = `${groupId}-${first.marketId}`;
  const rows = marketLayoutTypeForMarket({
    display: display.marketLayoutTemplate,
    id,
    parentItemId: id,
    marketDetails,
    entitiesLimit,
    eventName: event?.name,
    orderedMarketIds: row.marketIds,
  });
  const blurb = getMarketBlurbDisplayObject({ market: first, marketBlurbs, marketNameId: id });
  const remark = blurb && getBlurbTextMarketTypeBlurbPrioritised(marketBlurbs, blurb);
  return { rows: getMarketLayoutsWithBlurb(rows, blurb), remark, marketDetails, event };
}

/** The rows of some displays. Markets below each other share a header for as long as it says the same. */
export function buildCouponDisplayList(
  displays: readonly CardDisplay[],
  groupId: string,
  records: PageRecords,
  entitiesLimit?: number,
): DisplayRows {
  const result: DisplayRows = { list: [], allMarketIds: [], allLiveEventIds: [], allEventIds: [] };
  let shownHeader: string | undefined;
  for (const display of displays) {
    for (const row of display.rows ?? []) {
      const unit = layOutRow({ ...records, display, row, groupId, entitiesLimit });
      if (!unit) continue;
      const { rows, remark, marketDetails, event } = unit;
      let isHeaderNew = true;
      for (const item of rows) {
        if (item.type === Kinds.MarketHeader) {
          const header = describeHeader(item.layoutProps, event?.name, remark);
          isHeaderNew = header !== shownHeader;
          shownHeader = header;
        }
        const isShared = item.type === Kinds.MarketHeader || item.type === Kinds.MarketBlurb;
        if (isHeaderNew || !isShared) result.list.push(item);
      }
      result.allMarketIds.push(...marketDetails.map(({ marketId }) => marketId));
      if (!event) continue;
      result.allEventIds.push(event.eventId);
      if (marketDetails.some(({ inPlay }) => inPlay)) result.allLiveEventIds.push(event.eventId);
    }
  }
  return { ...result, allLiveEventIds: unique(result.allLiveEventIds), allEventIds: unique(result.allEventIds) };
}
