import {
  InterestedLiveEventIdsLifecycleHandler,
  InterestedMarketsLifecycleHandler,
} from '#/content-components/interest/InterestedIds';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { EventList } from '#/markets/list/EventList';
import { useToggleShowAllSelectionsAndIsMarketShowingAllSelections } from '#/markets/list/useShowAllSelections';
import { getInitialExpandedCoupons, useToggleHeaderIdExpansion } from '#/markets/list/useToggleHeaderIdExpansion';
import { defaultMarketLayoutDisplayConfig } from '#/markets/model/layout/layoutDisplayConfig';
import { ModuleNames } from '#/analytics';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { NUMBER_OF_EXPANDED_COUPONS, PAGINATION_INCREMENT } from '../model/searchConstants';
import { searchActions } from '../model/searchSlice';
import { drawSearchRow } from './SearchLinkRows';
import { SearchPagination } from './SearchPagination';

export const searchMarketLayoutDisplayConfig = {
  ...defaultMarketLayoutDisplayConfig,
  hasMarketNameCellSubtitle: true,
  hideSGPIcon: true,
};

/** What the search has found, with prices to bet on. The first results are open. */
export function SearchResultsEnriched({ routeKey }: { routeKey: string }) {
  const dispatch = useStoreDispatch();
  const { listData, allLiveEventIds, paginationIndex, response } = useStateSelector((state) => state.cache.search);
  const expansion = useToggleHeaderIdExpansion(listData, getInitialExpandedCoupons, NUMBER_OF_EXPANDED_COUPONS);
  const showAll = useToggleShowAllSelectionsAndIsMarketShowingAllSelections();
  const totalResults = response?.header.totalResults ?? 0;
  const goTo = (startIndex: number) => dispatch(searchActions.showSearchPage(startIndex));
  const openMarketIds = listData.flatMap((row) =>
    row.type === 'MARKET_NAME' && expansion.isHeaderIdExpanded(row.id) ? row.marketIds : [],
  );
  return (
    <>
      <EventList
        // Another page of results begins at its top.
        key={`${response?.header.query}-${response?.header.selectedTab}-${paginationIndex}`}
        rows={listData}
        settings={{
          ...expansion,
          ...showAll,
          marketBlurbs: response?.marketBlurbs,
          layoutConfig: searchMarketLayoutDisplayConfig,
          drawFeatureRow: drawSearchRow,
          module: ModuleNames.SEARCH,
        }}
        footerComponent={
          totalResults > PAGINATION_INCREMENT ? (
            <SearchPagination
              pageIndex={paginationIndex}
              totalResults={totalResults}
              requestSearchResultsPreviousPage={() => goTo(paginationIndex - PAGINATION_INCREMENT)}
              requestSearchResultsNextPage={() => goTo(paginationIndex + PAGINATION_INCREMENT)}
            />
          ) : (
            <Box height={16} />
          )
        }
      />
      <InterestedMarketsLifecycleHandler uniqueKey={routeKey} idsToFetch={openMarketIds} />
      <InterestedLiveEventIdsLifecycleHandler uniqueKey={routeKey} idsToFetch={allLiveEventIds} />
    </>
  );
}
