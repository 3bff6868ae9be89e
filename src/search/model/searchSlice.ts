import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SearchResponse } from '#/services/search/searchDocuments';
import type { TabbedContent } from '#/store/content/tabbedContent';
import { DELETE_DEBOUNCE_MS, SEARCH_PILL_ALL, SEARCH_TABS_ROUTE_NAME, WRITE_DEBOUNCE_MS } from './searchConstants';
import { type SearchListData, searchListDataFromLayoutDoc } from './searchListData';
import { isSearchedFor, isSuggestedFor } from './searchTerm';

interface SearchState extends TabbedContent, SearchListData {
  /** What stands in the search bar. */
  searchTerm: string;
  /** What is searched for. */
  finalQuery: string;
  isWriting: boolean;
  /** Milliseconds. */
  debounceDelay: number;
  /** The customer's next search is one that they haven't made yet. */
  shouldLogSearchStart: boolean;
  autoCompleteSuggestions: string[];
  /** `finalQuery` is what the customer wants to find. */
  shouldDoSearch: boolean;
  /** Counts the searches: only the answer to the latest is shown. */
  searchNumber: number;
  paginationIndex: number;
  selectedTabName: string;
  /** Another part of the same results is on its way: a tab, a pill or a page. */
  isTabChangeInProgress: boolean;
  response?: SearchResponse;
  /** What `response` was found for. */
  answeredQuery: string;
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
  searchNumber: 0,
  listData: [],
  displayDataPerItem: {},
  paginationIndex: 0,
  tabs: { routeName: SEARCH_TABS_ROUTE_NAME, tabRecords: [] },
  selectedTab: '',
  defaultTab: '',
  selectedTabName: '',
  isTabChangeInProgress: false,
  answeredQuery: '',
  selectedPill: SEARCH_PILL_ALL.title,
};

/** Another tab, pill or page of what was found. */
function turnTo(state: SearchState, part: Partial<Pick<SearchState, 'selectedPill' | 'paginationIndex'>>) {
  Object.assign(state, { paginationIndex: 0, ...part });
  state.isTabChangeInProgress = true;
  state.searchNumber += 1;
}

function forgetAnswer(state: SearchState) {
  const { response, listData, displayDataPerItem, tabs } = INITIAL_SEARCH_STATE;
  Object.assign(state, { response, listData, displayDataPerItem, tabs, isTabChangeInProgress: false });
}

/** An answer that doesn't say which part of the results it has is the one that was asked for. */
const named = (answer: SearchResponse, { selectedTabName, selectedPill }: SearchState): SearchResponse => ({
  ...answer,
  header: {
    ...answer.header,
    selectedTab: answer.header.selectedTab || selectedTabName,
    selectedPill: answer.header.selectedPill || selectedPill,
  },
});

/** The part of the results that an answer has. */
function partOf({ tabs, header }: SearchResponse) {
  const tab = tabs?.find(({ title }) => title === header.selectedTab) ?? tabs?.[0];
  return {
    selectedTab: tab?.id ?? '',
    selectedTabName: tab?.title ?? '',
    selectedPill: header.selectedPill,
    paginationIndex: header.startIndex,
    isTabChangeInProgress: false,
  };
}

const returnToAnswer = (state: SearchState) => state.response && Object.assign(state, partOf(state.response));

/** What is searched for from now on: of an earlier term neither tab nor page counts. */
function settle(state: SearchState, term: string) {
  const finalQuery = term.trim();
  if (finalQuery !== state.finalQuery) {
    state.finalQuery = finalQuery;
    state.shouldLogSearchStart = true;
  }
  state.isWriting = false;
  state.selectedTabName = '';
  state.selectedPill = SEARCH_PILL_ALL.title;
  state.paginationIndex = 0;
  state.searchNumber += 1;
}

const searchSlice = createSlice({
  name: 'search',
  initialState: INITIAL_SEARCH_STATE,
  reducers: {
    /** The customer writes. What was found stays until there is something newer to show. */
    writeTerm(state, { payload: term }: PayloadAction<string>) {
      state.debounceDelay = term.length < state.searchTerm.length ? DELETE_DEBOUNCE_MS : WRITE_DEBOUNCE_MS;
      state.searchTerm = term;
      state.isWriting = true;
      // Otherwise suggestions would show once and then never again.
      state.shouldDoSearch = false;
      returnToAnswer(state);
      if (!isSuggestedFor(term)) state.autoCompleteSuggestions = [];
      if (!isSearchedFor(term)) forgetAnswer(state);
    },
    callSearchWithTerm(state, { payload: term }: PayloadAction<string>) {
      if (term.trim() !== state.finalQuery) forgetAnswer(state);
      state.searchTerm = term;
      settle(state, term);
    },
    setShouldDoSearch(state, { payload: shouldDoSearch }: PayloadAction<boolean>) {
      state.autoCompleteSuggestions = [];
      if (shouldDoSearch && state.isWriting && isSearchedFor(state.searchTerm)) settle(state, state.searchTerm);
      state.shouldDoSearch = shouldDoSearch && !state.isWriting && state.finalQuery !== '';
    },
    addAutoCompleteSuggestions(state, { payload: suggestions }: PayloadAction<string[]>) {
      // They may come after the customer has emptied the field, or has begun to search.
      if (!state.shouldDoSearch && isSuggestedFor(state.searchTerm)) state.autoCompleteSuggestions = suggestions;
    },
    selectSearchTab(state, { payload: tabId }: PayloadAction<string>) {
      const tab = state.tabs.tabRecords.find(({ id }) => id === tabId);
      if (!tab || tabId === state.selectedTab) return;
      state.selectedTab = tabId;
      state.selectedTabName = tab.title;
      turnTo(state, { selectedPill: SEARCH_PILL_ALL.title });
    },
    selectSearchPill(state, { payload: selectedPill }: PayloadAction<string>) {
      if (selectedPill !== state.selectedPill) turnTo(state, { selectedPill });
    },
    /** Whoever comes back goes on with the part of the results that they left. */
    returnToPart(
      state,
      { payload: part }: PayloadAction<Pick<SearchState, 'selectedTabName' | 'selectedPill' | 'paginationIndex'>>,
    ) {
      Object.assign(state, part);
    },
    /** By its first result. */
    showSearchPage(state, { payload: paginationIndex }: PayloadAction<number>) {
      turnTo(state, { paginationIndex });
    },
    /** The same term is looked for in another place: what was found says nothing about it. */
    searchElsewhere(state) {
      forgetAnswer(state);
      settle(state, state.finalQuery);
    },
    receiveSearchAnswer(state, { payload }: PayloadAction<{ searchNumber: number; response: SearchResponse }>) {
      if (!state.shouldDoSearch || payload.searchNumber !== state.searchNumber) return state;
      const response = named(payload.response, state);
      const tabRecords = response.tabs ?? [];
      return {
        ...state,
        ...searchListDataFromLayoutDoc(response),
        ...partOf(response),
        response,
        answeredQuery: state.finalQuery,
        tabs: { routeName: SEARCH_TABS_ROUTE_NAME, tabRecords },
        defaultTab: tabRecords[0]?.id ?? '',
        shouldLogSearchStart: false,
      };
    },
    /** What was found before stays, unless it was for something else. */
    failSearch(state) {
      if (state.answeredQuery === state.finalQuery) returnToAnswer(state);
      else forgetAnswer(state);
    },
    clearSearchState: () => INITIAL_SEARCH_STATE,
  },
});

export const searchActions = searchSlice.actions;
export const searchReducer = searchSlice.reducer;
