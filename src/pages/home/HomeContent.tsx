/*
 * Shows the editors' home page from the store's cache, which the page request fills through the
 * action given to it. The pill bar and the list steer each other: a press on a pill scrolls the
 * list to its item, and scrolling selects the pill of the topmost visible item. The selected pill
 * is local state and starts anew with each mount.
 */
import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { getSeoTextToDisplay, SEOFooter } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { PillBar } from '#/design-system/shared/pills/PillBar';
import { findListItem, findPillOf } from '#/markets/list/listGeometry';
import type { ListedItem } from '#/markets/list/marketGroups';
import { PagePromotions } from '#/rewards/promotions/carousel/PagePromotions';
import { useStateSelector } from '#/store/useStateSelector';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { ContentList } from '../managed/ContentList';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { useGetContentManagedPage } from '../managed/useGetContentManagedPage';
import { homeCMPContentActions } from '../model/homeCMPContentSlice';

/** The home page as editors lay it out: all sports below each other, and a pill for each. */
export function HomeContent() {
  const home = useStateSelector(({ cache }) => cache.homeCMPContent);
  const { isErrored, retry } = useGetContentManagedPage(
    {},
    homeCMPContentActions.receiveHomePageLayout,
    home.page !== undefined,
  );
  const list = useRef<FlatList<ListedItem>>(null);
  // Undefined until the first press or scroll; the bar then shows the first pill as selected.
  const [selectedPill, setSelectedPill] = useState<string>();
  const { pillData, listData } = home;
  // A page in the cache is shown even if a request has failed; the failure page is for when there
  // is nothing to show.
  if (!home.page) return isErrored ? <FailedPage onRetry={() => void retry()} /> : <MarketListSkeleton />;

  function goTo(pillId: string) {
    setSelectedPill(pillId);
    // If no item belongs to the pill, the pill is still selected and the list stays where it is.
    const item = findListItem(listData, pillId);
    if (item) list.current?.scrollToItem({ item, animated: true });
  }
  return (
    <Column fill backgroundColor="screen">
      <PillBar pills={pillData} selectedId={selectedPill ?? pillData[0]?.id ?? ''} onSelect={goTo} />
      <ContentList
        listRef={list}
        uniqueKey="HOME"
        content={{ list: listData, allMarketIds: home.allMarketIds, allLiveEventIds: home.allLiveEventIds }}
        initialCouponExpandedStates={home.initialCouponExpandedStates}
        marketBlurbs={home.page.marketBlurbs}
        headerComponent={<PagePromotions />}
        footerComponent={<SEOFooter text={getSeoTextToDisplay(home.page.seoRecords, undefined, home.page.pageSEOId)} />}
        handleViewableItemsChanged={({ viewableItems: [first] }) => {
          // With nothing in view, as in an empty list, the last selection is kept.
          if (first) setSelectedPill(findPillOf(listData, (first.item as ListedItem).id));
        }}
      />
    </Column>
  );
}
