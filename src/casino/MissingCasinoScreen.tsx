import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';

/** In place of the casino and its games: they cover the whole phone, so the way back has to be on the page. */
export default function MissingCasinoScreen() {
  return (
    <ScreenEmptyState
      titleCopy="errorState.pageNotFound.messageTitle"
      subtitleCopy="errorState.pageNotFound.messageNative"
      buttonCopy="casino.emptyState.button"
      buttonShouldNavigateBack
    />
  );
}
