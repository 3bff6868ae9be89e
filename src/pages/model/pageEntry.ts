import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import type { ContentManagedPage } from '#/services/documents/pages/contentManagedPage';
import { mapTabTitleToLiveIfInPlay, type TabbedContent, type TabRecord } from '#/store/content/tabbedContent';
import type { CardRows } from './cards/cardRows';
import {
  createAllCardDataFromLayout,
  getInitialCouponExpandedStates,
  getPromoCarouselMarketIds,
} from './cards/tabLayout';

/** A page that the content service lays out, as its screen shows it. */
export interface PageEntry extends TabbedContent {
  /** By tab id. */
  tabbedListData: Record<string, CardRows>;
  /** By coupon group. */
  initialCouponExpandedStates: Record<string, boolean>;
  marketBlurbs: ContentManagedPage['marketBlurbs'];
  /** Texts for search engines; the page's own is one of them. */
  seoRecords?: ContentManagedPage['seo'];
  pageSEOId?: string;
}

/** A route names its tab by title: as it stands after a press, in the form of an address from outside. */
export function findTabIdByRouteTitle(routeTitle: string | undefined, tabRecords: readonly TabRecord[]) {
  if (!routeTitle) return undefined;
  const wanted = formatStringToSafePathComponent(routeTitle);
  return tabRecords.find(({ title }) => formatStringToSafePathComponent(mapTabTitleToLiveIfInPlay(title)) === wanted)
    ?.id;
}

/** The tab that the customer chose, as long as it is there; else the route's, the page's own choice, or the first. */
export function chooseTab(
  previous: string | undefined,
  routeTitle: string | undefined,
  defaultTab: string,
  tabRecords: readonly TabRecord[],
) {
  const isThere = (tabId: string | undefined) => tabRecords.some(({ id }) => id === tabId);
  const choices = [previous, findTabIdByRouteTitle(routeTitle, tabRecords), defaultTab];
  return choices.find(isThere) ?? tabRecords[0]?.id ?? '';
}

export function tabsDataFromPayload({
  tabs,
  tabsDisplayOrder,
}: Pick<ContentManagedPage, 'tabs' | 'tabsDisplayOrder'>): TabRecord[] {
  return tabsDisplayOrder.flatMap((tabId) => {
    const tab = tabs[tabId];
    if (!tab) return [];
    const { id, title = '', cards = [], ...more } = tab;
    return [{ ...more, id: String(id), title, cards: cards.map((card) => ({ id: String(card.id) })) }];
  });
}

const idsOf = (tab: TabRecord | undefined) => tab?.cards?.map(({ id }) => id) ?? [];

/** Lays out every tab of a page at once. */
export function createPageEntry(
  document: ContentManagedPage,
  routeName: string,
  previous: PageEntry | undefined,
  routeTabTitle?: string,
): PageEntry {
  const tabRecords = tabsDataFromPayload(document);
  const [promoCarousel] = document.page.cards ?? [];
  const extraMarketIds = getPromoCarouselMarketIds(document, promoCarousel?.id);

  const tabbedListData: Record<string, CardRows> = {};
  for (const tab of tabRecords) {
    const rows = previous?.tabbedListData[tab.id];
    const previousTab = previous?.tabs.tabRecords.find(({ id }) => id === tab.id);
    tabbedListData[tab.id] = createAllCardDataFromLayout({
      pillId: tab.id,
      cardIds: idsOf(tab),
      document,
      previous: rows && { ...rows, cardIds: idsOf(previousTab) },
      extraMarketIds,
      tabName: tab.title,
    });
  }
  return {
    ...previous,
    tabs: { routeName, tabRecords },
    selectedTab: chooseTab(previous?.selectedTab, routeTabTitle, document.defaultTab, tabRecords),
    defaultTab: document.defaultTab,
    tabbedListData,
    initialCouponExpandedStates: getInitialCouponExpandedStates(
      document.cardsForCouponsInitialExpandedState,
      tabRecords,
    ),
    marketBlurbs: document.marketBlurbs,
    seoRecords: document.seo,
    pageSEOId: document.page.seo,
  };
}
