import { type ReactNode, useState } from 'react';
import type { AnalyticsTabsModuleKey } from '#/analytics';
import { isIOSDevice, isWeb } from '#/config/platform/platformChecks';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { SEOTags, type SEOTagsProps } from '#/design-system/sportsbook/seo/SEOTags';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { ContentKey } from '#/navigation/contentTabs/contentWithTabs';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { useTabOfLink } from '#/navigation/contentTabs/useTabOfLink';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { noRows } from '../model/cards/cardRows';
import type { PageEntry } from '../model/pageEntry';
import { ContentList, type ContentListProps } from './ContentList';
import { DataVizPinComponent } from './featuredGame/DataVizPinComponent';
import { PageUnavailable } from '#/navigation/emptyStates/PageUnavailable';

/** On a lower one a game that stays would leave no room for the odds. */
const TALL_DISPLAY = isIOSDevice ? 700 : 750;

type ShownEntry = Pick<PageEntry, 'tabs' | 'selectedTab' | 'tabbedListData'> &
  Partial<Pick<PageEntry, 'initialCouponExpandedStates' | 'marketBlurbs'>>;

export const getSelectedTab = ({ tabs, selectedTab, tabbedListData }: ShownEntry) => ({
  tab: tabs.tabRecords.find(({ id }) => id === selectedTab),
  rows: tabbedListData[selectedTab] ?? noRows,
});

interface ManagedPageProps extends Pick<ContentListProps, 'settings'> {
  /** Absent until the page has come once. */
  entry: ShownEntry | undefined;
  contentKey: ContentKey;
  contentId: string | number;
  analyticsModuleKey: AnalyticsTabsModuleKey;
  /** Of the last request; nothing after a good one. */
  error: unknown;
  onRetry(): void;
  /** A game to follow: it scrolls away with the rows, unless the customer pins it under the page's header. */
  game?: ReactNode;
  /** Scrolls away with the rows. */
  top?: ReactNode;
  footer?: ReactNode;
  seo?: Omit<SEOTagsProps, 'tabSEOId'>;
}

/** A page of tabs that the content service lays out. */
export function ManagedPage({
  entry,
  contentKey,
  contentId,
  analyticsModuleKey,
  settings,
  error,
  onRetry,
  game,
  top,
  footer,
  seo,
}: ManagedPageProps) {
  useTabOfLink(contentKey, contentId);
  const canPin = useDisplayDimensions().height >= TALL_DISPLAY && Boolean(game);
  const [isPinned, setIsPinned] = useState(false);
  const hasPinnedGame = canPin && isPinned;
  if (!entry) return error ? <PageUnavailable error={error} onRetry={onRetry} /> : <MarketListSkeleton />;
  const { tab, rows } = getSelectedTab(entry);
  return (
    <Column fill backgroundColor="screen">
      {seo && <SEOTags {...seo} tabSEOId={tab?.seo} />}
      {hasPinnedGame && game}
      {canPin && <DataVizPinComponent isPinned={isPinned} setPinnedCallback={setIsPinned} />}
      <NativeTabBar contentKey={contentKey} contentId={contentId} analyticsModuleKey={analyticsModuleKey} />
      <ContentList
        tabId={tab?.id}
        content={rows}
        uniqueKey={`${contentKey}-${contentId}`}
        initialCouponExpandedStates={entry.initialCouponExpandedStates}
        marketBlurbs={entry.marketBlurbs}
        settings={settings}
        headerComponent={
          <>
            {game && !hasPinnedGame && <Column marginBottom={isWeb ? 'siblingSpace' : 0}>{game}</Column>}
            {top}
          </>
        }
        footerComponent={footer ? <>{footer}</> : undefined}
      />
    </Column>
  );
}
