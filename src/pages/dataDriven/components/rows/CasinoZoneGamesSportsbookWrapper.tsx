import { EventNames, ModuleNames } from '#/analytics';
import { CasinoZoneGames } from '#/casino/games/zones/CasinoZoneGames';
import type { SelectedGame } from '#/casino/games/selectedGame';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import type { CasinoZone } from '#/services/documents/casinoGames';

/** Games of the casino on a page of the sportsbook. */
export function CasinoZoneGamesSportsbookWrapper({ zoneData }: { zoneData: CasinoZone }) {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  function openGame(quicklaunch: string, { gameName, gameId, position }: SelectedGame) {
    navigate(RouteNames.CASINO_QL_GAME, { quicklaunch });
    analytics.log(EventNames.CASINO_SBK_GAME_SELECTED, {
      module: ModuleNames.CASINO_GAME_ZONE,
      gameName,
      gameId,
      zoneLayout: zoneData.layout,
      zoneName: zoneData.title,
      position,
    });
  }
  return <CasinoZoneGames zoneData={zoneData} onGameSelected={openGame} />;
}
