import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';

/** What a tab shows that has nothing. */
export const ListEmptyComponent = () => (
  <ScreenEmptyState
    icon="emptyStateCoupons"
    titleCopy="emptyState.emptyTabState.title"
    subtitleCopy="emptyState.emptyTabState.subtitle"
    buttonCopy="emptyState.emptyTabState.backButton"
    buttonShouldNavigateBack
  />
);
