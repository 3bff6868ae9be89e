export const search = {
  searchIcon: 'Search',
  searchBar: {
    title: 'Search',
    placeholder: 'Search',
    clearSearchBar: 'Clear search bar',
    accessibleLabel: 'Search for players, teams, sports, etc.',
    searchIconLabel: 'Search',
    ZibAccessibleLabel: 'Search using Zib AI',
  },
  hints: {
    searchSuggestion: 'Try searching for players, teams and sports.',
    noResults: 'Nothing turned up',
    checkSpelling: 'You might need to rephrase your search\n or check for typos.',
    errorTitle: 'Something went wrong on our end.',
    errorMessage: 'Please try again.',
    noCollegeResults: 'Looking for college sports? ',
    noCollegeResultsURL: 'Check out college betting rules here',
  },
  history: {
    title: 'Recent Searches',
    clearButton: 'Clear all',
    accessibleClearAllLabel: 'Clear all recent searches',
    accessibleSelectLabel: 'Search sportsbook for {item}',
    accessibleClearLabel: 'Clear {item} from recent searches',
  },
  competitionLink: { viewAll: 'View all' },
  pagination: { prev: 'Prev', next: 'Next', of: 'of' },
  contextualSearch: {
    label: 'Search in: ',
    clear: 'Clear',
    accessibleContextualClearLabel: 'Clear {searchItem} from contextual search',
  },
  promotions: { cmsPromotion: { accessibilityLabel: 'Promotion: {promotionTitle}, {quickLinkTitle}' } },
  trending: {
    accessibleSelectLabel: 'Search sportsbook for {term}',
    title: 'Trending',
    headerLabel: 'Trending Search Terms',
  },
  autocomplete: {
    accessibleSelectLabel: 'Search sportsbook for {item}',
    title: 'autocomplete',
    headerLabel: 'Autocomplete Search Suggestions',
  },
};

export const zibAssistant = {
  modal: {
    title: 'ZibAI',
    emptyStateTitle: 'Location verification required',
    emptyStateSubTitle:
      'Zib is currently only available in select states and requires location verification for access.',
  },
};
