import type { UnknownAction } from '@reduxjs/toolkit';
import { NativeModules } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { walletActions } from '#/account/model/walletsSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import { alertActions } from '#/navigation/model/alertSlice';
import { appStateActions } from '#/navigation/model/appStateSlice';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import type { BridgeAction, CasinoViewEvent } from '../bridge/bridgeTypes';
import type { BridgeContainerProps } from '../bridge/createNativeBridgeContainer';
import { CasinoGameScreen } from './CasinoGameScreen';

const view = vi.fn<(props: BridgeContainerProps<CasinoViewEvent>) => null>(() => null);
let told: BridgeAction[] = [];
Object.assign(NativeModules, {
  NativeViews: { CasinoDefaultGameView: view },
  CasinoDefaultGameView: { dispatchToNative: (action: BridgeAction) => void told.push(action) },
});
beforeEach(() => void (told = []));

const jwt = `.${btoa(JSON.stringify({ ipAddress: '10.0.0.1' }))}.`;
const product = 'CASINO';
const gameUrl = 'https://launcher.casino.quorvel.example/dice';

async function openGame(params: object = { gameUrl }, coreWebviewTrustedDomains?: readonly string[]) {
  const onExitGame = vi.fn();
  const steps: string[] = [];
  const router = {
    closeScreen: (key: string) => steps.push(`close ${key}`),
    router: { navigate: (name: string) => steps.push(`open ${name}`) },
  };
  const featureFlags = createTestFlags({ PLIM_CLOSE_CASINO_GAME_ON_SESSION_TIMEOUT_ALERT_DISMISS: true });
  const app = await renderInApp(
    <ConfigContext value={{ config: { static: { coreWebviewTrustedDomains } } }}>
      <OnlyScreen name="casino-game" params={params}>
        <CasinoGameScreen onExitGame={onExitGame} />
      </OnlyScreen>
    </ConfigContext>,
    { dependencies: { featureFlags, router } },
  );
  await vi.waitFor(() => expect(told).not.toEqual([]));
  const send = (nativeEvent: CasinoViewEvent) => view.mock.lastCall?.[0].onDispatchToApp({ nativeEvent });
  return { ...app, onExitGame, send, steps };
}

const session = { authToken: 'token', loginToken: undefined, userId: 'ann', sessionId: 'one' };
const wallet = { type: 'CASINO_PLAYABLE', currency: 'USD', balance: 5 };
const setWallets = () =>
  walletActions.setWallets({ coreAccountWallets: { CASINO_PLAYABLE: { ...wallet } }, xSellWallets: {} });

/** One after the other, on one page. */
const story: readonly [string, UnknownAction, readonly object[]][] = [
  [
    'a customer is known',
    accountActions.setUserDetails({ userId: 'ann' }),
    [
      { type: 'CASINO_GAME_ON_TOKENS_REFRESH', payload: { userId: 'ann' } },
      {
        type: 'CASINO_WALLET_UPDATE',
        payload: { userDetails: { userId: 'ann', username: '', hasDeposited: false, email: '' } },
      },
    ],
  ],
  [
    'and their session',
    accountActions.setSessionDetails({ token: 'token', sessionId: 'one', created: new Date(7) }),
    [{ type: 'CASINO_GAME_ON_TOKENS_REFRESH', payload: session }],
  ],
  ['the location is checked', geolocationActions.locationInProgress({ product, renewal: false }), []],
  [
    'and good: the game starts',
    geolocationActions.locationPassed({ product, jwt }),
    [
      {
        type: 'CASINO_GEOLOCATION_TOKEN_UPDATED',
        payload: { geolocationData: { ipAddress: '10.0.0.1', geoToken: jwt } },
      },
      { type: 'CASINO_HIDE_GEOCOMPLY_MODAL' },
      {
        type: 'CASINO_GAME_ON_LAUNCH',
        payload: {
          environment: 'prod',
          ipAddress: '10.0.0.1',
          createdDate: 7,
          ...session,
          uri: gameUrl,
          isQuickLaunch: false,
        },
      },
    ],
  ],
  [
    'there is money',
    setWallets(),
    [{ type: 'CASINO_WALLET_UPDATE', payload: { walletBalances: { CASINO_PLAYABLE: 5 } } }],
  ],
  ['just as much', setWallets(), []],
  ['the phone asks something', appStateActions.updateAppState('inactive'), []],
  ['the app is left', appStateActions.updateAppState('background'), [{ type: 'CASINO_GAME_ON_PAUSE' }]],
  ['and opened again', appStateActions.updateAppState('active'), [{ type: 'CASINO_GAME_ON_RESUME' }]],
  [
    'the location is renewed',
    geolocationActions.locationInProgress({ product, renewal: true }),
    [{ type: 'CASINO_SHOW_GEOCOMPLY_MODAL' }],
  ],
  ['and still good', geolocationActions.locationPassed({ product, jwt }), [{ type: 'CASINO_HIDE_GEOCOMPLY_MODAL' }]],
  [
    'it is lost',
    geolocationActions.locationInvalidated({ product, invalidatedForReason: 'moved' }),
    [{ type: 'CASINO_ON_INVALIDATE_GEOLOCATION', payload: { invalidation: 'moved' } }],
  ],
  [
    'for good',
    geolocationActions.locationErrored({ product, errors: [] }),
    [{ type: 'CASINO_GEOLOCATION_TOKEN_UPDATED', payload: { geolocationData: { geoToken: undefined } } }],
  ],
  [
    'the session ends',
    accountActions.logout(),
    [
      {
        type: 'CASINO_GAME_ON_TOKENS_REFRESH',
        payload: { authToken: undefined, userId: undefined, sessionId: undefined },
      },
      { type: 'CASINO_WALLET_UPDATE', payload: { userDetails: { userId: '' } } },
    ],
  ],
];

test('a game hears of all that changes for its customer, and of nothing else', async () => {
  const { store } = await openGame();
  for (const [what, action, expected] of story) {
    told = [];
    store.dispatch(action);
    // What is told too much would come as soon as the rest.
    await new Promise((resolve) => setTimeout(resolve, 30));
    expect(told, what).toMatchObject(expected);
  }
});

test('no stranger’s page is started as a game, which would get the customer’s session', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const { store } = await openGame({ quicklaunch: 'https://evil.example/dice' });
  store.dispatch(geolocationActions.locationPassed({ product, jwt }));
  await expect.poll(() => told.map(({ type }) => type)).toContain('CASINO_HIDE_GEOCOMPLY_MODAL');
  expect(told.map(({ type }) => type)).not.toContain('CASINO_GAME_ON_LAUNCH');
  warn.mockRestore();
});

test('a game starts on a host that only the region’s configuration names', async () => {
  const { store } = await openGame({ gameUrl: 'https://games.partner.example/dice' }, ['partner.example']);
  store.dispatch(geolocationActions.locationPassed({ product, jwt }));
  await expect.poll(() => told.map(({ type }) => type)).toContain('CASINO_GAME_ON_LAUNCH');
});

test('play stands still behind a dialog while the location is renewed; from there the game can be left for the lobby', async () => {
  const { store, screen, steps } = await openGame();
  const dialog = screen.getByText('Just a moment');
  const renew = () => store.dispatch(geolocationActions.locationInProgress({ product, renewal: true }));
  renew();
  await expect.element(dialog).toBeVisible();
  store.dispatch(geolocationActions.locationPassed({ product, jwt }));
  await expect.element(dialog).not.toBeInTheDocument();
  renew();
  await screen.getByRole('button', { name: 'Dismiss and return to Casino lobby' }).click();
  // The other way round, the game's end would take the customer out of the casino.
  expect(steps).toEqual([expect.stringMatching(/^close casino-game-/), 'open casino']);
});

test('a game hears once that it is over, whichever way it ends', async () => {
  const exits = () => told.filter(({ type }) => type === 'CASINO_GAME_ON_EXIT');
  const first = await openGame();
  first.send({ type: 'CASINO_ON_EXIT_FROM_NATIVE' });
  expect(first.onExitGame).toHaveBeenCalledOnce();
  expect(exits()).toHaveLength(1);
  await first.screen.unmount();
  expect(exits()).toHaveLength(1);

  const second = await openGame();
  second.store.dispatch(alertActions.actionAlert({ dialogId: 'DIALOG_ID_SESSION_TIMEOUT', buttonId: 'neutral' }));
  expect(second.onExitGame).toHaveBeenCalledOnce();
  await second.screen.unmount();
  expect(exits()).toHaveLength(2);
});

test.each([
  [{ gameUrl }, 'FREE'],
  [{ gameUrl, shouldBeLockedInPortrait: true }, 'PORTRAIT'],
  [{ gameUrl: `${gameUrl}?RGI=Incentive_Games`, shouldBeLockedInPortrait: false }, 'PORTRAIT'],
])('the game of %o lets the screen turn: %s', async (params, rotation) => {
  const { store, screen } = await openGame(params);
  expect(store.getState().appState.screenRotation).toBe(rotation);
  await screen.unmount();
  expect(store.getState().appState.screenRotation).toBe('PORTRAIT');
});
