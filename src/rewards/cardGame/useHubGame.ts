import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { selectGenerosityGames } from '../model/promotionSelectors';

/** How the game of cards stands and what the promotions hub says of it; nothing where the hub leaves it out. */
export function useHubGame() {
  const game = useStateSelector(selectGenerosityGames);
  const isOffered = useFeatureFlag(Flag.FEZZA_STIMULUS) === true;
  const isCustomer = useStateSelector(isLoggedIn);
  const tile = game?.content?.rewardHubTile;
  if (!isNative || !isOffered || !isCustomer || !tile || game.status === 'INELIGIBLE') return undefined;
  return { status: game.status, tile };
}
