import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { accountActions } from '#/account/model/accountSlice';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { getUserId } from '#/config/session/sessionSelectors';
import { useSmallOrNativeDisplayOnly } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useAlertBannerType } from '#/navigation/banners/useAlertBannerType';
import { FailedPage } from '#/navigation/emptyStates/FailedPage';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useSearchDataLayer } from '../analytics/useSearchDataLayer';
import { useSearchVisitLog } from '../analytics/useSearchVisitLog';
import { ContextualSearchIndicator } from '../context/ContextualSearchIndicator';
import type { SearchRouteParams } from '../context/searchContext';
import { useContextualSearch } from '../context/useContextualSearch';
import { SEARCH_PILL_ALL, SearchSource } from '../model/searchConstants';
import { searchActions } from '../model/searchSlice';
import { SearchResults } from '../results/SearchResults';
import { withoutBoldTags } from '../suggestions/parseBoldTagsText';
import { SearchAutocomplete } from '../suggestions/SearchAutocomplete';
import { SearchStart } from '../suggestions/SearchStart';
import { useLocalSearchHistory } from '../suggestions/useLocalSearchHistory';
import { useSearchAutoComplete } from '../suggestions/useSearchAutoComplete';
import { useSearchTrending } from '../suggestions/useSearchTrending';
import { SearchBarInput } from './SearchBarInput';
import { useSearchAPI } from './useSearchAPI';

/** Where no suggestions are made, the search follows the customer's writing. */
function useSearchWhileWriting(isOn: boolean) {
  const dispatch = useStoreDispatch();
  const { searchTerm, isWriting, debounceDelay } = useStateSelector((state) => state.cache.search);
  const isDue = isOn && isWriting;
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => dispatch(searchActions.setShouldDoSearch(true)), debounceDelay);
    return () => clearTimeout(timer);
  }, [isDue, searchTerm, debounceDelay, dispatch]);
}

interface FormerSearch extends Pick<SearchRouteParams, 'page-type'> {
  term?: string;
  /** Nobody's is for whoever logs in next. */
  userId?: string;
  /** The part of the results that they left. */
  resultTab?: string;
  pill?: string;
  start?: number;
}

/** What was found at the last visit, unless another customer has looked for it. */
function useFormerSearch() {
  const former = useScreenRouteParams<FormerSearch>();
  const userId = useStateSelector(getUserId);
  const [search] = useState(former.userId === undefined || former.userId === userId ? former : undefined);
  return search?.term === undefined ? undefined : search;
}

/** Parts the search bar from what the app tells above it. */
function StripBelowAlert() {
  const hasAlert = useAlertBannerType() !== undefined;
  return useSmallOrNativeDisplayOnly() && hasAlert ? (
    <Column paddingTop="base" backgroundColor="primaryAccent" />
  ) : null;
}

/** From the first letter to the results. */
export function SearchContent() {
  const dispatch = useStoreDispatch();
  const {
    searchTerm,
    finalQuery,
    answeredQuery,
    shouldDoSearch,
    shouldLogSearchStart,
    autoCompleteSuggestions,
    response,
  } = useStateSelector((state) => state.cache.search);
  const history = useLocalSearchHistory();
  const trendingTerms = useSearchTrending();
  const [chosen, setChosen] = useState<{ term?: string; source: SearchSource }>({ source: SearchSource.TYPED });
  const navigation = useContext(NavigationContext);
  const formerSearch = useFormerSearch();
  const userId = useStateSelector(getUserId);
  const { context, onClearContextualSearch } = useContextualSearch();
  const log = useSearchDataLayer(useDependencies().analytics, response);
  const { isErrored, retry } = useSearchAPI(context?.reference, {
    onStart: () => shouldLogSearchStart && log.searchStartedLogger(finalQuery, chosen.source),
    // What was only passed while writing isn't worth a place among the recent searches.
    onAnswer: ({ results, header }) => {
      if (results.length === 0) return;
      // Whoever comes back from a result finds them all again, also those that lie beyond the page that was searched first.
      const part = { resultTab: header.selectedTab, pill: header.selectedPill, start: header.startIndex };
      navigation?.setParams({
        term: finalQuery,
        userId,
        'page-type': context?.pageType,
        ...part,
      } satisfies FormerSearch);
      if (chosen.term === finalQuery) history.record(finalQuery);
    },
  });
  // Suggestions know nothing of the page that is searched.
  const hasSuggestions = useFeatureFlag(Flag.SOLVA_ENABLE_AUTOCOMPLETE_V2) && !context;
  useSearchAutoComplete(searchTerm, shouldDoSearch || !hasSuggestions);
  useSearchWhileWriting(!hasSuggestions);
  useSearchVisitLog(context !== undefined);
  // Whoever follows a result leaves the search, and finds it here again.
  const leave = useEffectEvent(() => response && response.results.length > 0 && history.record(answeredQuery));
  useEffect(() => () => void leave(), []);
  // The next visit begins with an empty search.
  useEffect(() => () => void dispatch(searchActions.clearSearchState()), [dispatch]);

  function write(term: string) {
    setChosen({ source: SearchSource.TYPED });
    dispatch(searchActions.writeTerm(term));
  }
  function searchFor(term: string, source: SearchSource) {
    if (term.trim() === '') return;
    Keyboard.dismiss();
    // Who searches is there: the session goes on.
    dispatch(accountActions.sessionExtension());
    setChosen({ term: term.trim(), source });
    dispatch(searchActions.callSearchWithTerm(term));
    dispatch(searchActions.setShouldDoSearch(true));
  }

  useWhenOpened(formerSearch, ({ term = '', resultTab = '', pill, start = 0 }) => {
    searchFor(term, SearchSource.HISTORY);
    const part = { selectedTabName: resultTab, selectedPill: pill || SEARCH_PILL_ALL.title, paginationIndex: start };
    dispatch(searchActions.returnToPart(part));
  });

  function drawBody() {
    if (autoCompleteSuggestions.length > 0) {
      return (
        <SearchAutocomplete
          autocompleteData={autoCompleteSuggestions}
          onSelectAutocompleteItemInteraction={(index, item) => {
            const term = withoutBoldTags(item);
            log.searchAutocompleteTermSelected(index + 1, term);
            searchFor(term, SearchSource.AUTOCOMPLETE);
          }}
        />
      );
    }
    if (isErrored && shouldDoSearch && !response) return <FailedPage onRetry={retry} />;
    if (shouldDoSearch || response) {
      return <SearchResults isContextualSearch={context !== undefined} isErrored={isErrored} />;
    }
    return (
      <SearchStart
        // What others look for has nothing to do with the page that is searched.
        trendingTerms={context ? [] : trendingTerms}
        history={history}
        searchFor={searchFor}
      />
    );
  }
  return (
    <Column fill backgroundColor="screen">
      <StripBelowAlert />
      <SearchBarInput
        term={searchTerm}
        onChange={write}
        onSubmit={() => searchFor(searchTerm, SearchSource.TYPED)}
        onClear={() => {
          log.searchBarClearedLogger();
          write('');
        }}
      />
      {context && (
        <ContextualSearchIndicator
          {...context}
          onClearContextualSearch={() => {
            log.clearContextualSearchLogger();
            onClearContextualSearch();
            dispatch(searchActions.searchElsewhere());
          }}
        />
      )}
      {drawBody()}
    </Column>
  );
}
