import { EventNames } from '#/analytics/catalogue/eventNames';
import { ModuleNames } from '#/analytics/catalogue/vocabulary';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { type CasinoPlace, getLauncherBaseUrl } from '#/config/environment/casinoSites';
import { EnvironmentFlag } from '#/config/environment/hostTypes';
import { isMockEnvironment } from '#/config/environment/mockServer';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { RouteNames } from '#/config/routes/routeNames';
import { parseAddress } from '#/config/urls/parseAddress';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { useScreenRouteKey, useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import {
  casinoGameInfoBridgeHandler,
  CasinoGameInfoNativeBridgeContainer,
  onOpenGameInfo,
} from '../bridge/casinoGameInfoBridge';
import type { CasinoGameInfoEvent } from '../bridge/bridgeTypes';
import { reportUnknownEvent } from '../bridge/reportUnknownEvent';
import { CasinoGate } from '../entrance/CasinoGate';

interface GameInfoParams {
  game?: { name?: string; gameIdentifier?: string };
  zoneName?: string;
}

/** The view names a game by its whole address, or by its path on the launcher that plays with the shell's views. */
function toGameAddress({ region, runtimeEnv: { target } }: CasinoPlace, prismicID: string): string {
  if (parseAddress(prismicID)) return prismicID;
  const isKept = target === EnvironmentFlag.PROD || isMockEnvironment(target);
  const launcher = getLauncherBaseUrl({ region, runtimeEnv: { target: isKept ? target : EnvironmentFlag.CERT } });
  // What is escaped already stays as it is.
  return encodeURI(`${launcher}/${prismicID.replace(/^\/+/, '')}`).replaceAll(/%25(?=[\da-f]{2})/gi, '%');
}

function useStartGame() {
  const { region, runtimeEnv, accountManager, analytics } = useDependencies();
  const { navigate } = useNavigation();
  const { game, zoneName } = useScreenRouteParams<GameInfoParams>();
  return async (prismicID: string) => {
    if (!prismicID) return;
    const quicklaunch = toGameAddress({ region, runtimeEnv }, prismicID);
    const openedFrom = getGlobalRouterState()?.previousRoute?.name;
    if (openedFrom === RouteNames.HOME) {
      analytics.log(EventNames.CASINO_SBK_GAME_SELECTED, {
        module: ModuleNames.CASINO_GAME_ZONE,
        gameName: game?.name,
        gameId: game?.gameIdentifier,
        zoneName,
      });
    }
    if (openedFrom !== RouteNames.CASINO) return navigate(RouteNames.CASINO_QL_GAME, { quicklaunch });
    // The lobby's games need a session from the start.
    const session = await accountManager.getSession('Normal').catch(() => undefined);
    if (session) navigate(RouteNames.CASINO_GAME, { quicklaunch });
  };
}

function CasinoGameInfo() {
  const { router } = useDependencies();
  const routeKey = useScreenRouteKey();
  const params = useScreenRouteParams();
  const startGame = useStartGame();
  useWhenOpened(routeKey, () => casinoGameInfoBridgeHandler(onOpenGameInfo(params)));

  function handleEvent(event: CasinoGameInfoEvent) {
    if (event.type === 'CasinoGameInfo/onExit') router.closeScreen(routeKey);
    else if (event.type === 'CasinoGameInfo/onLaunchGameWindow') void startGame(event.payload.prismicID);
    else reportUnknownEvent(event);
  }
  return (
    <CasinoGameInfoNativeBridgeContainer
      style={{ flex: 1 }}
      onDispatchToApp={({ nativeEvent }) => handleEvent(nativeEvent)}
    />
  );
}

/** What a game is about, as the shell shows it. */
export default function CasinoGameInfoScreen() {
  return (
    <CasinoGate>
      <QVScreenBase isTransparent geocomplyPopupOffset={75}>
        <QVScreenBaseBody>
          <CasinoGameInfo />
        </QVScreenBaseBody>
      </QVScreenBase>
    </CasinoGate>
  );
}
