import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';

/** In place of the bet builder, whose page has no header. */
export default function KelvoraUnavailable() {
  return (
    <ScreenEmptyState
      icon="emptyStateCoupons"
      titleCopy="obp.emptyState.unavailableTitle"
      subtitleCopy="obp.emptyState.unavailableSubtitle"
      buttonCopy="obp.emptyState.backButton"
      buttonShouldNavigateBack
    />
  );
}
