import { getMarketLayoutSeparator } from '#/markets/model/layout/eventNames';
import { MarketLayoutTypes } from '#/markets/model/layout/layoutKinds';
import type { MarketHeaderLayout } from '#/markets/model/layout/layoutRecords';
import { marketLayoutTypeForMarket } from '#/markets/model/layout/layoutRows';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { EventContentDisplayTypes } from '#/services/documents/content';
import type { CardDisplay, DisplayRow } from '#/services/documents/records/cardRecords';
import type { ById, EventRecord, MarketRecord } from '#/store/content/contentRecords';

const Kinds = EventContentDisplayTypes;
const layOut = marketLayoutTypeForMarket();

export interface PageRecords {
  markets: ById<MarketRecord>;
  events: ById<EventRecord>;
}

export interface DisplayRows {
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

function layOutRow({ display, row, groupId, markets, events, entitiesLimit }: UnitRequest) {
  const marketDetails = (row.marketIds ?? []).flatMap((id) => markets[id] ?? []);
  const [first] = marketDetails;
  if (!first) return undefined;
  const event = events[row.eventId ?? first.eventId ?? ''];
  const id = `${groupId}-${first.marketId}`;
  const rows = layOut({
    display: display.marketLayoutTemplate,
    id,
    parentItemId: id,
    marketDetails,
    entitiesLimit,
    eventName: event?.name,
    orderedMarketIds: row.marketIds,
  });
  return { rows, marketDetails, event };
}

/** What a header says; for sides it also depends on which one the event's name puts first. */
function describeHeader({ type, marketName, columns, columnLabels }: MarketHeaderLayout, eventName?: string) {
  const firstSide = type === MarketLayoutTypes.WinTieWin && getMarketLayoutSeparator(eventName);
  return JSON.stringify([type, marketName, columns, columnLabels, firstSide]);
}

/** The rows of some displays. Markets below each other share a header for as long as it says the same. */
export function buildCouponDisplayList(
  displays: readonly CardDisplay[],
  groupId: string,
  { markets, events }: PageRecords,
  entitiesLimit?: number,
): DisplayRows {
  const result: DisplayRows = { list: [], allMarketIds: [], allLiveEventIds: [], allEventIds: [] };
  let shownHeader: string | undefined;
  for (const display of displays) {
    for (const row of display.rows ?? []) {
      const unit = layOutRow({ display, row, groupId, markets, events, entitiesLimit });
      if (!unit) continue;
      const { rows, marketDetails, event } = unit;
      for (const item of rows) {
        const header = item.type === Kinds.MarketHeader && describeHeader(item.layoutProps, event?.name);
        if (!header || header !== shownHeader) result.list.push(item);
        if (header) shownHeader = header;
      }
      result.allMarketIds.push(...marketDetails.map(({ marketId }) => marketId));
      if (!event) continue;
      result.allEventIds.push(event.eventId);
      if (marketDetails.some(({ inPlay }) => inPlay)) result.allLiveEventIds.push(event.eventId);
    }
  }
  return { ...result, allLiveEventIds: unique(result.allLiveEventIds), allEventIds: unique(result.allEventIds) };
}
