/*
 * Sends the lobby what it needs from the app over its whole life: the launch on mount, focus
 * messages, session, time and wallet updates in between, and the exit on unmount.
 * `useLaunchCasino` has to be called before `useLobbyUpdates` in the same component, so that the
 * launch goes out ahead of the focus greeting. Effect events let the effects read the latest state
 * and params without running again when those change.
 */
import { useIsFocused } from '@react-navigation/native';
import { dequal } from 'dequal';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import {
  selectLaunchProps,
  selectLobbyBalances,
  selectSessionRecord,
  selectSessionTimes,
  selectWalletUpdate,
} from '../bridge/bridgeRecords';
import type { SessionRecord } from '../bridge/bridgeTypes';
import {
  authUpdated,
  casinoExit,
  casinoLobbyBridgeHandler as tellLobby,
  launchCasinoInRegion,
  lobbyGainedFocus,
  lobbyLostFocus,
  serverTimeUpdated,
  updateCasinoLobby,
} from '../bridge/casinoLobbyBridge';
import { useCasinoWalletUpdate } from '../bridge/useCasinoWalletUpdate';
import { useTellWhenChanged } from '../bridge/useTellWhenChanged';
import { CASINO_BALANCE_REFRESH_REQUEST } from '../model/balanceActions';

/** Only a developer's device has it. */
const DEBUG_CASINO_ENV_URL = 'debugCasinoEnvUrl';

/** Starts the region's lobby, and ends it with the screen. */
export function useLaunchCasino() {
  const { store, runtimeEnv, featureFlags, config, storage } = useDependencies();
  const { category, page } = useScreenRouteParams();
  const isFocused = useIsFocused();
  // Runs once, so params, flags and balances are a snapshot of the moment of launch. Later changes
  // have to reach the lobby through `useLobbyUpdates`.
  const launch = useEffectEvent(() => {
    const state = store.getState();
    const { amplitudeDeviceId, amplitudeSessionId } = config.runtimeConfig;
    // Spreading `false` adds nothing, so without a customer the launch has no `walletBalances` key
    // at all.
    tellLobby(
      launchCasinoInRegion({
        ...selectLaunchProps(state, runtimeEnv.target),
        category,
        page,
        featureFlags: {
          displayCasinoXsellBottomBar: featureFlags.get(Flag.ENABLE_CASINO_XSELL_BOTTOM_BAR),
          isDoubleYourBetActive: featureFlags.get(Flag.DRUMO_ENABLE_DOUBLE_YOUR_BET),
          showPromoProgress: featureFlags.get(Flag.ENABLE_CASINO_XSELL_PROMO_PROMO_PROGRESS),
        },
        debugCasinoEnvUrl: storage.getItem(DEBUG_CASINO_ENV_URL),
        amplitudeDeviceId,
        amplitudeSessionId,
        ...(isLoggedIn(state) && { walletBalances: selectLobbyBalances(state) }),
      }),
    );
  });
  // Before the launch, so that it ends before the lobby does.
  useEffect(() => {
    // Without focus there is no cleanup to run, so a lobby that closes after it has lost focus
    // doesn't report the loss twice.
    if (!isFocused) return;
    return () => tellLobby(lobbyLostFocus());
  }, [isFocused]);
  useEffect(() => {
    launch();
    return () => tellLobby(casinoExit());
  }, []);
}

/** Half a session is one that is still on its way. */
function isWhole(session: SessionRecord) {
  const values = [session.authToken, session.loginToken, session.userId, session.sessionId];
  // Four filled values are a log-in and four undefined ones a log-out; both are worth telling. A
  // token with the other three undefined is neither, and nor is a set with a blank string in it.
  return values.every((value) => value?.trim()) || values.every((value) => value === undefined);
}

/** In front, the lobby works with the latest balances. */
function useFocusUpdates() {
  const { store } = useDependencies();
  const isFocused = useIsFocused();
  // Compared by content, so a selector result that is rebuilt with equal values doesn't set off
  // another greeting.
  const wallet = useStateSelector(selectWalletUpdate, dequal);
  const { getLatestWalletBalances } = useCasinoWalletUpdate(tellLobby);
  const greet = useEffectEvent(() => {
    tellLobby(lobbyGainedFocus());
    store.dispatch({ type: CASINO_BALANCE_REFRESH_REQUEST });
    getLatestWalletBalances();
  });
  useEffect(() => {
    // `wallet` isn't read by `greet`; it is a dependency so that a changed wallet greets again
    // while the lobby is in front. Each greeting asks for fresh balances, and the round ends when
    // they come back equal.
    if (isFocused) greet();
  }, [isFocused, wallet]);
}

/** Hands an open lobby what a link asks for, once for each link: the same one may be followed again. */
function useLinksIntoLobby() {
  const { navigate } = useNavigation();
  const isFocused = useIsFocused();
  // `isModal` and `optionalRoute` are taken out, so a change in those alone isn't taken for a
  // link.
  const { isModal: _isModal, optionalRoute: _optionalRoute, ...asked } = useScreenRouteParams();
  // Begins with the params at mount, which belong to the launch and aren't sent again as an
  // update.
  const known = useRef(asked);
  const follow = useEffectEvent(() => {
    // Without focus `known` stays as it was, so a link that arrives then is still new when the
    // lobby comes back to the front.
    if (!isFocused || dequal(known.current, asked)) return;
    known.current = asked;
    // Empty params are remembered but not sent. After `{ category: 'slots' }` and then `{}`, the
    // same `{ category: 'slots' }` differs from `known` and is handed over again.
    if (Object.keys(asked).length === 0) return;
    tellLobby(updateCasinoLobby({ routeParams: asked }));
    navigate(RouteNames.CASINO);
  });
  // `asked` is a new object at each render, so this runs after every one; the comparison in
  // `follow` is what stops repeats.
  useEffect(() => follow(), [asked, isFocused]);
}

/** Keeps the open lobby in step with the app. */
export function useLobbyUpdates() {
  // A session in between is skipped, not stored: the lobby hears of it when a later change makes
  // it whole.
  useTellWhenChanged(selectSessionRecord, (session) => isWhole(session) && tellLobby(authUpdated(session)));
  useTellWhenChanged(selectSessionTimes, (times) => tellLobby(serverTimeUpdated(times)));
  useFocusUpdates();
  useLinksIntoLobby();
}
