import type { ContentRow, SearchLinkRow } from '#/markets/model/rows/contentRows';
import { describeHeader, generateLayoutDataForMarketsWithPrices } from '#/markets/model/rows/marketGroupRows';
import { EventContentDisplayTypes, MarketLayoutTemplate } from '#/services/documents/content';
import type { CardDisplay } from '#/services/documents/records/cardRecords';
import type { SearchResponse, SearchResultDocument } from '#/services/search/searchDocuments';
import { BIG_6_MATCHERS, COMPETITION, listLeagues, normalisedName } from './leagueLinks';

// Turns an answer of the search into the rows of its list.

const Kinds = EventContentDisplayTypes;

interface SearchItem {
  listData: ContentRow[];
  allMarketIds: string[];
  allLiveEventIds: number[];
}
export interface SearchListData {
  listData: ContentRow[];
  /** By the id of the market name that an item begins with. */
  displayDataPerItem: Record<string, SearchItem>;
}

const emptyItem = (): SearchItem => ({
  listData: [],
  allMarketIds: [],
  allLiveEventIds: [],
});

const ofRow = (row: ContentRow): SearchItem => ({ ...emptyItem(), listData: [row] });

function append(item: SearchItem, more: SearchItem) {
  item.listData.push(...more.listData);
  item.allMarketIds.push(...more.allMarketIds);
  item.allLiveEventIds.push(...more.allLiveEventIds);
}

const toLinkRow = (type: SearchLinkRow['type'], result: SearchResultDocument): SearchLinkRow => ({
  type,
  id: `$${result.resultId}-${result.competition.id}-${type === Kinds.SearchCompetitionLink ? 'link' : 'sublink'}`,
  result,
});

/** These say how a game ends: they go under its name. */
const mainLines: readonly (MarketLayoutTemplate | undefined)[] = [
  MarketLayoutTemplate.Gamelines,
  MarketLayoutTemplate.WinTieWin,
];

const layouts: readonly (MarketLayoutTemplate | undefined)[] = Object.values(MarketLayoutTemplate);

interface DisplayRequest {
  answer: SearchResponse;
  result: SearchResultDocument;
  display: CardDisplay;
}

/** The markets of one display. The games of a competition stand in one card, any other market in a card of its own. */
function layOutDisplay({ answer, result, display }: DisplayRequest, isFirst: boolean): SearchItem {
  const { markets, events, marketBlurbs } = answer;
  const { marketLayoutTemplate, rows = [] } = display;
  // Only a known layout can show several markets as one.
  const marketRows = layouts.includes(marketLayoutTemplate)
    ? rows
    : rows.flatMap(({ marketIds = [] }) => marketIds.map((id) => ({ marketIds: [id] })));
  const isCompetition = result.eventCategory === COMPETITION;
  const item = emptyItem();
  for (const marketRow of marketRows) {
    const eventId = markets[marketRow.marketIds?.[0] ?? '']?.eventId ?? '';
    const laidOut = generateLayoutDataForMarketsWithPrices({
      marketLayoutTemplate,
      marketRow,
      markets,
      pillId: `search-${result.resultId}`,
      // It tells which side stands first, as it does to the names of the columns. A competition's name doesn't.
      eventName: events[eventId]?.name ?? result.title,
      marketBlurbs,
    });
    if (!laidOut) continue;
    const isContinued = isCompetition && !(isFirst && item.listData.length === 0);
    const isNamedByResult = isCompetition || mainLines.includes(marketLayoutTemplate);
    const shown = laidOut.listData.flatMap((row): ContentRow[] => {
      if (isContinued && row.type === Kinds.MarketName) return [];
      return row.type === Kinds.MarketName && isNamedByResult ? [{ ...row, title: result.title }] : [row];
    });
    const live = laidOut.allMarketIds.flatMap((id) => (markets[id]?.inPlay && markets[id]?.eventId) || []);
    append(item, { ...laidOut, listData: shown, allLiveEventIds: live });
  }
  return item;
}

/** What a result shows, each part with the id of the card that it stands in. */
function layOutResult(answer: SearchResponse, result: SearchResultDocument, hasSublink: boolean) {
  const parts: [cardId: string, SearchItem][] = [];
  let cardId = '';
  for (const display of result.display) {
    const part = layOutDisplay({ answer, result, display }, parts.length === 0);
    const [first] = part.listData;
    if (!first) continue;
    if (first.type === Kinds.MarketName) cardId = first.id;
    parts.push([cardId, part]);
  }
  if (hasSublink) parts.push([cardId, ofRow(toLinkRow(Kinds.SearchCompetitionSublink, result))]);
  return parts;
}

/** The cards and links of an answer, in the order in which they were found: an object would put numbers first. */
function layOutAnswer(answer: SearchResponse): Map<string, SearchItem> {
  const leagues = listLeagues(answer.results);
  const items = new Map<string, SearchItem>();
  for (const [position, result] of [...leagues, ...answer.results].entries()) {
    const isCompetition = result.eventCategory === COMPETITION;
    const isAfterItsLink =
      isCompetition && leagues.length > 0 && position === 1 && Object.hasOwn(BIG_6_MATCHERS, normalisedName(result));
    if (result.display.length === 0) {
      if (isAfterItsLink) continue;
      items.set(`${result.title}-${result.resultId}`, ofRow(toLinkRow(Kinds.SearchCompetitionLink, result)));
      continue;
    }
    for (const [cardId, part] of layOutResult(answer, result, isCompetition && !isAfterItsLink)) {
      const item = items.get(cardId) ?? emptyItem();
      items.set(cardId, item);
      append(item, part);
    }
  }
  return items;
}

/** The games of a card share the names of their columns as far as they have the same markets. */
function shareHeaders(rows: readonly ContentRow[], events: SearchResponse['events']): ContentRow[] {
  let shown: string | undefined;
  return rows.filter((row) => {
    if (row.type === Kinds.MarketName) shown = undefined;
    if (row.type !== Kinds.MarketHeader) return true;
    const header = describeHeader(row.layoutProps, events[row.layoutProps.eventId ?? '']?.name);
    const isNew = header !== shown;
    shown = header;
    return isNew;
  });
}

const unique = <Id>(ids: readonly Id[]) => [...new Set(ids)];

/** The rows of an answer, and whose prices and scores each card of them needs. */
export function searchListDataFromLayoutDoc(answer: SearchResponse): SearchListData {
  const items = layOutAnswer(answer);
  for (const item of items.values()) {
    item.listData = shareHeaders(item.listData, answer.events);
    const [first] = item.listData;
    if (first?.type !== Kinds.MarketName) continue;
    item.listData[0] = { ...first, marketIds: unique([...first.marketIds, ...item.allMarketIds]) };
  }
  return {
    listData: [...items.values()].flatMap(({ listData }) => listData),
    displayDataPerItem: Object.fromEntries(items),
  };
}
