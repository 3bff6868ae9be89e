/*
 * Lays out a page of tabs: the pin and the tab bar on top, below them a `ContentList` whose header
 * holds the followed game. Until an entry has come it shows a skeleton, or the error with a way to
 * retry. Pinning leaves the game mounted in the list's header, where `StuckHead` is told to hold
 * it, while the bars move below it. That arrangement rests on two measured heights, the game's and
 * the bars', which `onLayout` writes into state.
 */
import { type ReactNode, useState } from 'react';
import type { FlatList } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';
import type { AnalyticsTabsModuleKey } from '#/analytics';
import { isIOSDevice, isWeb } from '#/config/platform/platformChecks';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { SEOTags, type SEOTagsProps } from '#/design-system/sportsbook/seo/SEOTags';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { StuckHead } from '#/design-system/sportsbook/lists/StuckHead';
import type { ContentKey } from '#/navigation/contentTabs/contentWithTabs';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { useTabOfLink } from '#/navigation/contentTabs/useTabOfLink';
import { KeptViews } from '#/navigation/frame/KeptViews';
import type { ListedItem } from '#/markets/list/listItems';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { noRows } from '../model/cards/cardRows';
import type { PageEntry } from '../model/pageEntry';
import { ContentList, type ContentListProps } from './ContentList';
import { DataVizPinComponent } from './featuredGame/DataVizPinComponent';
import { PageUnavailable } from '#/navigation/emptyStates/PageUnavailable';
import { useShownIds } from '#/store/content/shownIds';

/** On a lower one a game that stays would leave no room for the odds. */
const TALL_DISPLAY = isIOSDevice ? 700 : 750;

type ShownEntry = Pick<PageEntry, 'tabs' | 'selectedTab' | 'tabbedListData'> &
  Partial<Pick<PageEntry, 'initialCouponExpandedStates' | 'marketBlurbs'>>;

/**
 * `selectedTab` is looked up twice, and either may miss: '2' with an empty `tabbedListData` gives
 * the tab's record with `noRows`, and an id without a record gives no `tab`.
 */
export const getSelectedTab = ({ tabs, selectedTab, tabbedListData }: ShownEntry) => ({
  tab: tabs.tabRecords.find(({ id }) => id === selectedTab),
  rows: tabbedListData[selectedTab] ?? noRows,
});

interface ManagedPageProps extends Pick<ContentListProps, 'settings'> {
  /** Absent until the page has come once. */
  entry: ShownEntry | undefined;
  /**
   * Together with `contentId` it names the page: the link's tab, the tab bar and the list's
   * `uniqueKey` go by the pair.
   */
  contentKey: ContentKey;
  contentId: string | number;
  analyticsModuleKey: AnalyticsTabsModuleKey;
  /** Of the last request; nothing after a good one. */
  error: unknown;
  onRetry(): void;
  /** The game to follow on this tab. */
  gameId?: number;
  /** It scrolls away with the rows, unless the customer pins it. */
  drawGame?(eventId: number): ReactNode;
  /** Scrolls away with the rows. */
  top?: ReactNode;
  footer?: ReactNode;
  /**
   * `tabSEOId` is left out because it follows the selected tab and is added below.
   */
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
  gameId,
  drawGame,
  top,
  footer,
  seo,
}: ManagedPageProps) {
  useTabOfLink(contentKey, contentId);
  useShownIds(() => [contentId]);
  // A height equal to the limit is enough: 700 passes on iOS, 749 fails elsewhere.
  const canPin = useDisplayDimensions().height >= TALL_DISPLAY && gameId !== undefined;
  // The customer's wish, kept apart from whether it can be met now. On a tab without a game, or a
  // display too low, `isGameOnTop` is false while this stays true, so the game is pinned again
  // once it can be.
  const [isPinned, setIsPinned] = useState(false);
  const isGameOnTop = canPin && isPinned;
  const [gameHeight, setGameHeight] = useState(0);
  const [barsHeight, setBarsHeight] = useState(0);
  // One ref for two: `ContentList` scrolls by it, and `StuckHead` is given the same list to hold
  // the game against.
  const list = useAnimatedRef<FlatList<ListedItem>>();
  // An entry outranks an error, so a failed refresh leaves the rows in sight. The hooks stand
  // above this return because their order must not change when the entry arrives.
  if (!entry) return error ? <PageUnavailable error={error} onRetry={onRetry} /> : <MarketListSkeleton />;
  const { tab, rows } = getSelectedTab(entry);
  // With a game 200 high and bars of 60, pinning moves the bars down to 200, and their margin of
  // -60 lets the list start at 0. The game then fills 0 to 200 and the bars cover 200 to 260,
  // where the spacer of 60 in the header keeps `top` from lying beneath them.
  return (
    <Column fill backgroundColor="screen">
      {seo && <SEOTags {...seo} tabSEOId={tab?.seo} />}
      {/* A pinned game stands above them. It stays in the list, or it would begin anew: the list then begins beside them. */}
      <Column
        zIndex={2}
        style={isGameOnTop && { top: gameHeight, marginBottom: -barsHeight }}
        onLayout={({ nativeEvent }) => setBarsHeight(nativeEvent.layout.height)}
      >
        {canPin && <DataVizPinComponent isPinned={isPinned} setPinnedCallback={setIsPinned} />}
        <NativeTabBar contentKey={contentKey} contentId={contentId} analyticsModuleKey={analyticsModuleKey} />
      </Column>
      <ContentList
        listRef={list}
        tabId={tab?.id}
        content={rows}
        uniqueKey={`${contentKey}-${contentId}`}
        initialCouponExpandedStates={entry.initialCouponExpandedStates}
        marketBlurbs={entry.marketBlurbs}
        settings={settings}
        headerComponent={
          <>
            <StuckHead list={list} isStuck={isGameOnTop}>
              <Column
                marginBottom={isWeb && gameId !== undefined ? 'siblingSpace' : 0}
                onLayout={({ nativeEvent }) => setGameHeight(nativeEvent.layout.height)}
              >
                <KeptViews selectedId={String(gameId ?? '')} draw={(id) => id && drawGame?.(Number(id))} />
              </Column>
            </StuckHead>
            {isGameOnTop && <Column height={barsHeight} />}
            {top}
          </>
        }
        footerComponent={footer}
      />
    </Column>
  );
}
