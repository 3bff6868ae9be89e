import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import type { SearchResponse } from '#/services/search/searchDocuments';
import type { TabbedContent } from '#/store/content/tabbedContent';
import {
  DELETE_DEBOUNCE_MS,
  SEARCH_PILL_ALL,
  SEARCH_TABS_ROUTE_NAME,
  SHORTEST_SUGGESTED_QUERY,
  WRITE_DEBOUNCE_MS,
} from './searchConstants';
import { searchListDataFromLayoutDoc } from './searchListData';

interface SearchState extends TabbedContent {
  /** What stands in the search bar. */
  searchTerm: string;
  /** What is searched for. */
  finalQuery: string;
  isWriting: boolean;
  /** Milliseconds. */
  debounceDelay: number;
  shouldLogSearchStart: boolean;
  autoCompleteSuggestions: string[];
  shouldDoSearch: boolean;
  listData: ContentRow[];
  allMarketIds: string[];
  allLiveEventIds: number[];
  marketsMissingPrices: string[];
  displayDataPerItem: Record<string, object>;
  paginationIndex: number;
  listLength: number;
  moreResultsAvailable: boolean;
  selectedTabName: string;
  isTabChangeInProgress: boolean;
  response?: SearchResponse;
  selectedPill: string;
}

const INITIAL_SEARCH_STATE: SearchState = {
  searchTerm: '',
  finalQuery: '',
  isWriting: false,
  debounceDelay: WRITE_DEBOUNCE_MS,
  shouldLogSearchStart: true,
  autoCompleteSuggestions: [],
  shouldDoSearch: false,
  listData: [],
  allMarketIds: [],
  allLiveEventIds: [],
  marketsMissingPrices: [],
  displayDataPerItem: {},
  paginationIndex: 0,
  listLength: 0,
  moreResultsAvailable: false,
  tabs: { routeName: SEARCH_TABS_ROUTE_NAME, tabRecords: [] },
  selectedTab: '',
  defaultTab: '',
  selectedTabName: '',
  isTabChangeInProgress: false,
  selectedPill: SEARCH_PILL_ALL.title,
};

/** What is searched for from now on: of an earlier term neither tab nor page counts. */
function settle(state: SearchState, term: string) {
  state.finalQuery = term.trim();
  state.isWriting = false;
  state.selectedTab = '';
  state.selectedTabName = '';
  state.selectedPill = SEARCH_PILL_ALL.title;
  state.paginationIndex = 0;
}

function forgetAnswer(state: SearchState) {
  const { response, listData, allMarketIds, allLiveEventIds, tabs } = INITIAL_SEARCH_STATE;
  Object.assign(state, { response, listData, allMarketIds, allLiveEventIds, tabs });
}

const searchSlice = createSlice({
  name: 'search',
  initialState: INITIAL_SEARCH_STATE,
  reducers: {
    /** The customer writes. */
    writeTerm(state, { payload: term }: PayloadAction<string>) {
      state.debounceDelay = term.length < state.searchTerm.length ? DELETE_DEBOUNCE_MS : WRITE_DEBOUNCE_MS;
      state.searchTerm = term;
      state.isWriting = true;
      // Otherwise suggestions would show once and then never again.
      state.shouldDoSearch = false;
      if (term.length < SHORTEST_SUGGESTED_QUERY) state.autoCompleteSuggestions = [];
    },
    callSearchWithTerm(state, { payload: term }: PayloadAction<string>) {
      state.searchTerm = term;
      settle(state, term);
      forgetAnswer(state);
    },
    setShouldDoSearch(state, { payload: shouldDoSearch }: PayloadAction<boolean>) {
      state.shouldDoSearch = shouldDoSearch;
      state.autoCompleteSuggestions = [];
      if (shouldDoSearch && state.isWriting) settle(state, state.searchTerm);
    },
    addAutoCompleteSuggestions(state, { payload: suggestions }: PayloadAction<string[]>) {
      state.autoCompleteSuggestions = suggestions;
    },
    selectSearchTab(state, { payload: tabId }: PayloadAction<string>) {
      if (tabId === state.selectedTab) return;
      state.selectedTab = tabId;
      state.selectedTabName = state.tabs.tabRecords.find(({ id }) => id === tabId)?.title ?? '';
      state.selectedPill = SEARCH_PILL_ALL.title;
      state.paginationIndex = 0;
      state.isTabChangeInProgress = true;
    },
    selectSearchPill(state, { payload: title }: PayloadAction<string>) {
      state.selectedPill = title;
      state.paginationIndex = 0;
    },
    /** By its first result. */
    showSearchPage(state, { payload: startIndex }: PayloadAction<number>) {
      state.paginationIndex = startIndex;
    },
    receiveSearchAnswer(state, { payload: response }: PayloadAction<SearchResponse>) {
      const { startIndex, totalResults, selectedTab } = response.header;
      const tabRecords = response.tabs ?? [];
      const shownTab = tabRecords.find(({ title }) => title === selectedTab) ?? tabRecords[0];
      return {
        ...state,
        ...searchListDataFromLayoutDoc(response),
        response,
        tabs: { routeName: SEARCH_TABS_ROUTE_NAME, tabRecords },
        selectedTab: shownTab?.id ?? '',
        selectedTabName: shownTab?.title ?? '',
        defaultTab: tabRecords[0]?.id ?? '',
        isTabChangeInProgress: false,
        paginationIndex: startIndex,
        listLength: response.results.length,
        moreResultsAvailable: startIndex + response.results.length < totalResults,
      };
    },
    clearSearchState: () => INITIAL_SEARCH_STATE,
  },
});

export const searchActions = searchSlice.actions;
export const searchReducer = searchSlice.reducer;
