import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { NoSuchCasinoPage } from '../entrance/NoSuchCasinoPage';
import { CasinoGameScreen } from './CasinoGameScreen';

/** A game that was started in the lobby, to which its end leads back. */
export default function LobbyGameScreen() {
  const { router } = useDependencies();
  const routeKey = useScreenRouteKey();
  if (!isNative) return <NoSuchCasinoPage />;
  return <CasinoGameScreen onExitGame={() => router.closeScreen(routeKey)} />;
}
