/*
 * Draws a tabbed page from its store entry: SEO tags, a tab bar and the selected tab's rows. The
 * tab bar gets only the content key and id, not the entry, so these two must name the place in the
 * store that the entry was read from. The selection is read from the entry on each render, so a
 * changed selectedTab swaps both rows and tags.
 */
import type { ReactNode } from 'react';
import type { AnalyticsTabsModuleKey } from '#/analytics';
import { SEOTags } from '#/design-system/sportsbook';
import type { SeoRecords } from '#/design-system/sportsbook/seo/seoRecords';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { ContentKey } from '#/navigation/contentTabs/contentWithTabs';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import type { CardRows } from '#/pages/model/cards/cardLayout';
import type { PageEntry } from '#/pages/model/pageEntry';
import type { MarketBlurbs } from '#/services/documents/pages/pageDocuments';
import { ContentList } from './ContentList';
import { MarketListSkeleton } from './MarketListSkeleton';
import { PageFailed } from './PageFailed';

/**
 * One shared object, so a tab without rows gets the same reference on each render.
 */
const noRows: CardRows = { list: [], allMarketIds: [], allLiveEventIds: [] };

/**
 * Either part can be lacking: with selectedTab '3' and only tabs '1' and '2', tab is undefined,
 * and rows is the empty set unless tabbedListData has a '3'.
 */
export const getSelectedTab = ({ tabs, selectedTab, tabbedListData }: PageEntry) => ({
  tab: tabs.tabRecords.find(({ id }) => id === selectedTab),
  rows: tabbedListData[selectedTab] ?? noRows,
});

interface ManagedPageProps {
  /** Absent until the page has come once. */
  entry: PageEntry | undefined;
  contentKey: ContentKey;
  contentId: string | number;
  analyticsModuleKey: AnalyticsTabsModuleKey;
  marketBlurbs?: MarketBlurbs;
  isErrored: boolean;
  onRetry(): void;
  /** Scrolls away with the rows. */
  top?: ReactNode;
  footer?: ReactNode;
  seo?: { seoRecords?: SeoRecords; pageSEOId?: string; pageType: string; placeholders?: Record<string, string> };
}

/** A page of tabs that the content service lays out. */
export function ManagedPage({
  entry,
  contentKey,
  contentId,
  analyticsModuleKey,
  marketBlurbs,
  isErrored,
  onRetry,
  top,
  footer,
  seo,
}: ManagedPageProps) {
  // An error counts only while there is no entry; once a page has come, a failed renewal leaves it
  // on show.
  if (!entry) return isErrored ? <PageFailed onRetry={onRetry} /> : <MarketListSkeleton />;
  const { tab, rows } = getSelectedTab(entry);
  return (
    <Column fill backgroundColor="screen">
      {seo && <SEOTags {...seo} tabSEOId={tab?.seo} />}
      <NativeTabBar contentKey={contentKey} contentId={contentId} analyticsModuleKey={analyticsModuleKey} />
      <ContentList
        // Each tab begins at its top.
        key={tab?.id}
        content={rows}
        uniqueKey={`${contentKey}-${contentId}`}
        initialCouponExpandedStates={entry.initialCouponExpandedStates}
        marketBlurbs={marketBlurbs}
        headerComponent={top ? <>{top}</> : undefined}
        footerComponent={footer ? <>{footer}</> : undefined}
      />
    </Column>
  );
}
