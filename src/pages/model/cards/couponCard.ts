import { Flag } from '#/config/flags/flag';
import { isNative } from '#/config/platform/platformChecks';
import type { CardLinkFooterRow, ContentRow, CouponHeaderRow } from '#/markets/model/rows/contentRows';
import { EventContentDisplayTypes, MarketLayoutTemplate } from '#/services/documents/content';
import type { CardDisplay, CouponRecord } from '#/services/documents/records/cardRecords';
import { createCouponGroupId, getIdsFromCardGroupId } from './cardIds';
import { type CardRequest, type CardRows, createCardHeader, noRows } from './cardRows';
import { buildCouponDisplayList } from './couponRows';

interface TabConfiguration {
  boldText?: boolean;
  /** An open coupon has no line under its header where its columns follow. */
  collapsedBottomBorderOnly?: boolean;
}

const byTab: Readonly<Record<string, TabConfiguration | undefined>> = {
  futures: { boldText: true, collapsedBottomBorderOnly: true },
};

/** How a tab shows the headers of its coupons. */
const getTabConfiguration = (tabName = ''): TabConfiguration => byTab[tabName.toLowerCase()] ?? {};

const Kinds = EventContentDisplayTypes;

const createCardLinkFooter = (groupId: string, linkId: number): CardLinkFooterRow => ({
  type: Kinds.CardLinkFooter,
  id: `${groupId}-${linkId}`,
  linkId,
});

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

  const { boldText, collapsedBottomBorderOnly } = getTabConfiguration(tabName);
  const isSideways = horizontalScrollSupported(display);
  const header: CouponHeaderRow = {
    type: Kinds.CouponHeader,
    id: `${couponGroupId}-coupon`,
    couponId: entry.id,
    couponGroupId,
    numberOfGames: rows.allEventIds.length,
    boldText,
    collapsedBottomBorderOnly: isSideways && collapsedBottomBorderOnly,
  };
  const container: ContentRow = {
    type: Kinds.MarketContainer,
    id: `${couponGroupId}-columns`,
    parentItemId: couponGroupId,
    eventDisplayObjects: rows.list.filter(({ type }) => type === Kinds.Market),
    analyticsParams: { payload: { eventLabel: title } },
  };
  return {
    ...rows,
    list: [
      ...(entry.isCollapsible ? [header] : []),
      ...(isSideways && rows.allMarketIds.length > 1 ? [container] : rows.list),
    ],
  };
}

/** A card without markets isn't shown at all. */
export function buildCardCoupon(request: CardRequest): CardRows {
  const { groupId, card, document } = request;
  const coupons = card.coupons.flatMap(({ id }, index) => {
    const coupon = document.coupons[id];
    return (coupon && buildCoupon(request, index, coupon)) ?? [];
  });
  const allMarketIds = coupons.flatMap((coupon) => coupon.allMarketIds);
  if (allMarketIds.length === 0) return noRows;

  const list = coupons.flatMap((coupon) => coupon.list);
  if (card.link !== undefined && document.links[card.link]) list.push(createCardLinkFooter(groupId, card.link));
  const { prominentData } = card;
  const start: ContentRow =
    prominentData && QVFeatureFlags.get(Flag.VORN_PROMINENT_CARD)
      ? {
          type: Kinds.ProminentBanner,
          id: `${groupId}-prominent-banner`,
          pillId: getIdsFromCardGroupId(groupId).pillId,
          ...prominentData,
        }
      : createCardHeader(request);
  return { list: [start, ...list], allMarketIds, allLiveEventIds: coupons.flatMap((coupon) => coupon.allLiveEventIds) };
}
