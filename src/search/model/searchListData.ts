import { customPageTitleToPageIdMapper } from '#/config/routes/customPageTitles';
import { RouteNames } from '#/config/routes/routeNames';
import type { ContentRow, SearchLinkRow } from '#/markets/model/rows/contentRows';
import { generateLayoutDataForMarketsWithPrices } from '#/markets/model/rows/marketGroupRows';
import { EventContentDisplayTypes, MarketLayoutTemplate } from '#/services/documents/content';
import type { CardDisplay } from '#/services/documents/records/cardRecords';
import type { SearchResponse, SearchResultDocument } from '#/services/search/searchDocuments';
import { NUMBER_OF_EXPANDED_COUPONS } from './searchConstants';

// Turns an answer of the search into the rows of its list.

const Kinds = EventContentDisplayTypes;

/** The service's mark of a competition among events. */
export const COMPETITION = 64;
const LEAGUE_LINK = 62;

/** Leagues whose page is offered ahead of the results. */
export const BIG_6_MATCHERS = {
  NBA: /\bNBA\b/,
  NFL: /\bNFL\b/,
  NHL: /\bNHL\b/,
  MLB: /\bMLB\b/,
  NCAAF: /\bNCAAF\b/,
  NCAAB: /\bNCAAB\b/,
} as const;

export interface SearchItem {
  listData: ContentRow[];
  allMarketIds: string[];
  allLiveEventIds: number[];
  marketsMissingPrices: string[];
}
export interface SearchListData extends SearchItem {
  displayDataPerItem: Record<string, SearchItem>;
}

const emptyItem = (): SearchItem => ({
  listData: [],
  allMarketIds: [],
  allLiveEventIds: [],
  marketsMissingPrices: [],
});

function append(item: SearchItem, more: SearchItem) {
  item.listData.push(...more.listData);
  item.allMarketIds.push(...more.allMarketIds);
  item.allLiveEventIds.push(...more.allLiveEventIds);
  item.marketsMissingPrices.push(...more.marketsMissingPrices);
}

/** "NCAA Football" is known as "NCAAF". */
function normalisedName({ competition: { name = '' } }: SearchResultDocument): string {
  return Object.hasOwn(customPageTitleToPageIdMapper, name)
    ? (customPageTitleToPageIdMapper[name] ?? name).toUpperCase()
    : name;
}

const listLeagues = (results: readonly SearchResultDocument[]): SearchResultDocument[] =>
  Object.entries(BIG_6_MATCHERS).flatMap(([league, pattern]) => {
    const found = results.find((result) => pattern.test(normalisedName(result)));
    if (!found) return [];
    const competition = { id: found.competition.id, name: league };
    return {
      ...found,
      title: league,
      competition,
      display: [],
      eventCategory: LEAGUE_LINK,
      type: RouteNames.COMPETITION,
    };
  });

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

interface DisplayRequest {
  answer: SearchResponse;
  result: SearchResultDocument;
  display: CardDisplay;
}

/**
 * The markets of one display. The games of a competition stand in one card under its name and share the names of their
 * columns; any other market has a card of its own.
 */
function layOutDisplay({ answer, result, display }: DisplayRequest, isFirst: boolean): SearchItem {
  const { markets, marketBlurbs } = answer;
  const { marketLayoutTemplate, rows = [] } = display;
  const isCompetition = result.eventCategory === COMPETITION;
  const item = emptyItem();
  for (const [index, marketRow] of rows.entries()) {
    const laidOut = generateLayoutDataForMarketsWithPrices({
      marketLayoutTemplate,
      marketRow,
      markets,
      pillId: `search-${result.resultId}`,
      tabName: '',
      eventName: result.title,
      marketBlurbs,
    });
    if (!laidOut) continue;
    const isContinued = isCompetition && !(isFirst && index === 0);
    const isNamedByResult = isCompetition || mainLines.includes(marketLayoutTemplate);
    const shown = laidOut.listData.flatMap((row): ContentRow[] => {
      if (isContinued && (row.type === Kinds.MarketName || row.type === Kinds.MarketHeader)) return [];
      return row.type === Kinds.MarketName && isNamedByResult ? [{ ...row, title: result.title }] : [row];
    });
    const live = laidOut.allMarketIds.flatMap((id) => (markets[id]?.inPlay && markets[id]?.eventId) || []);
    append(item, { ...laidOut, listData: shown, allLiveEventIds: live });
  }
  return item;
}

const unique = <Id>(ids: readonly Id[]) => [...new Set(ids)];

/** The rows of an answer, and whose prices and scores the first of them need. */
export function searchListDataFromLayoutDoc(answer: SearchResponse): SearchListData {
  const leagues = listLeagues(answer.results);
  // In the order in which they were found: an object would put numbers first.
  const items = new Map<string, SearchItem>();
  const fileUnder = (key: string, more: SearchItem) => {
    const item = items.get(key) ?? emptyItem();
    items.set(key, item);
    append(item, more);
  };

  for (const [position, result] of [...leagues, ...answer.results].entries()) {
    const isCompetition = result.eventCategory === COMPETITION;
    const isAfterItsLink =
      leagues.length > 0 && position === 1 && Object.hasOwn(BIG_6_MATCHERS, normalisedName(result));
    const sublink =
      isCompetition && !isAfterItsLink
        ? { ...emptyItem(), listData: [toLinkRow(Kinds.SearchCompetitionSublink, result)] }
        : undefined;
    if (result.display.length === 0 && !isCompetition) {
      const link = { ...emptyItem(), listData: [toLinkRow(Kinds.SearchCompetitionLink, result)] };
      items.set(`${result.title}-${result.resultId}`, link);
      continue;
    }
    let key = '';
    let isFirst = true;
    for (const display of result.display) {
      const rows = layOutDisplay({ answer, result, display }, isFirst);
      const [first] = rows.listData;
      if (!first) continue;
      isFirst = false;
      if (first.type === Kinds.MarketName) key = first.id;
      fileUnder(key, rows);
    }
    if (sublink) fileUnder(key, sublink);
  }

  const all = emptyItem();
  for (const [position, item] of [...items.values()].entries()) {
    const [first] = item.listData;
    if (first?.type === Kinds.MarketName) {
      item.listData[0] = { ...first, marketIds: unique([...first.marketIds, ...item.allMarketIds]) };
    }
    const isExpanded = position < NUMBER_OF_EXPANDED_COUPONS;
    append(all, isExpanded ? item : { ...item, allMarketIds: [], allLiveEventIds: [] });
  }
  return {
    displayDataPerItem: Object.fromEntries(items),
    listData: all.listData,
    allMarketIds: unique(all.allMarketIds),
    allLiveEventIds: unique(all.allLiveEventIds),
    marketsMissingPrices: unique(all.marketsMissingPrices),
  };
}
