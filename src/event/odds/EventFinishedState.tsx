import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';

/** A game that nobody can bet on any longer. */
export const EventFinishedState = () => (
  <ScreenEmptyState
    statusCode="404"
    includeIcon={false}
    titleCopy="emptyState.eventFinishedState.eventFinishedTitle"
    subtitleCopy="emptyState.eventFinishedState.eventFinishedSubTitle"
    buttonCopy="emptyState.eventFinishedState.eventFinishedBackButton"
    buttonShouldNavigateBack
  />
);
