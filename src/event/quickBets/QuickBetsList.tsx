/*
 * Draws the markets of the chosen tab as rows and registers the wanted market ids, so that their
 * prices are fetched while the list is mounted. Rows are built from the tab, the competition, the
 * experiment and the show-more state, and useOpenKeys decides which of them are expanded. The same
 * rows go either into a scrolling list or straight into the surrounding page, with the same empty
 * state for both.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { List } from '#/design-system/sportsbook/lists/List';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import type { QuickBetsTab } from '#/services/documents/live/quickBets';
import { useStateSelector } from '#/store/useStateSelector';
import type { QuickBetsView } from './logQuickBetsAnalytics';
import { buildQuickBetsRows } from './model/buildQuickBetsRows';
import { expansionKeyOf, listExpansionKeys } from './model/expansion';
import { listSgmMarketIds } from './model/quickBetsSelectors';
import type { QuickBetsRow } from './model/rowRecords';
import { QuickBetsListRow } from './rows/QuickBetsListRow';
import { useExpandedMarketHeaderKeys, useShowMoreSelectionsKeys } from './useExpandedKeys';

interface QuickBetsListProps {
  /** Another one starts at its top. */
  listKey: string;
  selectedTab: QuickBetsTab;
  /** Those whose prices are wanted. */
  marketIds: readonly string[];
  view: QuickBetsView;
  /** It stands in a page that scrolls by itself. */
  isWithinPage: boolean;
}

/** Whoever comes first opens by himself: the next batter, once the last one is out. */
function useOpenKeys(selectedTab: QuickBetsTab, view: QuickBetsView) {
  const isPlayerFromMarketHeader = useFeatureFlag(Flag.TRAVOK_QUICK_BETS_MARKET_HEADER_FOR_PLAYER_HEADER);
  // Only these keys can be closed at all. Their order follows the markets, so the first one
  // belongs to whoever is at the top now.
  const closableKeys = listExpansionKeys(selectedTab.markets, isPlayerFromMarketHeader);
  const [first] = closableKeys;
  const headers = useExpandedMarketHeaderKeys(view, first ? [first] : []);
  // Remembers who has been opened automatically, apart from who is open now. If Ann is opened and
  // the customer closes her, she is still listed here and the next render leaves her closed. When
  // Bob comes first he isn't listed yet, so he is opened and added.
  const [openedKeys, setOpenedKeys] = useState(first ? [first] : []);
  // State is set while rendering, and adding the key makes this condition false in the next pass.
  // Without that it would render without end.
  if (first && !openedKeys.includes(first)) {
    setOpenedKeys([...openedKeys, first]);
    headers.setExpandedRowKeys((known) => ({ ...known, [first]: true }));
  }
  return {
    toggleHeader: headers.toggleMarketHeader,
    // A market that can't be closed counts as expanded, or its selections would be hidden with no
    // way to open them.
    isExpanded: (key: string) => !closableKeys.includes(key) || headers.isMarketHeaderExpanded(key),
  };
}

const EmptyTab = () => (
  <ScreenEmptyState
    icon="emptyStateCoupons"
    titleCopy="quickbets.modal.emptyStateTitle"
    subtitleCopy="quickbets.modal.emptyStateSubTitle"
  />
);

/** The markets of one tab, with their prices kept current while they are on screen. */
export function QuickBetsList({ listKey, selectedTab, marketIds, view, isWithinPage }: QuickBetsListProps) {
  const experiment = useFeatureFlag(Multivariant.TRAVOK_QUICK_BETS_MLB_2_117);
  // The selector may build a new list at each call. Comparing by content avoids a render when the
  // ids are the same.
  const sgmMarketIds = useStateSelector((state) => listSgmMarketIds(state, [selectedTab]), shallowEqual);
  const { isExpanded, toggleHeader } = useOpenKeys(selectedTab, view);
  // A hook is called inside this argument, so the call has to stay unconditional and above any
  // early return.
  const rows = buildQuickBetsRows({
    selectedTab,
    competition: view.competition,
    quickBetsMLBFlag: experiment || undefined,
    sgmMarketIds,
    ...useShowMoreSelectionsKeys(view),
  });

  // Used by both layouts, so a row looks the same in each. The key matters where the rows are
  // mapped directly; the list takes its own from keyExtractor.
  const drawRow = (row: QuickBetsRow) => (
    <QuickBetsListRow
      key={row.key}
      row={row}
      isExpanded={isExpanded(expansionKeyOf(row.market))}
      toggleHeader={toggleHeader}
    />
  );
  // Within a page there is no inner list, because the page does the scrolling: all rows are drawn
  // at once and the column grows with them. The ids are made unique first, since a market may be
  // named more than once.
  return (
    <Column fill={!isWithinPage} grow={isWithinPage} backgroundColor="screen">
      <InterestedMarketsLifecycleHandler
        uniqueKey={`quick-bets-${view.eventId}`}
        idsToFetch={[...new Set(marketIds)]}
      />
      {isWithinPage ? (
        rows.length > 0 ? (
          rows.map(drawRow)
        ) : (
          <EmptyTab />
        )
      ) : (
        <List
          key={listKey}
          fill
          useFlashList
          items={rows}
          keyExtractor={({ key }) => key}
          getItemType={({ type }) => type}
          itemRenderer={drawRow}
          emptyComponent={<EmptyTab />}
          footerComponent={<WrapperForResponsibleGamingMessageAndFooterMessage />}
        />
      )}
    </Column>
  );
}
