/*
 * Logs the steps of a quick launch: the start of the game, the outcome of the location check and,
 * through the returned functions, the outcome of the log-in. The events share one shape, filled
 * from the launcher address and the route's parameters, with details for the single step on top.
 * The start is reported for the launcher address, the check whenever its outcome changes. A ref
 * links log-in and check, so a failed check after a log-in isn't reported as a failed transfer.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import {
  selectGeolocationErrors,
  selectHasCasinoLocationErrored,
  selectIsCasinoLocationVerified,
} from '#/account/model/geolocationSelectors';
import type { GeolocationError } from '#/account/model/geolocationSlice';
import { type EventName, EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { RouteNames } from '#/config/routes/routeNames';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { getQueryParamsFromUrl } from '#/navigation/urls/queryParams';
import { useStateSelector } from '#/store/useStateSelector';

interface Details {
  eventCategory?: 'casino_game_flow' | 'login';
  isDataDog?: boolean;
  errorReason?: string;
  module?: string;
  eventLabel?: string;
}

/**
 * An empty title falls back to the type, just like a missing one.
 */
const nameOf = (error: GeolocationError) => ('title' in error && error.title) || error.type;

/** Reports how a game that is started from the sportsbook gets on. Gives what reports the steps of the log-in. */
export function useQuickLaunchLog() {
  const { analytics } = useDependencies();
  const { quicklaunch = '', analyticsModule } = useScreenRouteParams<{
    quicklaunch?: string;
    analyticsModule?: string;
  }>();
  const isVerified = useStateSelector(selectIsCasinoLocationVerified);
  const hasErrored = useStateSelector(selectHasCasinoLocationErrored);
  const errors = useStateSelector(selectGeolocationErrors);
  // A ref, because setting it needn't draw anything; it is read when the next check reports.
  const hasComeFromLogin = useRef(false);

  function report(event: EventName, details: Details = {}) {
    // A step without a module of its own takes the one from the route.
    const { eventCategory = 'casino_game_flow', isDataDog = false, errorReason, module, eventLabel = '' } = details;
    const { gameName = '', ganId = '', providerName = '' } = getQueryParamsFromUrl(quicklaunch);
    analytics.log(event, {
      eventCategory,
      component: 'sportsbook',
      isDataDog,
      ...(errorReason && { errorReason }),
      gameName,
      gameId: ganId,
      providerName,
      module: module || analyticsModule,
      eventLabel,
    });
  }

  useWhenOpened(quicklaunch, () => {
    const isFromReceipt = getGlobalRouterState()?.previousRoute?.name === RouteNames.BET_PLACEMENT;
    // When the customer came from elsewhere this is false, and spreading false adds nothing.
    const source = isFromReceipt && { module: 'ql_bet_receipt', eventLabel: 'quick_launch_module' };
    report(EventNames.CASINO_QUICK_LAUNCH_ENTRY_POINT_SELECTED, { isDataDog: true, ...source });
  });

  // An effect event, so it reads the latest errors and launcher address while the effect below
  // depends on the two flags alone. A changed error list by itself therefore sends no second
  // report.
  const reportCheck = useEffectEvent(() => {
    if (isVerified) report(EventNames.CASINO_QUICK_LAUNCH_GEO_SUCCESS);
    // A check that follows the log-in belongs to that.
    if (!hasErrored || hasComeFromLogin.current) return;
    const errorReason = errors.map(nameOf).join('|');
    report(EventNames.CASINO_QUICK_LAUNCH_GEO_FAILED, { isDataDog: true, errorReason });
  });
  // Also runs on opening: a location that is already verified is reported at once, and a check
  // without an outcome reports nothing.
  useEffect(() => reportCheck(), [isVerified, hasErrored]);

  return {
    reportLogin() {
      // Set as soon as the log-in succeeds, before a check that follows it can report a failure.
      hasComeFromLogin.current = true;
      report(EventNames.CASINO_QUICK_LAUNCH_LOGIN_SUCCESS, { eventCategory: 'login' });
    },
    reportLoginCancelled: () => report(EventNames.CASINO_QUICK_LAUNCH_LOGIN_PROMPT_CANCELLED, { isDataDog: true }),
  };
}
