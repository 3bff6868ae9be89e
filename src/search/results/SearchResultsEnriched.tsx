import { isWeb } from '#/config/platform/platformChecks';
import {
  InterestedLiveEventIdsLifecycleHandler,
  InterestedMarketsLifecycleHandler,
} from '#/content-components/interest/InterestedIds';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { EventList, type EventListProps } from '#/markets/list/EventList';
import { useLiveEventIds } from '#/markets/list/useLiveEventIds';
import { useToggleShowAllSelectionsAndIsMarketShowingAllSelections } from '#/markets/list/useShowAllSelections';
import { getInitialExpandedCoupons, useToggleHeaderIdExpansion } from '#/markets/list/useToggleHeaderIdExpansion';
import { DisplayMarketHeaderTitle } from '#/markets/model/layout/displayOptions';
import { defaultMarketLayoutDisplayConfig } from '#/markets/model/layout/layoutDisplayConfig';
import { ModuleNames } from '#/analytics';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { MAX_SEARCH_RESULTS, NUMBER_OF_EXPANDED_COUPONS, PAGINATION_INCREMENT } from '../model/searchConstants';
import { useSelectedSearchResult } from '../analytics/useSelectedSearchResult';
import { searchActions } from '../model/searchSlice';
import { drawSearchRow } from './SearchLinkRows';
import { SearchPagination } from './SearchPagination';

export const searchMarketLayoutDisplayConfig = {
  ...defaultMarketLayoutDisplayConfig,
  // It would repeat the line above it.
  displayMarketHeaderTitle: DisplayMarketHeaderTitle.Hide,
  hasMarketNameCellSubtitle: true,
  hideSGPIcon: true,
};

interface SearchResultsEnrichedProps extends Pick<EventListProps, 'headerComponent'> {
  /** Under which the prices and scores on screen are asked for. */
  routeKey: string;
}

/** What the search has found, with prices to bet on. The first results are open. */
export function SearchResultsEnriched({ routeKey, headerComponent }: SearchResultsEnrichedProps) {
  const dispatch = useStoreDispatch();
  const { listData, displayDataPerItem, paginationIndex, response } = useStateSelector((state) => state.cache.search);
  const expansion = useToggleHeaderIdExpansion(listData, getInitialExpandedCoupons, NUMBER_OF_EXPANDED_COUPONS);
  const showAll = useToggleShowAllSelectionsAndIsMarketShowingAllSelections();
  const totalResults = Math.min(response?.header.totalResults ?? 0, MAX_SEARCH_RESULTS);
  const goTo = (startIndex: number) => dispatch(searchActions.showSearchPage(startIndex));
  const openItems = listData.flatMap((row) =>
    row.type === 'MARKET_NAME' && expansion.isHeaderIdExpanded(row.id) ? (displayDataPerItem[row.id] ?? []) : [],
  );
  const marketIds = openItems.flatMap(({ allMarketIds }) => allMarketIds);
  const liveEventIds = useLiveEventIds(
    marketIds,
    openItems.flatMap(({ allLiveEventIds }) => allLiveEventIds),
  );
  useSelectedSearchResult();
  return (
    <>
      <EventList
        // Another page of results begins at its top.
        key={`${response?.header.query}-${response?.header.selectedTab}-${paginationIndex}`}
        rows={listData}
        headerComponent={headerComponent}
        settings={{
          ...expansion,
          ...showAll,
          marketBlurbs: response?.marketBlurbs,
          layoutConfig: searchMarketLayoutDisplayConfig,
          drawFeatureRow: drawSearchRow,
          module: ModuleNames.SEARCH,
        }}
        footerComponent={
          <Box paddingBottom={isWeb ? 'large' : 'smaller'}>
            {totalResults > PAGINATION_INCREMENT ? (
              <SearchPagination
                pageIndex={paginationIndex}
                totalResults={totalResults}
                requestSearchResultsPreviousPage={() => goTo(paginationIndex - PAGINATION_INCREMENT)}
                requestSearchResultsNextPage={() => goTo(paginationIndex + PAGINATION_INCREMENT)}
              />
            ) : (
              <Box height={12} />
            )}
          </Box>
        }
      />
      <InterestedMarketsLifecycleHandler uniqueKey={routeKey} idsToFetch={marketIds} />
      <InterestedLiveEventIdsLifecycleHandler uniqueKey={routeKey} idsToFetch={liveEventIds} />
    </>
  );
}
