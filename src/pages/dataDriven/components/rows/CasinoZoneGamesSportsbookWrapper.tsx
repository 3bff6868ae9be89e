/*
 * Draws a casino zone on a sportsbook page and decides what a press on a game does. The zone calls
 * select with the launch link and the game; select either goes straight to openGame or, if the
 * item has a modal body, opens a modal whose onClick does so later. While the feature flag is off,
 * nothing is drawn.
 */
import { EventNames, ModuleNames } from '#/analytics';
import { CasinoZoneGames } from '#/casino/games/zones/CasinoZoneGames';
import type { SelectedGame } from '#/casino/games/selectedGame';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import type { CasinoZone } from '#/services/documents/casinoGames';
import { useOpenDduiModal } from '../../modals/useOpenDduiModal';
import { DataDrivenUiModalType } from '../../screenState/pageVocabulary';

/** Games of the casino on a page of the sportsbook. */
export function CasinoZoneGamesSportsbookWrapper({ zoneData }: { zoneData: CasinoZone }) {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  const openModal = useOpenDduiModal();
  const hasCasinoGames = useFeatureFlag(Flag.PLIM_ENABLE_CASINO_UM);
  // Navigates first and logs second, an order the test checks. As the event is sent from here, a
  // game whose modal is closed without a start is not reported as selected.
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
  function select(quicklaunch: string, game: SelectedGame) {
    // The first item with the game's name gives the icon and the words. If none matches, modalBody
    // falls back to an empty list and the game opens at once.
    const { icon, modalBody = [] } = zoneData.items?.find(({ name }) => name === game.gameName) ?? {};
    if (modalBody.length === 0) {
      openGame(quicklaunch, game);
      return;
    }
    const modalContent = {
      icon,
      title: game.gameName,
      modalBody,
      onClick: () => openGame(quicklaunch, game),
    };
    openModal({ type: DataDrivenUiModalType.GRID_MODAL, modalContent });
  }
  return hasCasinoGames && <CasinoZoneGames zoneData={zoneData} onGameSelected={select} />;
}
