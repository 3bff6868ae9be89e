import { SEARCH_QUERY_ACTIVE_THRESHOLD, SHORTEST_SUGGESTED_QUERY } from './searchConstants';

// What the words in the search bar are enough for. Blanks around them don't count.

export const isSuggestedFor = (term: string) => term.trim().length >= SHORTEST_SUGGESTED_QUERY;

/** Of itself, while the customer writes: who asks for it may search for less. */
export const isSearchedFor = (term: string) => term.trim().length >= SEARCH_QUERY_ACTIVE_THRESHOLD;
