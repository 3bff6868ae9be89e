import { useDependencies } from '#/config/dependencies/DependencyContext';
import { StorageKey } from '#/config/storage/storageKeys';
import { useStoredText } from '#/config/storage/useStoredText';

const MAX_STORED_RESULTS = 5;

function parseTerms(stored: string): string[] {
  try {
    const terms: unknown = JSON.parse(stored);
    return Array.isArray(terms) ? terms.filter((term): term is string => typeof term === 'string' && term !== '') : [];
  } catch {
    return [];
  }
}

const isOther = (term: string) => (other: string) => other.toLowerCase() !== term.toLowerCase();

/** The newest comes first, and each stands there once. */
export const withTerm = (terms: readonly string[], term: string) =>
  [term, ...terms.filter(isOther(term))].slice(0, MAX_STORED_RESULTS);

/** The latest searches, which the device keeps. */
export function useLocalSearchHistory() {
  const { storage } = useDependencies();
  // Another customer may log in while the search is open.
  const localSearchHistory = parseTerms(useStoredText(StorageKey.SEARCH_HISTORY));
  const keep = (terms: string[]) =>
    storage.setItem(StorageKey.SEARCH_HISTORY, terms.length > 0 ? JSON.stringify(terms) : null);
  return {
    localSearchHistory,
    record: (term: string) => keep(withTerm(localSearchHistory, term)),
    clearItem: (item: string) => keep(localSearchHistory.filter(isOther(item))),
    clearAll: () => keep([]),
  };
}
