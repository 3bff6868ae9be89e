import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { getSeoTextToDisplay, SEOFooter } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { PillBar } from '#/design-system/shared/pills/PillBar';
import { findListItem, findPillOf } from '#/markets/list/listGeometry';
import type { ListedItem } from '#/markets/list/listItems';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { PagePromotions } from '#/rewards/promotions/carousel/PagePromotions';
import { useStateSelector } from '#/store/useStateSelector';
import { ContentList } from '../managed/ContentList';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { SelectorHeader } from '#/navigation/headers/SelectorHeader';
import { useGetContentManagedPage } from '../managed/useGetContentManagedPage';
import { homeCMPContentActions } from '../model/homeCMPContentSlice';
import { HomeContentSkeleton } from './HomeContentSkeleton';

/**
 * The pill of the part that is at the top. A pressed one stays selected while its part can be seen: a short one at the
 * end of the page never gets to the top.
 */
function useSelectedPill(rows: readonly ContentRow[]) {
  const [selectedPill, setSelectedPill] = useState<string>();
  const pressed = useRef<{ pillId: string; isSeen: boolean }>(undefined);
  return {
    selectedPill,
    pressPill(pillId: string) {
      pressed.current = { pillId, isSeen: false };
      setSelectedPill(pillId);
    },
    followRows(rowIds: readonly string[]) {
      const shown = rowIds.map((id) => findPillOf(rows, id));
      const { pillId, isSeen = false } = pressed.current ?? {};
      const isShown = pillId !== undefined && shown.includes(pillId);
      if (pillId !== undefined) pressed.current = isSeen && !isShown ? undefined : { pillId, isSeen: isShown };
      if (shown.length > 0) setSelectedPill(isShown ? pillId : shown[0]);
    },
  };
}

/** The home page as editors lay it out: all sports below each other, and a pill for each. */
export function HomeContent() {
  const home = useStateSelector(({ cache }) => cache.homeCMPContent);
  const { isErrored, retry } = useGetContentManagedPage(
    {},
    homeCMPContentActions.receiveHomePageLayout,
    home.page !== undefined,
  );
  const list = useRef<FlatList<ListedItem>>(null);
  const { pillData, listData } = home;
  const { selectedPill, pressPill, followRows } = useSelectedPill(listData);
  if (!home.page) return isErrored ? <FailedPage onRetry={() => void retry()} /> : <HomeContentSkeleton />;

  function goTo(pillId: string) {
    pressPill(pillId);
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
        headerComponent={
          <>
            <SelectorHeader />
            <PagePromotions />
          </>
        }
        footerComponent={<SEOFooter text={getSeoTextToDisplay(home.page.seoRecords, undefined, home.page.pageSEOId)} />}
        handleViewableItemsChanged={({ viewableItems }) =>
          followRows(viewableItems.map(({ item }) => (item as ListedItem).id))
        }
      />
    </Column>
  );
}
