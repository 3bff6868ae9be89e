/*
 * Mounts the native lobby view and joins both directions of its bridge. Hooks send changes in the
 * app to the lobby through `tellLobby`, and `onDispatchToApp` brings the lobby's events back to
 * `handleEvent`. Events that close the screen, open a game or open promotions are dealt with here;
 * the others go to `answer`. While `shouldIgnoreIncomingBridges` is true, incoming events are
 * dropped, and a location lost in that time is checked when the flag clears. The hooks' order in
 * the container matters, because effects of one component run in the order they are declared.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { selectProductGeolocationStatus } from '#/account/model/geolocationSelectors';
import { GeolocationStatus } from '#/account/model/geolocationSlice';
import { getLoginToken } from '#/account/model/userSelectors';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isAshkaroCasinoRegion } from '#/config/environment/regions';
import { Product } from '#/config/environment/product';
import { RouteNames } from '#/config/routes/routeNames';
import { getSessionAuthToken, getSportsbookRegion, isLoggedIn } from '#/config/session/sessionSelectors';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import type { CasinoViewEvent } from '../bridge/bridgeTypes';
import {
  casinoLobbyBridgeHandler as tellLobby,
  CasinoLobbyNativeBridgeContainer,
  loginCancelled,
} from '../bridge/casinoLobbyBridge';
import { useCasinoRequests } from '../bridge/useCasinoRequests';
import { useHandleGeoLocationChange } from '../bridge/useHandleGeoLocationChange';
import { useHandleShowHideGeoModalBridge } from '../bridge/useHandleShowHideGeoModalBridge';
import { useLogCasinoGeolocationStatusChange } from '../bridge/useLogCasinoGeolocationStatusChange';
import { generateGameData } from '../game/gameRequests';
import { useProductWhileOpen } from '../product/useProductWhileOpen';
import { useLaunchCasino, useLobbyUpdates } from './useLobbyUpdates';

/** A lobby that has seen a log-in mustn't wait for a session that came without what it needs. */
function useLoginCancelled() {
  const { store } = useDependencies();
  const isCustomer = useStateSelector(isLoggedIn);
  // Starts from the present value, so a customer who was already logged in when the lobby opened
  // doesn't count as a fresh log-in.
  const wasCustomer = useRef(isCustomer);
  useEffect(() => {
    const hasLoggedIn = isCustomer && !wasCustomer.current;
    // Updated on every run, so a log-out sets it back to false and the next log-in is judged
    // again.
    wasCustomer.current = isCustomer;
    const state = store.getState();
    // The tokens are read from the store at this moment and are no dependencies, so each log-in is
    // judged once. With just one of the two tokens there, the lobby is told that the log-in was
    // cancelled.
    if (hasLoggedIn && !(getSessionAuthToken(state) && getLoginToken(state))) tellLobby(loginCancelled());
  }, [isCustomer, store]);
}

function usePromotions() {
  const { navigate } = useNavigation();
  const { store } = useDependencies();
  // A promo code wins, and `displayCasinoOnly` is then left out: code 'A' opens the modal with `{
  // promoCode: 'A' }` alone. A missing or empty code falls through to the cross-sell page.
  return (promoCode: string | undefined, displayCasinoOnly: boolean | undefined) => {
    if (promoCode) return navigate(RouteNames.PROMOTIONS_IN_MODAL, { promoCode });
    // Read when the function is called, so a region that changed after the last render still
    // counts.
    const isPartners = isAshkaroCasinoRegion(getSportsbookRegion(store.getState()));
    const pathAddition = isPartners ? 'ashkaroxsell' : 'xsell';
    return navigate(RouteNames.PROMOTIONS_IN_MODAL, { pathAddition, displayCasinoOnly });
  };
}

const selectStatus = selectProductGeolocationStatus(Product.CASINO);

/** A lobby asks only once for the location that it has lost: who didn't listen then makes up for it. */
function useMissedLocationRequest(isListening: boolean, checkLocation: () => void) {
  const { store } = useDependencies();
  // An effect event sees the newest `checkLocation` without being a dependency. The container
  // passes a new arrow function at each render, which would otherwise run the effect each time.
  const catchUp = useEffectEvent(() => {
    if (selectStatus(store.getState()) === GeolocationStatus.Invalidated) checkLocation();
  });
  // Also runs on mount, so a lobby that listens from the start checks a location that is already
  // invalidated.
  useEffect(() => {
    if (isListening) catchUp();
  }, [isListening]);
}

/** The shell's view of the lobby, kept in step with the app. */
export function CasinoLobbyContainer({ shouldIgnoreIncomingBridges }: { shouldIgnoreIncomingBridges: boolean }) {
  const { router } = useDependencies();
  const { navigate } = useNavigation();
  const routeKey = useScreenRouteKey();
  const answer = useCasinoRequests();
  const openPromotions = usePromotions();

  // The change of product forgets the location, with which the lobby is launched.
  useLaunchCasino();
  useProductWhileOpen(Product.CASINO);
  // Stays below `useLaunchCasino`: the focus greeting is sent from a mount effect, and it must
  // reach the lobby after the launch does.
  useLobbyUpdates();
  useLoginCancelled();
  useHandleShowHideGeoModalBridge(tellLobby);
  useLogCasinoGeolocationStatusChange();
  const { setLoginFlowTriggered } = useHandleGeoLocationChange(tellLobby);
  // The flag is inverted here, since listening is the opposite of ignoring. The catch-up goes
  // through `answer` as if the lobby had sent the event itself, so both requests take the same
  // path.
  useMissedLocationRequest(!shouldIgnoreIncomingBridges, () => answer({ type: 'CASINO_ON_TRIGGER_GEOLOCATION' }));

  function handleEvent(event: CasinoViewEvent) {
    switch (event.type) {
      case 'CASINO_ON_EXIT_FROM_NATIVE':
        return router.closeScreen(routeKey);
      case 'CASINO_ON_LAUNCH_GAME_WINDOW':
        // The payload is reduced to route params: `{ payloadGame: { gameUrl } }` arrives at the
        // game screen as `{ gameUrl }`.
        return navigate(RouteNames.CASINO_GAME, generateGameData(event.payload));
      case 'CASINO_ON_LOGIN':
        // Marked before the answer opens the log-in, so the location hook knows of the flow by the
        // time the session changes.
        setLoginFlowTriggered();
        return answer(event);
      case 'CASINO_ON_OPEN_PROMOTIONS':
        return openPromotions(event.payload.promoCode, event.payload.displayCasinoOnly);
      default:
        return answer(event);
    }
  }
  return (
    <CasinoLobbyNativeBridgeContainer
      style={{ flex: 1 }}
      onDispatchToApp={({ nativeEvent }) => {
        // Dropped events aren't queued. Of what is lost here, the location request alone is made
        // up for later.
        if (!shouldIgnoreIncomingBridges) handleEvent(nativeEvent);
      }}
    />
  );
}
