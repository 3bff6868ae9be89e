import { AnalyticsTabsModuleKey } from '#/analytics';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { useStateSelector } from '#/store/useStateSelector';
import { SearchTips } from '../suggestions/SearchTips';
import { SearchPillBar } from './SearchPillBar';
import { SearchResultsEnriched } from './SearchResultsEnriched';

/** The latest answer, by sport and competition. It stays while the next one is on its way. */
export function SearchResults({ isLoading }: { isLoading: boolean }) {
  const { searchTerm, response, listData } = useStateSelector((state) => state.cache.search);
  if (!response) return <MarketListSkeleton />;
  return (
    <>
      <NativeTabBar contentKey="cache.search" analyticsModuleKey={AnalyticsTabsModuleKey.SEARCH_TAB} />
      <SearchPillBar />
      {listData.length > 0 && <SearchResultsEnriched routeKey="search" />}
      <SearchTips
        existingData={listData}
        incomingDataLength={isLoading ? undefined : response.results.length}
        searchTermLength={searchTerm.length}
      />
    </>
  );
}
