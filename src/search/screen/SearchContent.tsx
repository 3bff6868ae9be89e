import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { accountActions } from '#/account/model/accountSlice';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isLoggedOut } from '#/config/session/sessionSelectors';
import { Pill } from '#/content-components/pills/Pill';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { useAPI } from '#/services/http/hooks/useAPI';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useContextualSearch } from '../hooks/useContextualSearch';
import { useLocalSearchHistory } from '../hooks/useLocalSearchHistory';
import { useSearchAPI } from '../hooks/useSearchAPI';
import { useSearchAutoComplete } from '../hooks/useSearchAutoComplete';
import { useSearchDataLayer } from '../hooks/useSearchDataLayer';
import { useSearchWhileWriting } from '../hooks/useSearchWhileWriting';
import { SEARCH_PILL_ALL } from '../model/searchConstants';
import { searchActions } from '../model/searchSlice';
import { SearchResultsEnriched } from '../results/SearchResultsEnriched';
import { withoutBoldTags } from '../suggestions/parseBoldTagsText';
import { SearchAutocomplete } from '../suggestions/SearchAutocomplete';
import { SearchHistory } from '../suggestions/SearchHistory';
import { SearchTips } from '../suggestions/SearchTips';
import { SearchTrending } from '../suggestions/SearchTrending';
import { ContextualSearchIndicator } from './ContextualSearchIndicator';
import { SearchBarInput } from './SearchBarInput';

/** The next customer begins with an empty search, and so does the next visit. */
function useClearSearch() {
  const dispatch = useStoreDispatch();
  const hasNobody = useStateSelector(isLoggedOut);
  useEffect(() => {
    if (hasNobody) dispatch(searchActions.clearSearchState());
  }, [hasNobody, dispatch]);
  useEffect(() => () => void dispatch(searchActions.clearSearchState()), [dispatch]);
}

function useTrendingTerms(): readonly string[] {
  const { getTrendingItems } = useDependencies().methods[HostType.SEARCH_SERVICE];
  const isOn = useFeatureFlag(Flag.SOLVA_ENABLE_TRENDING_TERMS_MVP);
  const { data, makeRequest } = useAPI<{ trendingTerms?: string[] }>();
  useEffect(() => {
    if (isOn) void makeRequest(() => getTrendingItems.fetch());
  }, [isOn, makeRequest, getTrendingItems]);
  return data?.trendingTerms ?? [];
}

/** The competitions among the results. */
function SearchPillBar() {
  const dispatch = useStoreDispatch();
  const { response, selectedPill } = useStateSelector((state) => state.cache.search);
  const pills = (response?.pills ?? []) as readonly { id: number; title: string }[];
  if (pills.length < 2 || (pills.length === 2 && pills[0]?.title === SEARCH_PILL_ALL.title)) return null;
  return (
    <Box backgroundColor="content" paddingY="siblingSpace" borderBottomWidth={1} borderBottomColor="separator">
      <ScrollList
        data={pills}
        showsShadow
        dataRenderer={({ id, title }, index) => (
          <Box key={id} marginLeft={index === 0 ? 'screenEdge' : 'siblingSpace'}>
            <Pill
              label={title}
              isActive={title === selectedPill}
              onPress={() => dispatch(searchActions.selectSearchPill(title))}
            />
          </Box>
        )}
      />
    </Box>
  );
}

/** From the first letter to the results. */
export function SearchContent() {
  const dispatch = useStoreDispatch();
  const { searchTerm, shouldDoSearch, autoCompleteSuggestions, response, listData } = useStateSelector(
    (state) => state.cache.search,
  );
  const { localSearchHistory, record, clearItem, clearAll } = useLocalSearchHistory();
  const trendingTerms = useTrendingTerms();
  const [chosenTerm, setChosenTerm] = useState('');
  const { context, onClearContextualSearch } = useContextualSearch();
  const { isErrored, isLoading, retry } = useSearchAPI(context?.reference, ({ header, results }) => {
    // What was only passed while writing isn't worth a place among the recent searches.
    if (results.length > 0 && header.query === chosenTerm) record(header.query);
  });
  // Suggestions know nothing of the page that is searched.
  const hasSuggestions = useFeatureFlag(Flag.SOLVA_ENABLE_AUTOCOMPLETE_V2) && !context;
  useSearchAutoComplete(searchTerm, shouldDoSearch || !hasSuggestions);
  useSearchWhileWriting(!hasSuggestions);
  useClearSearch();
  const log = useSearchDataLayer(useDependencies().analytics);

  function searchFor(term: string) {
    if (term.trim() === '') return;
    Keyboard.dismiss();
    // Who searches is there: the session goes on.
    dispatch(accountActions.sessionExtension());
    setChosenTerm(term.trim());
    dispatch(searchActions.callSearchWithTerm(term));
    dispatch(searchActions.setShouldDoSearch(true));
  }

  function drawBody() {
    if (shouldDoSearch) {
      if (isErrored) return <PageFailed onRetry={retry} />;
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
            isErrored={false}
            historyLength={0}
          />
        </>
      );
    }
    if (autoCompleteSuggestions.length > 0) {
      return (
        <SearchAutocomplete
          autocompleteData={autoCompleteSuggestions}
          onSelectAutocompleteItemInteraction={(index, item) => {
            const term = withoutBoldTags(item);
            log.searchAutocompleteTermSelected(index + 1, term);
            searchFor(term);
          }}
        />
      );
    }
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        {trendingTerms.length > 0 && (
          <SearchTrending
            terms={trendingTerms}
            onPress={(index, term) => {
              log.searchTrendingTermSelected(index + 1, term);
              searchFor(term);
            }}
          />
        )}
        {localSearchHistory.length > 0 && (
          <SearchHistory
            localSearchHistory={localSearchHistory}
            onSearchHistoryInteraction={(_index, item) => searchFor(item)}
            onClearHistoryItem={clearItem}
            onClearAllInteraction={() => {
              log.recentSearchAllCleared();
              clearAll();
            }}
          />
        )}
        <SearchTips
          existingData={undefined}
          incomingDataLength={undefined}
          searchTermLength={searchTerm.length}
          isErrored={false}
          historyLength={localSearchHistory.length}
        />
      </ScrollView>
    );
  }
  return (
    <Column fill backgroundColor="screen">
      <SearchBarInput
        term={searchTerm}
        onChange={(term) => dispatch(searchActions.writeTerm(term))}
        onSubmit={() => searchFor(searchTerm)}
        onClear={() => {
          log.searchBarClearedLogger();
          dispatch(searchActions.writeTerm(''));
        }}
      />
      {context && (
        <ContextualSearchIndicator
          {...context}
          onClearContextualSearch={() => {
            log.clearContextualSearchLogger();
            onClearContextualSearch();
          }}
        />
      )}
      {drawBody()}
    </Column>
  );
}
