/*
 * Turns the content service's answer for the live page into cards, tabs and betting records. The
 * sport that was asked for decides first whether markets and competitions must be there, and a
 * body without its required parts throws before anything is reshaped. Casino and racing end early
 * with empty betting records. For other sports, or none, competitions and events are completed
 * from the markets of the same answer.
 */
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { ById } from '#/store/content/contentRecords';
import { EventContentDisplayTypes } from '../content';
import { backFillEventRecords, buildCompetitionRecords } from '../records/backFill';
import type { WireCard } from '../records/cardRecords';
import type { WireLink } from '../records/linkRecords';
import { mapRecords, toMarketRecords } from '../records/marketRecords';
import { type Attachments, NO_BLURBS, type PageDocument, type PageLayout, type PageTab } from './pageDocuments';

interface InPlayWireCard extends WireCard {
  content?: unknown[];
  competitions?: unknown;
  eventTypeId?: number;
  links?: { id: number | string; image?: object; stake?: object }[];
}

const toInPlayCard = ({ id, content = [], eventTypeId, title, type, competitions, display = [] }: InPlayWireCard) => ({
  id,
  content,
  eventTypeId,
  title,
  type,
  competitions,
  display,
});

/**
 * Takes the page's links first, so that the inner function can go to `mapRecords`. Without links
 * the content is empty. An entry whose id has no link stays, with `linkDetails` undefined, and
 * `type` comes last so that it wins over one the entry brings along.
 */
const toLiveCasinoCard =
  (links: ById<WireLink> | undefined) =>
  ({ id, title, links: entries = [] }: InPlayWireCard) => ({
    id,
    title,
    content: links
      ? entries.map((entry) => ({
          ...entry,
          linkDetails: links[entry.id],
          type: EventContentDisplayTypes.LiveCasinoLink,
        }))
      : [],
  });

/** Tabs that the order doesn't know come first. */
function buildTabs(tabs: ById<PageTab> = {}, order: readonly (number | string)[] = [], selectedTab = '') {
  // Ids may be numbers or texts, so both sides are compared as texts. With the order [5, 2], tabs
  // 2, 5 and 9 get the positions 1, 0 and -1 and come out as 9, 5, 2.
  const positions = new Map(order.map((id, position) => [String(id), position]));
  const positionOf = ({ id }: PageTab) => positions.get(String(id)) ?? -1;
  const tabRecords = Object.values(tabs).filter((tab) => tab !== undefined);
  return {
    tabs: {
      routeName: 'inPlay',
      tabRecords: [...tabRecords].sort((first, second) => positionOf(first) - positionOf(second)),
    },
    selectedTab,
    defaultTab: selectedTab,
    records: {},
  };
}

/**
 * The element type admits undefined so that `includes` takes a request without a sport, which then
 * counts as a betting page.
 */
const withoutBets: (number | undefined)[] = [EventTypeId.LIVE_CASINO, EventTypeId.RACING];

/** An answer that lacks its cards, or the attachments of a betting page, counts as a failed request. */
function requireParts({ layout, attachments }: PageDocument, needsAttachments: boolean) {
  // Only absence fails here: an empty record of cards, markets or competitions passes.
  if (!layout?.cards || (needsAttachments && !(attachments?.markets && attachments.competitions))) {
    throw new Error('The answer for the live page is incomplete.');
  }
  // The cast hides that attachments may still be undefined when they weren't needed.
  return { layout: layout as PageLayout & { cards: ById<WireCard> }, attachments: attachments as Attachments };
}

/** The live page. `eventTypeId` is the sport that the request named, if any. */
export function parseInPlayResponse(eventTypeId: number | undefined, body: PageDocument) {
  const hasBets = !withoutBets.includes(eventTypeId);
  const { layout, attachments } = requireParts(body, hasBets);
  const cards =
    eventTypeId === EventTypeId.LIVE_CASINO
      ? mapRecords(layout.cards, toLiveCasinoCard(layout.links as ById<WireLink> | undefined))
      : mapRecords(layout.cards, toInPlayCard);
  const tabs = layout.tabs && buildTabs(layout.tabs, layout.tabsDisplayOrder, layout.defaultTab);
  // Has to stay ahead of the destructuring below, which would throw for a casino or racing answer
  // that came without attachments.
  if (!hasBets) {
    return { cards, tabs, markets: {}, competitions: {}, events: {}, eventTypes: {}, marketBlurbs: NO_BLURBS };
  }
  const { markets, competitions, events, eventTypes } = attachments;
  return {
    cards,
    tabs,
    markets: toMarketRecords(markets),
    competitions: buildCompetitionRecords(markets, competitions),
    events: backFillEventRecords(markets, events),
    eventTypes,
    marketBlurbs: { ...NO_BLURBS, ...layout.marketBlurbs },
  };
}
export type InPlayPage = ReturnType<typeof parseInPlayResponse>;
