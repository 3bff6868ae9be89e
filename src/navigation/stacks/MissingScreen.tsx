import { ScreenEmptyState } from '../emptyStates/ScreenEmptyState';

/** For a page without a screen. Some have no header, so the way back is here. */
export const MissingScreen = () => (
  <ScreenEmptyState
    icon="emptyStateCoupons"
    statusCode="404"
    titleCopy="emptyState.emptyTabState.title"
    subtitleCopy="emptyState.emptyTabState.subtitle"
    buttonCopy="emptyState.emptyTabState.backButton"
    buttonShouldNavigateBack
  />
);
