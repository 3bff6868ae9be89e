import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';

/** Of a game that has no statistics so far. */
export const NothingYet = () => (
  <ScreenEmptyState
    icon="emptyStateCoupons"
    titleCopy="emptyState.emptyTabState.title"
    subtitleCopy="emptyState.emptyTabState.subtitle"
  />
);
