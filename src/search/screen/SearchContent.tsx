import { useState } from 'react';
import { Keyboard } from 'react-native';
import { accountActions } from '#/account/model/accountSlice';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { PageFailed } from '#/design-system/shared/page/PageFailed';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useSearchDataLayer } from '../analytics/useSearchDataLayer';
import { ContextualSearchIndicator } from '../context/ContextualSearchIndicator';
import { useContextualSearch } from '../context/useContextualSearch';
import { searchActions } from '../model/searchSlice';
import { SearchResults } from '../results/SearchResults';
import { withoutBoldTags } from '../suggestions/parseBoldTagsText';
import { SearchAutocomplete } from '../suggestions/SearchAutocomplete';
import { SearchStart } from '../suggestions/SearchStart';
import { useLocalSearchHistory } from '../suggestions/useLocalSearchHistory';
import { useSearchAutoComplete } from '../suggestions/useSearchAutoComplete';
import { SearchBarInput } from './SearchBarInput';
import { useClearSearch } from './useClearSearch';
import { useSearchAPI } from './useSearchAPI';
import { useSearchWhileWriting } from './useSearchWhileWriting';

/** From the first letter to the results. */
export function SearchContent() {
  const dispatch = useStoreDispatch();
  const { searchTerm, shouldDoSearch, autoCompleteSuggestions } = useStateSelector((state) => state.cache.search);
  const history = useLocalSearchHistory();
  const [chosenTerm, setChosenTerm] = useState('');
  const { context, onClearContextualSearch } = useContextualSearch();
  const { isErrored, isLoading, retry } = useSearchAPI(context?.reference, ({ header, results }) => {
    // What was only passed while writing isn't worth a place among the recent searches.
    if (results.length > 0 && header.query === chosenTerm) history.record(header.query);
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
    if (shouldDoSearch) return isErrored ? <PageFailed onRetry={retry} /> : <SearchResults isLoading={isLoading} />;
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
    return <SearchStart searchTermLength={searchTerm.length} history={history} searchFor={searchFor} />;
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
