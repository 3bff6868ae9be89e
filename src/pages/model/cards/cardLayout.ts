import { dequal } from 'dequal';
import { Flag } from '#/config/flags/flag';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import type {
  CardLinkFooterRow,
  CardTitleRow,
  ContentRow,
  CouponHeaderRow,
  QuickLinkRow,
  UpcomingRacesCardRow,
} from '#/markets/model/rows/contentRows';
import { spacerWithID } from '#/markets/model/rows/marketGroupRows';
import { CardType, EventContentDisplayTypes, MarketLayoutTemplate } from '#/services/documents/content';
import type { ContentManagedPage } from '#/services/documents/pages/contentManagedPage';
import type { CardDisplay, CouponRecord, LayoutCard } from '#/services/documents/records/cardRecords';
import type { UpcomingRaceRecord } from '#/services/documents/records/raceRecords';
import type { ById, EventRecord } from '#/store/content/contentRecords';
import { SupportedLinkTypes } from '#/store/static/linkTypes';
import { createCardGroupId, createCouponGroupId, getIdsFromCardGroupId } from './cardIds';
import { buildCouponDisplayList, unique } from './couponRows';
import { getTabConfiguration } from './tabConfiguration';

// Turns the cards of a page's tab into one flat list of rows.

const Kinds = EventContentDisplayTypes;

export type CardDocument = Pick<
  ContentManagedPage,
  'cards' | 'links' | 'markets' | 'coupons' | 'events' | 'marketBlurbs' | 'upcomingRaces'
>;

/** What a tab shows, and whose prices and scores it needs. */
export interface CardRows {
  list: ContentRow[];
  allMarketIds: string[];
  allLiveEventIds: number[];
}
const nothing: CardRows = { list: [], allMarketIds: [], allLiveEventIds: [] };
const onlyRows = (list: ContentRow[]): CardRows => ({ ...nothing, list });

interface CardRequest {
  groupId: string;
  card: LayoutCard;
  document: CardDocument;
  tabName?: string;
}

function createCardHeader({ groupId, card }: CardRequest, more: Partial<CardTitleRow> = {}): CardTitleRow {
  const { pillId, cardIndex, cardId } = getIdsFromCardGroupId(groupId);
  const { title = '', link, competitionIds } = card;
  return {
    type: Kinds.CardTitle,
    id: `${groupId}-${title}`,
    pillId,
    cardIndex: String(cardIndex),
    cardId,
    linkId: link,
    title,
    showBottomBorder: card.type !== CardType.QUICKLINK,
    groupId,
    competitionIds,
    ...more,
  };
}

const createCardLinkFooter = (groupId: string, linkId: number): CardLinkFooterRow => ({
  type: Kinds.CardLinkFooter,
  id: `${groupId}-${linkId}`,
  linkId,
});

/** Of each of the card's competitions the sport of its first event. */
export const getEventTypeIds = ({ competitionIds }: Pick<LayoutCard, 'competitionIds'>, events: ById<EventRecord>) =>
  competitionIds.flatMap((id) => Object.values(events).find((event) => event?.competitionId === id)?.eventTypeId ?? []);

/** Columns of runners scroll sideways on the phone. */
export const horizontalScrollSupported = (displays: readonly CardDisplay[]) =>
  isNative &&
  displays.every(({ marketLayoutTemplate }) => marketLayoutTemplate === MarketLayoutTemplate.VerticalSelection);

function buildCoupon(request: CardRequest, couponIndex: number, coupon: CouponRecord) {
  const { groupId, card, document, tabName } = request;
  const entry = card.coupons[couponIndex];
  const { display = [], title = '' } = coupon;
  if (!entry || display.length === 0) return undefined;
  const couponGroupId = createCouponGroupId(groupId, couponIndex, entry.id);
  const rows = buildCouponDisplayList(display, couponGroupId, document, entry.entitiesLimit);
  if (rows.list.length === 0) return undefined;

  const { boldText, topBorder, collapsedBottomBorderOnly, displayNumberOfGames, spaceBetween } =
    getTabConfiguration(tabName);
  const isSideways = horizontalScrollSupported(display);
  const header: CouponHeaderRow = {
    type: Kinds.CouponHeader,
    id: `${couponGroupId}-coupon`,
    couponId: entry.id,
    couponGroupId,
    isCollapsible: entry.isCollapsible ?? false,
    hasNextCell: card.link !== undefined || couponIndex < card.coupons.length - 1,
    startsExpanded: !entry.isCollapsed,
    marketIds: rows.allMarketIds,
    boldText,
    topBorder,
    collapsedBottomBorderOnly: isSideways && collapsedBottomBorderOnly,
    displayNumberOfGames,
    eventTypeIds: getEventTypeIds(card, document.events),
  };
  const container: ContentRow = {
    type: Kinds.MarketContainer,
    id: `${couponGroupId}-columns`,
    parentItemId: couponGroupId,
    horizontal: true,
    eventDisplayObjects: rows.list.filter(({ type }) => type === Kinds.Market),
    analyticsParams: { payload: { eventLabel: title } },
  };
  return {
    ...rows,
    list: [
      ...(entry.isCollapsible ? [header] : []),
      ...(isSideways && rows.allMarketIds.length > 1 ? [container] : rows.list),
      ...(spaceBetween ? [spacerWithID(`spacer.${couponGroupId}`)] : []),
    ],
  };
}

/** A card without markets isn't shown at all. */
function buildCardCoupon(request: CardRequest): CardRows {
  const { groupId, card, document, tabName } = request;
  const coupons = card.coupons.flatMap(({ id }, index) => {
    const coupon = document.coupons[id];
    return (coupon && buildCoupon(request, index, coupon)) ?? [];
  });
  const allMarketIds = coupons.flatMap((coupon) => coupon.allMarketIds);
  if (allMarketIds.length === 0) return nothing;

  const list = coupons.flatMap((coupon) => coupon.list);
  if (card.link !== undefined && document.links[card.link]) list.push(createCardLinkFooter(groupId, card.link));
  if (getTabConfiguration(tabName).showCardHeader !== false) {
    const { prominentData } = card;
    const start: ContentRow =
      prominentData && QVFeatureFlags.get(Flag.VORN_PROMINENT_CARD)
        ? {
            type: Kinds.ProminentBanner,
            id: `${groupId}-prominent-banner`,
            pillId: getIdsFromCardGroupId(groupId).pillId,
            ...prominentData,
          }
        : createCardHeader(request, {
            eventTypeIds: getEventTypeIds(card, document.events),
            eventIds: coupons.flatMap((coupon) => coupon.allEventIds),
          });
    list.unshift(start);
  }
  return { list, allMarketIds, allLiveEventIds: coupons.flatMap((coupon) => coupon.allLiveEventIds) };
}

const supportedLinkTypes: readonly string[] = Object.values(SupportedLinkTypes);

function buildQuickLinkCard(request: CardRequest): CardRows {
  const { groupId, card, document } = request;
  const containingSectionTitle = card.title ?? '';
  const linkOf = (id: number | string) => {
    const link = document.links[id];
    return link && supportedLinkTypes.includes(link.linkType) ? link : undefined;
  };
  const links = card.links.flatMap(({ id }) => linkOf(id) ?? []);
  const cells: QuickLinkRow[] = [
    ...links.map(({ id }) => ({ id, linkId: id })),
    ...card.competitionIds.map((id) => ({ id, competitionId: id })),
  ].map(({ id, ...target }, index) => ({
    type: Kinds.QuickLink,
    id: `${groupId}-${id}-quicklink`,
    ...target,
    containingSectionTitle,
    isFirstQuickLinkInCard: index === 0 && ('linkId' in target || card.links.length === 0),
  }));
  if (cells.length === 0) return nothing;
  return {
    ...onlyRows([createCardHeader(request), ...cells]),
    allMarketIds: links.flatMap(({ linkIdentifier }) => linkIdentifier?.marketId ?? []),
  };
}

const toRaceRow = (race: UpcomingRaceRecord): UpcomingRacesCardRow => ({
  type: Kinds.UpcomingRacesCard,
  id: String(race.id),
  upcomingRaceCard: QVFeatureFlags.get(Flag.SOLVA_FEATURED_DERBY_RACES) ? race : { ...race, highlighted: undefined },
});

function buildUpcomingRacesCard(request: CardRequest): CardRows {
  const races = Object.values(request.document.upcomingRaces ?? {}).flatMap((race) => (race ? [toRaceRow(race)] : []));
  if (races.length === 0 || !QVFeatureFlags.get(Flag.ZEP_ENABLE_UPCOMING_RACES_1_80)) return nothing;
  return onlyRows([
    createCardHeader(request),
    { type: Kinds.UpcomingRacesContainer, id: request.groupId, eventDisplayObjects: races },
  ]);
}

function buildPulseCard(request: CardRequest): CardRows {
  const { groupId, tabName } = request;
  if (!QVFeatureFlags.get(Flag.VORN_CONTEXTUAL_PULSE_HOME_PAGE_1_86)) return nothing;
  const { cardIndex } = getIdsFromCardGroupId(groupId);
  const footer: CardLinkFooterRow = {
    type: Kinds.CardLinkFooter,
    id: `pulse.card.footer.quicklink-${cardIndex}-${groupId}`,
    quickLink: { title: QVLocalisedString('pulse.quickLink.title'), routeName: RouteNames.LIVE },
  };
  return onlyRows([
    createCardHeader(request, { collapsible: true }),
    { type: Kinds.HomePulse, id: `home-pulse-${groupId}`, groupId, tabName },
    ...(QVFeatureFlags.get(Flag.QYT_PULSE_LIVE_NOW) ? [footer] : []),
  ]);
}

/** The rows of one card, by its type. */
export function buildCardLayoutCells(request: CardRequest): CardRows {
  const { groupId, card } = request;
  const { pillId, cardId } = getIdsFromCardGroupId(groupId);
  switch (card.type) {
    case CardType.PULSE:
      return buildPulseCard(request);
    case CardType.COUPON:
      return buildCardCoupon(request);
    case CardType.QUICKLINK:
      return buildQuickLinkCard(request);
    case CardType.PROMOTION:
      return card.promotions.length > 0 ? onlyRows([{ type: Kinds.Promotion, id: groupId, pillId, cardId }]) : nothing;
    case CardType.FUTURE_RACING:
      return buildUpcomingRacesCard(request);
    default:
      return nothing;
  }
}

/** What a tab showed before a new document. */
export interface PreviousTab extends CardRows {
  cardIds: readonly string[];
}

interface TabRequest {
  pillId: string;
  cardIds: readonly string[];
  document: CardDocument;
  previous?: PreviousTab;
  tabName?: string;
  /** Markets whose prices the tab needs though no row shows them. */
  extraMarketIds?: readonly string[];
}

/** These say something new with each document. */
const alwaysNew: readonly (CardType | undefined)[] = [CardType.FUTURE_RACING, CardType.PULSE];

const belongsTo = (groupId: string) => (row: ContentRow) =>
  row.id === groupId || row.id.startsWith(`${groupId}-`) || row.id.startsWith(`spacer.${groupId}-`);

/** All rows of one tab. A card that this document doesn't hold keeps the rows that it had. */
export function createAllCardDataFromLayout({
  pillId,
  cardIds,
  document,
  previous,
  tabName,
  extraMarketIds = [],
}: TabRequest): CardRows {
  const tab: CardRows = { list: [], allMarketIds: [...extraMarketIds], allLiveEventIds: [] };
  for (const [index, cardId] of cardIds.entries()) {
    const groupId = createCardGroupId(pillId, index, cardId);
    const card = document.cards[cardId];
    const wasKnown = previous?.cardIds.includes(cardId) ?? false;
    const isMissing = !card || (card.attachmentsDependent === true && !card.attachmentsFullyLoaded);
    const oldRows = isMissing && wasKnown ? (previous?.list.filter(belongsTo(groupId)) ?? []) : [];
    if (oldRows.length > 0 && !alwaysNew.includes(card?.type)) {
      tab.list.push(...oldRows);
      tab.allMarketIds.push(...(previous?.allMarketIds ?? []));
      tab.allLiveEventIds.push(...(previous?.allLiveEventIds ?? []));
    } else if (card) {
      const rows = buildCardLayoutCells({ groupId, card, document, tabName });
      if (rows.list.length > 0) tab.list.push(...rows.list, spacerWithID(`${groupId}-spacer`));
      tab.allMarketIds.push(...rows.allMarketIds);
      tab.allLiveEventIds.push(...rows.allLiveEventIds);
    } else if (!wasKnown) {
      tab.list.push({ type: Kinds.UnresolvedMarketName, id: groupId }, spacerWithID(`${groupId}-spacer`));
    }
  }
  return keepWhatIsSame(previous, {
    list: tab.list,
    allMarketIds: unique(tab.allMarketIds),
    allLiveEventIds: unique(tab.allLiveEventIds),
  });
}

/** Equal lists stay the same object: what shows them isn't drawn again. */
export function keepWhatIsSame(previous: CardRows | undefined, next: CardRows): CardRows {
  if (!previous) return next;
  const keep = <Key extends keyof CardRows>(key: Key) => (dequal(previous[key], next[key]) ? previous[key] : next[key]);
  return { list: keep('list'), allMarketIds: keep('allMarketIds'), allLiveEventIds: keep('allLiveEventIds') };
}

interface TabCards {
  id: number | string;
  cards?: readonly { id: number | string }[];
}

/** By coupon group, of those that can be closed. */
export function getInitialCouponExpandedStates(
  cards: ById<LayoutCard>,
  tabRecords: readonly TabCards[],
): Record<string, boolean> {
  const states: Record<string, boolean> = {};
  for (const tab of tabRecords) {
    for (const [cardIndex, { id }] of (tab.cards ?? []).entries()) {
      const groupId = createCardGroupId(tab.id, cardIndex, id);
      for (const [index, coupon] of (cards[id]?.coupons ?? []).entries()) {
        if (coupon.isCollapsible) states[createCouponGroupId(groupId, index, coupon.id)] = !coupon.isCollapsed;
      }
    }
  }
  return states;
}

/** The markets that the promotions of a page's carousel bet on. */
export function getPromoCarouselMarketIds(
  { cards, promotions, links }: Pick<ContentManagedPage, 'cards' | 'promotions' | 'links'>,
  promoCardId: string | undefined,
): string[] {
  const card = promoCardId === undefined ? undefined : cards[promoCardId];
  return (card?.promotions ?? []).flatMap(({ id }) => {
    const link = promotions[id]?.contentLink;
    return (link !== undefined && links[link]?.linkIdentifier?.marketId) || [];
  });
}
