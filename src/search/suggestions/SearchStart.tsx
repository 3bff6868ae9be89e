import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { useSearchDataLayer } from '../analytics/useSearchDataLayer';
import { SearchSource } from '../model/searchConstants';
import { SearchHistory } from './SearchHistory';
import { SearchTips } from './SearchTips';
import { SearchTrending } from './SearchTrending';
import type { useLocalSearchHistory } from './useLocalSearchHistory';

interface SearchStartProps {
  /** In the whole sportsbook. */
  trendingTerms: readonly string[];
  history: ReturnType<typeof useLocalSearchHistory>;
  searchFor(term: string, source: SearchSource): void;
}

/** Ideas for who has not written anything yet. */
export function SearchStart({ trendingTerms, history, searchFor }: SearchStartProps) {
  const log = useSearchDataLayer(useDependencies().analytics);
  const { localSearchHistory, clearItem, clearAll } = history;
  return (
    <ScrollView>
      {trendingTerms.length > 0 && (
        <SearchTrending
          terms={trendingTerms}
          onPress={(index, term) => {
            log.searchTrendingTermSelected(index + 1, term);
            searchFor(term, SearchSource.TRENDING_TERMS);
          }}
        />
      )}
      {localSearchHistory.length > 0 && (
        <SearchHistory
          localSearchHistory={localSearchHistory}
          onSearchHistoryInteraction={(index, item) => {
            log.recentSearchSelected(index + 1, item);
            searchFor(item, SearchSource.HISTORY);
          }}
          onClearHistoryItem={(index, item) => {
            log.recentSearchCleared(index + 1, item);
            clearItem(item);
          }}
          onClearAllInteraction={() => {
            log.recentSearchAllCleared();
            clearAll();
          }}
        />
      )}
      {localSearchHistory.length === 0 && <SearchTips />}
    </ScrollView>
  );
}
