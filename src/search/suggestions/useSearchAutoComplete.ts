import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useAPI } from '#/services/http/hooks/useAPI';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { AUTOCOMPLETE_PAGE_SIZE } from '../model/searchConstants';
import { searchActions } from '../model/searchSlice';
import { isSuggestedFor } from '../model/searchTerm';

/** Keeps suggestions for what the customer writes; where there are none, the search itself begins. */
export function useSearchAutoComplete(query: string, isSuppressed: boolean) {
  const dispatch = useStoreDispatch();
  const { getAutoComplete } = useDependencies().methods[HostType.SEARCH_SERVICE];
  const isOn = useFeatureFlag(Flag.SOLVA_ENABLE_AUTOCOMPLETE_V2);
  const isEnabled = isOn && isSuggestedFor(query) && !isSuppressed;
  const { data, isErrored, makeRequest, cancelRequest } = useAPI<{ autocompleteResults?: string[] }>();

  const ask = useEffectEvent(() => {
    cancelRequest();
    if (isEnabled) void makeRequest(() => getAutoComplete.fetch({ q: query, pageSize: AUTOCOMPLETE_PAGE_SIZE }));
  });
  useEffect(() => ask(), [isEnabled, query]);

  useEffect(() => {
    const { autocompleteResults = [] } = data ?? {};
    if (autocompleteResults.length > 0) dispatch(searchActions.addAutoCompleteSuggestions(autocompleteResults));
    // Nobody should wait for suggestions that can't come.
    else if (data || isErrored) dispatch(searchActions.setShouldDoSearch(true));
  }, [data, isErrored, dispatch]);
}
