import { hasCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { useStateSelector } from '#/store/useStateSelector';

/** In place of the casino and its games: they cover the whole phone, so the way back has to be on the page. */
export default function CasinoUnavailable() {
  const isOffered = useStateSelector(hasCasinoCrossSell);
  return (
    <ScreenEmptyState
      icon="emptyStateCoupons"
      titleCopy={isOffered ? 'emptyState.emptyTabState.title' : 'casino.emptyState.title'}
      subtitleCopy={isOffered ? 'emptyState.emptyTabState.subtitle' : 'casino.emptyState.subtitle'}
      buttonCopy="casino.emptyState.button"
      buttonShouldNavigateBack
    />
  );
}
