import { createSlice } from '@reduxjs/toolkit';
import type { SearchResponse } from '#/services/search/searchDocuments';
import type { TabbedContent } from '#/store/content/tabbedContent';
import { SEARCH_PILL_ALL, SEARCH_TABS_ROUTE_NAME, WRITE_DEBOUNCE_MS } from './searchConstants';

export interface SearchState extends TabbedContent {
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
  listData: object[];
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

export const INITIAL_SEARCH_STATE: SearchState = {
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

const searchSlice = createSlice({ name: 'search', initialState: INITIAL_SEARCH_STATE, reducers: {} });

export const searchReducer = searchSlice.reducer;
