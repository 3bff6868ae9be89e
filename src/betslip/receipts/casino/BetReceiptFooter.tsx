/*
 * Decides whether the casino games show under a receipt, and handles closing them and pressing
 * one. Login, two flags, the region's configuration and a stored dismissal must all agree before
 * BetslipCasinoGames is mounted. Closing writes an end time to storage and hides the games at once
 * through local state. A return from a casino route changes the key of the games, which mounts
 * them anew.
 */
import { useState } from 'react';
import { EventCategories, EventNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import { BetslipCasinoGames } from '#/casino/games/betslip/BetslipCasinoGames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { getSessionAuthToken } from '#/config/session/sessionSelectors';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import type { AppStorage } from '#/config/storage/storageTypes';
import { sanitizeURLPart } from '#/config/text/displayWords';
import { parseAddress } from '#/config/urls/parseAddress';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useStateSelector } from '#/store/useStateSelector';

/** Until when the games stay hidden: milliseconds since 1970. */
const DISMISSED_UNTIL = 'RECENTLY_PLAYED_CASINO_MODULE';
/**
 * A day is 86,400,000 ms: closed at 1,000,000, the games stay hidden until 87,400,000.
 */
const HIDDEN_FOR_IN_MS = 24 * 3_600_000;
const MODULE = 'bet_receipt_xsell_recently_played';

type Log = Pick<Analytics, 'log'>;

/** What is no number hides nothing. */
const getIsDismissedState = (now: number, storage: AppStorage) => Number(storage.getItem(DISMISSED_UNTIL)) > now;

const dismissRecentlyPlayedModule = (storage: AppStorage) =>
  storage.setItem(DISMISSED_UNTIL, String(Date.now() + HIDDEN_FOR_IN_MS));

const logClosed = (analytics: Log) =>
  analytics.log(EventNames.BET_RECEIPT_XSELL_MODULE_CLOSED, {
    eventCategory: EventCategories.SPORTSBOOK,
    eventLabel: 'quick_launch_module',
    module: MODULE,
  });

/** The game is named by its address: "harbor blackjack". */
function logGamePress(analytics: Log, gameLink: string) {
  // An address that cannot be parsed leaves an empty path. Otherwise the leading slash is cut
  // before the words are made, so "/game-b" is logged as "game b". An empty result is logged as
  // "Play Casino".
  const { pathname = '' } = parseAddress(gameLink) ?? {};
  analytics.log(EventNames.BET_RECEIPT_CTA_CLICKED, {
    EventCategory: EventCategories.SPORTSBOOK,
    EventLabel: sanitizeURLPart(pathname.slice(1)) || 'Play Casino',
    Module: MODULE,
  });
}

/**
 * The type admits undefined so that includes can be asked about a missing previous route, which
 * matches neither entry.
 */
const casinoRoutes: readonly (string | undefined)[] = [RouteNames.CASINO_QL_GAME, RouteNames.CASINO];

/** The casino's games under a receipt, for customers who may play them here. */
export function BetReceiptFooter() {
  const { analytics, storage } = useDependencies();
  const { navigate } = useNavigation();
  const isLoggedIn = useStateSelector((state) => Boolean(getSessionAuthToken(state)));
  const hasCasinoGames = useFeatureFlag(Flag.PLIM_ENABLE_CASINO_UM);
  // Any non-empty variant counts as taking part; the variants are not told apart here.
  const isInExperiment = Boolean(useFeatureFlag(Multivariant.SOLVA_ENABLE_RECENTLY_PLAYED_CASINO_MODULE));
  const isOpenInRegion = Boolean(useConfig().config.static?.recentlyPlayedCasino);
  // Read once, on mounting. An end time that passes while the receipt is open does not bring the
  // games back until the footer is mounted again.
  const [isDismissed, setIsDismissed] = useState(() => getIsDismissedState(Date.now(), storage));

  // Whoever comes back has played something else since.
  const isBackFromCasino = useRouterSelector((state) => casinoRoutes.includes(state?.previousRoute?.name));
  // Starts from the present route, so a footer that mounts right after a casino visit does not
  // count that as a return.
  const [returns, setReturns] = useState({ isBackFromCasino, count: 0 });
  // State is set while rendering, so React renders again before it draws the children with an
  // outdated key. The comparison ends this after one round.
  if (isBackFromCasino !== returns.isBackFromCasino) {
    // Only the change to true adds one: from false with 0 to true with 1, to false with 1, to true
    // with 2. Leaving for the casino therefore keeps the games mounted.
    setReturns({ isBackFromCasino, count: returns.count + Number(isBackFromCasino) });
  }

  // This has to stay below all the hooks, which must run in the same order on every render.
  if (!isLoggedIn || !hasCasinoGames || !isInExperiment || !isOpenInRegion || isDismissed) return null;
  return (
    <BetslipCasinoGames
      key={returns.count}
      handleCloseIcon={() => {
        // Storage hides the games from later mounts, the state from this one; neither does the
        // other's work.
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
