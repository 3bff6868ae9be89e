/*
 * Turns the body of a content page into records in two steps: the first builds all of them, the
 * second picks the cards and tabs to show. Cards come out twice, once filtered by type alone and
 * once also by their attachments; tabs are matched against the first, larger set. The permitted
 * types depend on a flag of the global `QVFeatureFlags`, which must exist before a page is parsed.
 */
import { Flag } from '#/config/flags/flag';
import { CardType } from '../content';
import { attachmentsDependentAndFullyLoaded, toCardRecords, toCouponRecords } from '../records/cardRecords';
import { toCompetitionRecords, toEventRecords } from '../records/eventRecords';
import { keepSafeLinks, toLinkRecords, toPromotionsRecords } from '../records/linkRecords';
import { toMarketRecords } from '../records/marketRecords';
import { toUpcomingRacesRecords } from '../records/raceRecords';
import { NO_BLURBS, type PageDocument } from './pageDocuments';
import { filterCardsByType, filteredTabsByCardIds } from './pageFilters';

/** All records of a content page. A missing part gives an empty one. */
function parseContentManagedPageCards({ layout = {}, attachments = {} }: Partial<PageDocument> = {}) {
  const competitions = toCompetitionRecords(attachments.competitions);
  const events = toEventRecords(attachments.events);
  // The first key in JavaScript's order, where whole numbers come ascending: with the keys 13 and
  // 12 it is '12', which is returned as the number 12.
  const [sport] = Object.keys(attachments.eventTypes ?? {});
  const coupons = toCouponRecords(attachmentsDependentAndFullyLoaded(layout.coupons ?? {}));
  // Coupons are built first because the cards are made with them.
  const cards = toCardRecords(layout.cards, coupons);
  // Links are checked against the ids of competitions and events, so both have to be built before.
  const links = keepSafeLinks(toLinkRecords(layout.links ?? []), Object.keys(competitions), Object.keys(events));
  return {
    coupons,
    cards,
    competitions,
    markets: toMarketRecords(attachments.markets),
    events,
    links,
    promotions: toPromotionsRecords(layout.promotions ?? []),
    upcomingRaces: attachments.upcomingRaces?.length ? toUpcomingRacesRecords(attachments.upcomingRaces) : undefined,
    marketBlurbs: { ...NO_BLURBS, ...layout.marketBlurbs },
    starPlayers: layout.starPlayers ?? [],
    eventTypeId: sport === undefined ? undefined : Number(sport),
  };
}

/**
 * As a function it reads the flag anew for each page.
 */
const getCardTypes = () => [
  CardType.COUPON,
  CardType.QUICKLINK,
  CardType.PROMOTION,
  CardType.FUTURE_RACING,
  ...(QVFeatureFlags.get(Flag.VORN_CONTEXTUAL_PULSE_HOME_PAGE_1_86) ? [CardType.PULSE] : []),
];

/** The home page, a sport's page and every page that editors put together. One without tabs shows nothing. */
export function parseContentManagedPage(body: PageDocument | undefined) {
  const layout = body?.layout?.tabs ? body.layout : undefined;
  const types = getCardTypes();
  // Without tabs, undefined goes in and the records come out empty, even if the body has
  // attachments.
  const { cards, ...records } = parseContentManagedPageCards(layout && body);
  const cardsForCouponsInitialExpandedState = filterCardsByType(cards, types);
  return {
    ...records,
    // A tab may name a card whose attachments aren't there yet.
    tabs: filteredTabsByCardIds(layout?.tabs ?? {}, Object.keys(cardsForCouponsInitialExpandedState)),
    defaultTab: layout?.defaultTab ?? '',
    seo: layout?.seo ?? {},
    tabsDisplayOrder: layout?.tabsDisplayOrder ?? [],
    page: layout?.page ?? {},
    cards: filterCardsByType(attachmentsDependentAndFullyLoaded(cards), types),
    cardsForCouponsInitialExpandedState,
  };
}
export type ContentManagedPage = ReturnType<typeof parseContentManagedPage>;
