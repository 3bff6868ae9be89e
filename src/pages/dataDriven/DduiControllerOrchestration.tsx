/*
 * Keeps a gateway-laid page fresh in two ways: refresh loops for the polls registered under its
 * screen key, and a declaration in the store of the markets and events whose data it needs. Which
 * route is in front decides whether the screen's polling is enabled, and the app being in the
 * background pauses the loops on top of that. The declarations follow the screen's focus instead.
 * Leaving the screen for good removes both.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { dequal } from 'dequal';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { isInBackground } from '#/config/session/sessionSelectors';
import { useNativelyPricedMarkets } from '#/markets/prices/useNativePricing';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { createRefreshLoop } from '#/services/http/createRefreshLoop';
import { waitAfterFailures } from '#/services/http/waitAfterFailures';
import { useShownIds } from '#/store/content/shownIds';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import {
  dataDrivenUiControllerSliceActions,
  getPollingRegistryRoute,
  type PollingRegistration,
} from '../model/dataDrivenUiControllerSlice';

/** The page's polls run while it is the page in front; under a route of the whitelist they go on. */
export function useRouteBasedPolling(routeName: RouteName, dataDrivenUiKey: string, whitelist?: readonly RouteName[]) {
  const dispatch = useStoreDispatch();
  const isFocused = useIsFocused();
  const current = useRouterSelector((state) => state?.route.name);
  const isInFront = isFocused && current === routeName;
  const isKeptOn = !isInFront && whitelist?.some((name) => name === current) === true;
  // Under a whitelisted route neither action is sent, so polling stays as it was. With `LOGIN`
  // over the page, `isInFront` is false and `isKeptOn` true: nothing happens. Over any route not
  // on the list both are false and polling is cancelled.
  useEffect(() => {
    const { registerRoutePolling, cancelRoutePolling } = dataDrivenUiControllerSliceActions;
    if (isInFront) dispatch(registerRoutePolling({ dataDrivenUiKey }));
    else if (!isKeptOn) dispatch(cancelRoutePolling({ dataDrivenUiKey }));
  }, [dispatch, dataDrivenUiKey, isInFront, isKeptOn]);
}

function RegisteredPoll({ registration, isOn }: { registration: PollingRegistration; isOn: boolean }) {
  const loop = useRef<ReturnType<typeof createRefreshLoop>>(undefined);
  // An effect event reads the latest `isOn` without making it a dependency, so pausing doesn't
  // tear down the loop and build a new one.
  const followScreen = useEffectEvent(() => (isOn ? loop.current?.resume() : loop.current?.pause()));
  useEffect(() => {
    const { callback, interval, shouldPollImmediately } = registration;
    loop.current = createRefreshLoop({
      refresh: callback,
      // The interval is in seconds: 30 gives a wait of 30,000 ms. After a failure the back-off
      // takes its place until a refresh succeeds.
      waitInMs: (failures) => (failures > 0 ? waitAfterFailures(failures) : interval * 1_000),
      isImmediate: shouldPollImmediately,
    });
    // A new loop must be told the current state here: when only the registration changes, the
    // effect on `isOn` doesn't run again, and a loop made while polling is off would not be
    // paused.
    followScreen();
    return () => loop.current?.end();
  }, [registration]);
  useEffect(() => followScreen(), [isOn]);
  return null;
}

/** Has prices and scores of these ids kept current while the screen is in front. */
export function useInterestedPollingData({
  key,
  eventIds,
  marketIds,
}: {
  key: string;
  eventIds: readonly number[];
  marketIds: readonly string[];
}) {
  // The effect reads the store directly instead of subscribing. A closed market's removal
  // therefore doesn't rerun it, which would put that market straight back.
  const store = useStore<RootState>();
  const dispatch = useStoreDispatch();
  const isFocused = useIsFocused();
  useShownIds(() => [...marketIds, ...eventIds]);

  // Runs on each change of focus, key or list identity. Losing focus withdraws what the key
  // declared, and regaining it finds nothing stored, so the lists are declared afresh.
  useEffect(() => {
    const { addMarkets, addLiveEvents, removeMarkets, removeLiveEvents } = interestedPollingDataActions;
    if (!isFocused) {
      dispatch(removeMarkets([key]));
      dispatch(removeLiveEvents([key]));
      return;
    }
    // Without the markets that have closed since: where the page's next document offers one again, its price is asked for.
    const declared = store.getState().interestedPollingData;
    // An empty list may only mean that a tab is on its way: what was declared stays.
    if (marketIds.length > 0 && !dequal(marketIds, declared.markets[key])) {
      dispatch(addMarkets({ [key]: [...marketIds] }));
    }
    // Compared by content, so a new array with the same ids causes no dispatch: `[7, 8]` against a
    // stored `[7, 8]` is skipped, `[7, 8]` against `[7]` replaces it.
    if (eventIds.length > 0 && !dequal(eventIds, declared.liveEvents[key])) {
      dispatch(addLiveEvents({ [key]: [...eventIds] }));
    }
  }, [store, dispatch, isFocused, key, marketIds, eventIds]);

  useNativelyPricedMarkets(isFocused ? marketIds : noMarkets);

  // Kept apart from the effect above so that it cleans up only on unmount or a change of key. As
  // that effect's cleanup it would withdraw everything each time a list changed.
  useEffect(
    () => () => {
      dispatch(interestedPollingDataActions.removeMarkets([key]));
      dispatch(interestedPollingDataActions.removeLiveEvents([key]));
    },
    [dispatch, key],
  );
}

interface OrchestrationProps {
  routeName: RouteName;
  whitelist: readonly RouteName[];
  eventIds?: readonly number[];
  marketIds?: readonly string[];
  interestedPollingDataKey: string;
  dataDrivenUiKey: string;
}

/**
 * Shared constants, because a default of `[]` written in the parameters would be a new array on
 * each render and rerun the effects that depend on it.
 */
const noEvents: readonly number[] = [];
const noMarkets: readonly string[] = [];
/** They only lie over the page for a moment. */
const alwaysOver: readonly RouteName[] = [RouteNames.LOGIN, RouteNames.DEBUG];

/** Keeps a page that the gateway lays out fresh while it is looked at. Draws nothing. */
export function DduiControllerOrchestration({
  routeName,
  whitelist,
  eventIds = noEvents,
  marketIds = noMarkets,
  interestedPollingDataKey,
  dataDrivenUiKey,
}: OrchestrationProps) {
  const dispatch = useStoreDispatch();
  // This array is new on each render, which does no harm: only the boolean worked out from it
  // reaches the effect's dependencies.
  useRouteBasedPolling(routeName, dataDrivenUiKey, [...whitelist, ...alwaysOver]);
  useInterestedPollingData({ key: interestedPollingDataKey, eventIds, marketIds });
  useEffect(
    () => () => void dispatch(dataDrivenUiControllerSliceActions.forgetScreen({ dataDrivenUiKey })),
    [dispatch, dataDrivenUiKey],
  );

  const polling = useStateSelector(getPollingRegistryRoute(dataDrivenUiKey));
  const isAway = useStateSelector(isInBackground);
  if (!polling) return null;
  // Keyed by the registration's name, so adding or dropping one poll leaves the loops of the
  // others running.
  return Object.entries(polling.registrations).map(([key, registration]) => (
    <RegisteredPoll key={key} registration={registration} isOn={polling.isRoutePollingEnabled && !isAway} />
  ));
}
