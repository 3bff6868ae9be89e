/*
 * Builds flat row lists from cards that carry their own displays, along with the market ids and
 * live event ids that belong to them. The live page gets a title, the coupon rows and a spacer for
 * each display that has rows. A competition's tab instead chooses a builder by card type: single
 * markets for outright events, coupons for the rest. Both paths first build separate parts, then
 * join the rows in order and merge the ids without repeats. Nothing is stored between calls.
 */
import type { CardTitleRow, ContentRow } from '#/markets/model/rows/contentRows';
import { generateLayoutDataForMarketsWithPrices, spacerWithID } from '#/markets/model/rows/marketGroupRows';
import { CardType, EventContentDisplayTypes } from '#/services/documents/content';
import type { MarketBlurbs } from '#/services/documents/pages/pageDocuments';
import type { CardDisplay } from '#/services/documents/records/cardRecords';
import type { ById, CompetitionRecord, EventRecord, MarketRecord } from '#/store/content/contentRecords';
import type { CardRows } from './cardRows';
import { buildCouponDisplayList, unique } from './couponRows';

// Cards that hold their displays themselves: those of the live page and of competitions.

interface DisplayCard {
  id: number | string;
  type?: CardType;
  display?: readonly CardDisplay[];
}

interface PageRecords {
  markets: ById<MarketRecord>;
  events: ById<EventRecord>;
  competitions: ById<CompetitionRecord>;
  marketBlurbs?: MarketBlurbs;
}

const cardTitleDisplayObject = (cardId: string, cardIndex: number, title: string): CardTitleRow => ({
  type: EventContentDisplayTypes.CardTitle,
  id: `CARD-TITLE-${cardId}`,
  pillId: 'live',
  cardIndex: String(cardIndex),
  cardId,
  title,
  showBottomBorder: true,
});

/** The games of a sport that are on, by competition. */
export function buildInPlayCardList(displays: readonly CardDisplay[], records: PageRecords): CardRows {
  // Each display is built apart from the others, so that its rows can be framed by their own title
  // and spacer. Without a competition id the position stands in: the third such display gets the
  // id "2".
  const parts = displays.map((display, index) => {
    const id = `${display.competitionId ?? index}`;
    return { id, rows: buildCouponDisplayList([display], id, records) };
  });
  // A display without rows adds neither title nor spacer, but its ids are still merged. The card
  // index counts all displays, so if the first one is empty, the first title shown has index "1".
  return {
    list: parts.flatMap(({ id, rows }, index): ContentRow[] =>
      rows.list.length === 0
        ? []
        : [
            cardTitleDisplayObject(id, index, records.competitions[id]?.name ?? ''),
            ...rows.list,
            spacerWithID(`SPACER-${id}`),
          ],
    ),
    allMarketIds: unique(parts.flatMap(({ rows }) => rows.allMarketIds)),
    allLiveEventIds: unique(parts.flatMap(({ rows }) => rows.allLiveEventIds)),
  };
}

interface TabCardsRequest extends Omit<PageRecords, 'competitions'> {
  tabId: string;
  cards: readonly DisplayCard[];
  marketBlurbs: MarketBlurbs;
}

/** Markets that have nothing to do with one game open one by one. */
function buildMarketObjects({ tabId, markets, events, marketBlurbs }: TabCardsRequest, { display = [] }: DisplayCard) {
  const groups = display.flatMap(({ marketLayoutTemplate, rows = [] }) =>
    rows.flatMap(
      (marketRow) =>
        generateLayoutDataForMarketsWithPrices({
          marketLayoutTemplate,
          marketRow,
          markets,
          pillId: tabId,
          eventName: events[marketRow.eventId ?? '']?.name ?? '',
          marketBlurbs,
        }) ?? [],
    ),
  );
  // Ids may repeat here, since buildTabCardsList removes duplicates over the whole tab. No live
  // event ids are given, even where a row names an event.
  return {
    list: groups.flatMap(({ listData }) => listData),
    allMarketIds: groups.flatMap(({ allMarketIds }) => allMarketIds),
    allLiveEventIds: [],
  };
}

/** The rows of one tab of a competition. */
export function buildTabCardsList(request: TabCardsRequest): CardRows {
  const { tabId, cards } = request;
  // A card without a type takes the coupon path. The tab id goes in front of the card id, as in
  // "SCHEDULE-12", so one card in two tabs hands over two different ids.
  const parts = cards.map((card) =>
    card.type === CardType.OUTRIGHT_EVENT
      ? buildMarketObjects(request, card)
      : buildCouponDisplayList(card.display ?? [], `${tabId}-${card.id}`, request),
  );
  return {
    list: parts.flatMap(({ list }) => list),
    allMarketIds: unique(parts.flatMap(({ allMarketIds }) => allMarketIds)),
    allLiveEventIds: unique(parts.flatMap(({ allLiveEventIds }) => allLiveEventIds)),
  };
}
