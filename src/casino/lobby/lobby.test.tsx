/*
 * Renders the whole lobby screen against a fake native view and checks both directions of the
 * bridge. `told` collects each action that the app sends to native, while `send` plays an event
 * from native through the view's latest props. `openLobby` builds the store for one region, with
 * fakes for the router and the location check, and returns once the view has been rendered. Most
 * cases turn on timing: what is sent first and last, and what happens while the transfer into the
 * casino holds the lobby back.
 */
import '#/shell/testAndroidShell';
import { NativeModules } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { goTo } from '#/testing/goTo';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import type { BridgeAction, CasinoViewEvent } from '../bridge/bridgeTypes';
import type { BridgeContainerProps } from '../bridge/createNativeBridgeContainer';
import { XSELL_BALANCE_REFRESH_REQUEST } from '../model/balanceActions';
import CasinoLobbyScreen from './CasinoLobbyScreen';

/**
 * Stands in for the native component. It draws nothing, but the mock keeps the props of each
 * render, and these hold the callback through which native speaks to the app.
 */
const view = vi.fn<(props: BridgeContainerProps<CasinoViewEvent>) => null>(() => null);
/**
 * Tests replace this array to forget earlier actions. The fake `dispatchToNative` looks the
 * variable up at each call, so it writes to the new array.
 */
let told: BridgeAction[] = [];
Object.assign(NativeModules, {
  NativeViews: { CasinoContainerView: view },
  CasinoContainerView: { dispatchToNative: (action: BridgeAction) => void told.push(action) },
});
beforeEach(() => {
  told = [];
  view.mockClear();
  // The route outlives a test. When a lobby closes, the product only returns to the sportsbook if
  // the current route isn't another casino screen, so a route left over from the quick-launch test
  // would change the result.
  goTo('home');
});

/**
 * An unknown action on an undefined state gives the reducers' initial values, which the tests
 * spread and then override in part.
 */
const start = rootReducer(undefined, { type: 'start' });
const typesOf = (actions: readonly BridgeAction[]) => actions.map(({ type }) => type);

/**
 * The default location check, which succeeds at once, for tests that aren't about location.
 */
const anywhere = { triggerGeolocation: async () => ({ isSuccess: true }) };

/**
 * `msInto` is how long the transfer holds the customer on the way in. At the default of 0 the
 * lobby soon listens; a larger number keeps it deaf for that time.
 */
async function openLobby({ region = 'PA', msInto = 0, geolocationManager = anywhere } = {}) {
  const casino = { transfer: { into: { holdForMs: msInto } } };
  const states = { [region]: { code: region, name: region, version: '2', crossSell: { casino } } };
  const closeScreen = vi.fn();
  const navigate = vi.fn();
  const app = await renderInApp(
    <OnlyScreen name="casino" params={{ category: 'slots', isModal: true }}>
      <CasinoLobbyScreen />
    </OnlyScreen>,
    {
      state: {
        static: { ...start.static, dataLoading: false, states },
        session: { ...start.session, sportsbookRegion: region },
      },
      dependencies: {
        featureFlags: createTestFlags(),
        config: { runtimeConfig: { amplitudeDeviceId: 'device' } },
        router: { closeScreen, router: { navigate } },
        geolocationManager,
      },
    },
  );
  // `send` needs the props of at least one render, so the helper waits for the first.
  await vi.waitFor(() => expect(view).toHaveBeenCalled());
  // Takes the last call's props each time, because `onDispatchToApp` closes over the ignore flag
  // of its own render.
  const send = (nativeEvent: CasinoViewEvent) => view.mock.lastCall?.[0].onDispatchToApp({ nativeEvent });
  // Gives the route name and params of the latest navigation, or undefined if there was none.
  return { ...app, send, closeScreen, opened: () => navigate.mock.lastCall?.slice(0, 2) };
}

test('the lobby is launched before it hears anything else, and ended as the last', async () => {
  const { store, screen } = await openLobby();
  // The index matters: the launch has to be the very first action, ahead of what the change of
  // product and the focus greeting send.
  expect(told[0]).toMatchObject({
    type: 'CASINO_LAUNCH_CASINO_IN_REGION',
    payload: { sportsbookRegion: 'PA', environment: 'prod', category: 'slots', amplitudeDeviceId: 'device' },
  });
  expect(store.getState().appState.currentProduct).toBe('CASINO');
  // Forgets the launch, so the checks below see just what the user details cause.
  told = [];
  // The rest of the session is still on its way.
  store.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
  // Waiting for the wallet update first gives the next line its meaning: the change has reached
  // the lobby by then, and the session was still held back because only the user ID was set.
  await vi.waitFor(() => expect(typesOf(told)).toContain('CASINO_WALLET_UPDATE'));
  expect(typesOf(told)).not.toContain('CASINO_AUTH_DETAILS_UPDATED');
  const askForBalances = vi.fn();
  // Subscribed before the unmount, since the refresh is dispatched by the closing screen itself.
  store.observe(XSELL_BALANCE_REFRESH_REQUEST).subscribe(askForBalances);
  await screen.unmount();
  // Losing focus has to come before the exit; the cleanups run in the order in which
  // `useLaunchCasino` declares its effects.
  expect(typesOf(told).slice(-2)).toEqual(['CASINO_LOBBY_LOST_FOCUS', 'CASINO_CASINO_EXIT']);
  expect(store.getState().appState.currentProduct).toBe('SB');
  expect(askForBalances).toHaveBeenCalledOnce();
});

test('where the region has no casino, the page says so', async () => {
  // The region is known, but its `crossSell` has no `casino` entry.
  const states = { KY: { code: 'KY', name: 'Kentucky', version: '2', crossSell: {} } };
  const { screen } = await renderInApp(
    <OnlyScreen>
      <CasinoLobbyScreen />
    </OnlyScreen>,
    {
      state: {
        static: { ...start.static, dataLoading: false, states },
        session: { ...start.session, sportsbookRegion: 'KY' },
      },
      dependencies: { featureFlags: createTestFlags() },
    },
  );
  await expect.element(screen.getByText('Casino isn’t available in your area.')).toBeVisible();
  // The native view must never have been rendered, not merely be hidden behind the message.
  expect(view).not.toHaveBeenCalled();
});

test('a log-in that gives only half a session is over for the lobby', async () => {
  const { store, send, opened } = await openLobby();
  send({ type: 'CASINO_ON_LOGIN' });
  expect(opened()).toEqual(['login']);
  // The session token arrives without the rest, so the customer counts as logged in while one of
  // the two required tokens is missing.
  store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  await expect.poll(() => typesOf(told)).toContain('CASINO_LOGIN_CANCELLED');
});

test('who goes from the lobby straight into a game stays in the casino', async () => {
  const { store, screen } = await openLobby();
  // Set before the unmount, because the closing screen reads the current route shortly afterwards
  // to see whether another casino screen follows.
  goTo('casino-ql-game');
  await screen.unmount();
  expect(store.getState().appState.currentProduct).toBe('CASINO');
});

// Each row holds the region, the event from native, and the route with its params. Rows two and
// three differ in the promo code alone, which shows that it displaces the other params; the last
// row shows the partner region's own path.
test.each<[string, CasinoViewEvent, unknown[]]>([
  [
    'PA',
    { type: 'CASINO_ON_LAUNCH_GAME_WINDOW', payload: { payloadGame: { gameUrl: 'https://x' } } },
    ['casino-game', { gameUrl: 'https://x' }],
  ],
  [
    'PA',
    { type: 'CASINO_ON_OPEN_PROMOTIONS', payload: { promoCode: 'A', displayCasinoOnly: true } },
    ['promotions-in-modal', { promoCode: 'A' }],
  ],
  [
    'PA',
    { type: 'CASINO_ON_OPEN_PROMOTIONS', payload: { displayCasinoOnly: true } },
    ['promotions-in-modal', { pathAddition: 'xsell', displayCasinoOnly: true }],
  ],
  [
    'CT',
    { type: 'CASINO_ON_OPEN_PROMOTIONS', payload: {} },
    ['promotions-in-modal', { pathAddition: 'ashkaroxsell', displayCasinoOnly: undefined }],
  ],
])('in %s the lobby’s %o opens %o', async (region, event, expected) => {
  const { send, opened } = await openLobby({ region });
  send(event);
  expect(opened()).toEqual(expected);
});

test('a location that is lost while the customer is on the way in is checked again when they are there', async () => {
  const triggerGeolocation = vi.fn(async () => ({ isSuccess: true }));
  // Half a second is long enough for the dispatches and the event below to fall within the hold.
  const { store, send } = await openLobby({ msInto: 500, geolocationManager: { triggerGeolocation } });
  // The customer logs in after the lobby has opened. The change of product happened without a
  // customer and so asked for no check, which leaves the catch-up as the source of the single call
  // counted at the end.
  store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  store.dispatch(accountActions.setUserDetails({ userId: 'ann' }));
  store.dispatch(geolocationActions.locationInvalidated({ product: 'CASINO', invalidatedForReason: 'moved' }));
  // Dropped, as the lobby isn't listening yet. The location stays invalidated in the store, and
  // that is what the catch-up goes by.
  send({ type: 'CASINO_ON_TRIGGER_GEOLOCATION' });
  expect(triggerGeolocation).not.toHaveBeenCalled();
  await expect.poll(() => triggerGeolocation.mock.calls.length).toBe(1);
});

test('while the customer is on the way in, the lobby is not answered', async () => {
  // A minute outlasts the test, so the lobby never begins to listen.
  const { send, closeScreen } = await openLobby({ msInto: 60_000 });
  send({ type: 'CASINO_ON_EXIT_FROM_NATIVE' });
  expect(closeScreen).not.toHaveBeenCalled();
});
