import { useState } from 'react';
import { BetslipCasinoGames } from '#/casino/games/betslip/BetslipCasinoGames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { getSessionAuthToken } from '#/config/session/sessionSelectors';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useStateSelector } from '#/store/useStateSelector';
import { dismissRecentlyPlayedModule, getIsDismissedState, logClosed, logGamePress } from './recentlyPlayedModule';

const casinoRoutes: readonly (string | undefined)[] = [RouteNames.CASINO_QL_GAME, RouteNames.CASINO];

/** The casino's games under a receipt, for customers who may play them here. */
export function BetReceiptFooter() {
  const { analytics, storage } = useDependencies();
  const { navigate } = useNavigation();
  const isLoggedIn = useStateSelector((state) => Boolean(getSessionAuthToken(state)));
  const hasCasinoGames = useFeatureFlag(Flag.PLIM_ENABLE_CASINO_UM);
  const isInExperiment = Boolean(useFeatureFlag(Multivariant.SOLVA_ENABLE_RECENTLY_PLAYED_CASINO_MODULE));
  const isOpenInRegion = Boolean(useConfig().config.static?.recentlyPlayedCasino);
  const [isDismissed, setIsDismissed] = useState(() => getIsDismissedState(Date.now(), storage));

  // Whoever comes back has played something else since.
  const isBackFromCasino = useRouterSelector((state) => casinoRoutes.includes(state?.previousRoute?.name));
  const [returns, setReturns] = useState({ isBackFromCasino, count: 0 });
  if (isBackFromCasino !== returns.isBackFromCasino) {
    setReturns({ isBackFromCasino, count: returns.count + Number(isBackFromCasino) });
  }

  if (!isLoggedIn || !hasCasinoGames || !isInExperiment || !isOpenInRegion || isDismissed) return null;
  return (
    <BetslipCasinoGames
      key={returns.count}
      handleCloseIcon={() => {
        dismissRecentlyPlayedModule(storage);
        setIsDismissed(true);
        logClosed(analytics);
      }}
      handleGamePress={(quicklaunch) => {
        navigate(RouteNames.CASINO_QL_GAME, { quicklaunch });
        logGamePress(analytics, quicklaunch);
      }}
    />
  );
}
