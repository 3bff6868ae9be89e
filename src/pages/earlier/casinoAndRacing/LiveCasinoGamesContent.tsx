/*
 * Shows the casino's own list for its live category and, when a game is chosen, logs the choice
 * and opens the game.
 */
import { EventNames, ModuleNames } from '#/analytics';
import { CasinoCategoryGames } from '#/casino/games/category/CasinoCategoryGames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';

/** The tables of the live casino, as the casino lists them. */
export function LiveCasinoGamesContent() {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  return (
    <CasinoCategoryGames
      categoryName="livecasino"
      onGameSelected={(quicklaunch, game) => {
        // The order of the spread matters: isJackpot comes after it and is false whatever the game
        // holds, while a module field in the game would replace the one above it.
        analytics.log(EventNames.CASINO_GAME_SELECTED, {
          module: ModuleNames.LIVE_NOW_CASINO,
          ...game,
          isJackpot: false,
        });
        navigate(RouteNames.CASINO_QL_GAME, { quicklaunch });
      }}
    />
  );
}
