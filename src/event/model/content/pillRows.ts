/*
 * Turns an event document into the rows of each tab, along with the ids of the markets in them and
 * of those without prices yet. The path runs from tab to card to display to row:
 * `displayDataFromLayoutEventDoc` picks a card per tab, `rowsOfTab` gathers its rows, and
 * `layOutRow` makes either a placeholder or a full layout. Tabs whose card hasn't loaded keep
 * their earlier rows or get loading rows. The result is keyed by tab title, while the totals
 * follow the display order.
 */
import { Flag } from '#/config/flags/flag';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import {
  generateLayoutDataForMarketsWithPrices,
  generateMarketsGroupId,
  type RowsOfMarkets,
  spacerWithID,
} from '#/markets/model/rows/marketGroupRows';
import { CardType, EventContentDisplayTypes, MarketLayoutTemplate } from '#/services/documents/content';
import type { EventLayout } from '#/services/documents/pages/eventLayout';
import type { CardDisplay, DisplayRow } from '#/services/documents/records/cardRecords';
import type { ById, MarketRecord } from '#/store/content/contentRecords';
import type { DisplayDataPerPill, PillDisplayData, PillRow } from './eventContentRecords';

// The rows of each tab of an event's page, from its document.

const Kinds = EventContentDisplayTypes;
/** The tab, and its row, that lead to the bet builder. */
const BET_BUILDER = Kinds.Kelvora;

type Cards = EventLayout['cards'];
type Tab = NonNullable<EventLayout['tabs'][string]>;

const cardsOf = (tab: Tab, cards: Cards) => tab.cards.flatMap(({ id }) => cards[id] ?? []);

/** The card with the tab's markets, else its first. */
export const getEventCard = (tab: Tab, cards: Cards) =>
  cardsOf(tab, cards).find(({ type }) => type === CardType.EVENT) ?? cards[tab.cards[0]?.id ?? ''];

export const pillItem = ({ id, title = '' }: Pick<Tab, 'id' | 'title'>): PillRow => ({
  type: Kinds.Pill,
  id: String(id),
  title,
});

/**
 * `withoutEmptySection` counts on this order, with the spacer right behind the section.
 */
export const emptySectionItems = (pillId: string, pillTitle: string): ContentRow[] => [
  {
    type: Kinds.EmptySection,
    id: `${pillId}-emptysection`,
    title: QVLocalisedString('event.emptyState.emptyPill', { pillTitle }),
  },
  spacerWithID(`${pillId}-emptysection-spacer`),
];

const loadingItemsForTab = (tab: Tab): ContentRow[] => [
  pillItem(tab),
  { type: Kinds.UnresolvedMarketName, id: `${tab.id}-unresolvedmarkets`, title: `${tab.id}-unresolvedmarkets` },
  spacerWithID(`${tab.id}-spacer`),
];

export function isSingleMarketWithoutPrices(
  marketIds: readonly (string | undefined)[],
  markets: ById<MarketRecord>,
): boolean {
  // Just a lone id counts; a group isn't held back. A market that the document doesn't have gives
  // false, one without runners gives true.
  const [marketId] = marketIds;
  const market = marketIds.length === 1 && marketId ? markets[marketId] : undefined;
  return market !== undefined && !market.runners?.some(({ winRunnerOdds }) => winRunnerOdds);
}

interface RowRequest {
  tab: Tab;
  document: EventLayout;
  eventName: string;
  template?: MarketLayoutTemplate;
  row: DisplayRow;
}

function placeholderMarketItems({ tab, document, eventName, template }: RowRequest, marketId: string): RowsOfMarkets {
  // The market and its template stay in the row, so `withPricedMarkets` can lay it out later
  // without the document. For market 9 in tab a the id is `a-9-placeholder`.
  const row: ContentRow = {
    type: Kinds.PlaceHolderMarket,
    id: `${tab.id}-${generateMarketsGroupId([marketId])}-placeholder`,
    marketId,
    eventName,
    marketDetails: document.markets[marketId],
    layoutType: template,
  };
  return { listData: [row], allMarketIds: [marketId], marketsMissingPrices: [marketId] };
}

/**
 * May give undefined where the generator makes no rows; the caller drops such a row.
 */
function layOutRow(request: RowRequest): RowsOfMarkets | undefined {
  const { tab, document, eventName, template, row } = request;
  const { marketIds = [] } = row;
  const [marketId] = marketIds;
  if (marketId && isSingleMarketWithoutPrices(marketIds, document.markets)) {
    return placeholderMarketItems(request, marketId);
  }
  return generateLayoutDataForMarketsWithPrices({
    marketLayoutTemplate: template,
    marketRow: row,
    markets: document.markets,
    pillId: String(tab.id),
    eventName,
    marketBlurbs: document.marketBlurbs,
  });
}

/**
 * Typed as plain strings so that `includes` takes a template of whatever name, also undefined,
 * which isn't found. An unknown template with ids 1 and 2 thus gives two rows of one market each.
 */
const knownTemplates: readonly (string | undefined)[] = Object.values(MarketLayoutTemplate);

/** A display without a known layout shows each of its markets by itself. */
const listDataForDisplayObject = (
  { marketLayoutTemplate, rows = [] }: CardDisplay,
  request: Pick<RowRequest, 'tab' | 'document' | 'eventName'>,
): RowsOfMarkets[] =>
  rows
    .flatMap((row): DisplayRow[] =>
      knownTemplates.includes(marketLayoutTemplate)
        ? [row]
        : (row.marketIds ?? []).filter(Boolean).map((id) => ({ eventId: row.eventId, marketIds: [id] })),
    )
    .flatMap((row) => layOutRow({ ...request, template: marketLayoutTemplate, row }) ?? []);

/**
 * Looks at ids, not kinds: the tab's own first row carries the tab's id, so a tab with that id
 * qualifies even without markets.
 */
const isBetBuilderTab = (rows: readonly ContentRow[]) =>
  QVFeatureFlags.get(Flag.ZEP_ENABLE_KELVORA_TAB) && rows.some(({ id }) => id === BET_BUILDER);

interface TabRequest {
  tab: Tab;
  card: NonNullable<Cards[string]>;
  document: EventLayout;
  eventName: string;
}

function rowsOfTab({ tab, card, document, eventName }: TabRequest) {
  const { eventId = '' } = document.page;
  const tabId = String(tab.id);
  const title = tab.title ?? '';
  const markets = card.display.flatMap((display) => listDataForDisplayObject(display, { tab, document, eventName }));
  // Looks through the tab's cards and not just the chosen one, since the pulse has a card of its
  // own type.
  const hasPulse = cardsOf(tab, document.cards).some(({ type }) => type === CardType.PULSE);
  const rows: ContentRow[] = [
    pillItem(tab),
    ...(hasPulse ? [{ type: Kinds.Pulse, id: `pulse-display-${eventId}`, eventId }] : []),
    ...markets.flatMap(({ listData }) => listData),
  ];
  // The order matters: a bet builder tab or a quick bets tab may have no market names and still
  // isn't empty. Other tabs with placeholders alone do get the empty section, which goes once a
  // market is laid out.
  if (isBetBuilderTab(rows)) {
    const launcher: ContentRow = { type: BET_BUILDER, id: `${tabId} _PILL`, title, eventId: String(eventId) };
    rows.push(launcher, spacerWithID(`${title}-spacer`));
  } else if (card.type === CardType.QUICK_BETS) {
    rows.push({ type: Kinds.QuickBets, id: `quick-bets-display-${eventId}`, eventId });
  } else if (!rows.some(({ type }) => type === Kinds.MarketName)) {
    rows.push(...emptySectionItems(tabId, title));
  }
  return { rows, markets };
}

/**
 * A Set keeps the order in which ids first came.
 */
const unique = (ids: readonly string[]) => [...new Set(ids)];

/** Tabs that this document doesn't bring keep what they showed. */
export function displayDataFromLayoutEventDoc(document: EventLayout, previous: DisplayDataPerPill = {}) {
  const { tabs, cards, tabsDisplayOrder, events, page } = document;
  const eventName = events[page.eventId ?? '']?.name ?? '';
  const allTabs = Object.values(tabs).flatMap((tab) => tab ?? []);
  const displayDataPerPill: DisplayDataPerPill = {};
  // Filled while the loop runs, so a loaded tab's record also ends up with the ids of loaded tabs
  // after it.
  const allMarketIds: string[] = [];
  const marketsMissingPrices: string[] = [];
  for (const tab of allTabs) {
    const title = tab.title ?? '';
    const card = getEventCard(tab, cards);
    if (card?.attachmentsFullyLoaded) {
      const { rows, markets } = rowsOfTab({ tab, card, document, eventName });
      allMarketIds.push(...markets.flatMap((market) => market.allMarketIds));
      marketsMissingPrices.push(...markets.flatMap((market) => market.marketsMissingPrices));
      // All tabs of one document share these two lists.
      displayDataPerPill[title] = { listData: rows, allMarketIds, marketsMissingPrices };
    } else {
      displayDataPerPill[title] = previous[title] ?? {
        listData: loadingItemsForTab(tab),
        allMarketIds: [],
        marketsMissingPrices: [],
      };
    }
  }
  // Each loaded tab brings the same shared list again, which `sumUp` reduces to one of each id.
  const inOrder = tabsDisplayOrder.flatMap((id) => displayDataPerPill[tabs[id]?.title ?? ''] ?? []);
  return { displayDataPerPill, ...sumUp(inOrder) };
}

export const sumUp = (pills: readonly PillDisplayData[]) => ({
  allMarketIds: unique(pills.flatMap(({ allMarketIds }) => allMarketIds)),
  marketsMissingPrices: unique(pills.flatMap(({ marketsMissingPrices }) => marketsMissingPrices)),
});

/** The same object while the tabs have the same names. */
export function pillDataFromLayoutEventDocument(
  { tabs, cards, tabsDisplayOrder }: EventLayout,
  previous: PillRow[] | undefined,
): PillRow[] {
  const inOrder = tabsDisplayOrder.flatMap((id) => tabs[id] ?? []);
  const [first] = inOrder;
  const card = first && getEventCard(first, cards);
  // While the first tab's card is loading, the earlier rows stay, whatever the titles are.
  if (previous && card && !card.attachmentsFullyLoaded) return previous;
  // Titles and their order are compared, not ids; without earlier rows the lengths differ and new
  // ones are made.
  const isSame = inOrder.length === previous?.length && inOrder.every(({ title }, i) => title === previous[i]?.title);
  return isSame ? previous : inOrder.map(pillItem);
}
