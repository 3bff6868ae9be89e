/*
 * Runs the floating button and the hub side by side in one app, with the casino's HTTP adapter
 * replaced by a prepared answer. Both read the same games and the same stored list, so a test can
 * act on one and see the effect on the other. `open` sets up a customer for whom the button shows,
 * and each situation changes one part of that. Stored values are read back after unmounting,
 * because leaving the hub is what has to settle them.
 */
import '#/shell/testAndroidShell';
import { Image } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { createTestFlags } from '#/config/flags/testFlags';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { casinoHttpClient } from '../games/casinoHttpClient';
import CasinoVantroHubScreen from './CasinoVantroHubScreen';
import { VantroHubFloatingButton } from './VantroHubFloatingButton';

/**
 * The reducer's own initial state, from which `open` changes just the fields that matter here.
 */
const start = rootReducer(undefined, { type: 'start' });
/**
 * One entry without a code, which has to be dropped, one that is complete, and one without a name
 * or picture.
 */
const items = [
  { displayName: 'Nowhere to be played' },
  { internalGameCode: 'roulette-vantro', displayName: 'Roulette', imageUrl: 'lost.png' },
  { internalGameCode: 'dice' },
];
// The answer is set anew before each test, as some tests replace the adapter.
beforeEach(() => {
  // A lost picture costs no game.
  vi.spyOn(Image, 'prefetch').mockRejectedValue(new Error('Not found'));
  answer(items);
});

/**
 * The games stand in the second block because `open` asks for 'first_variant', whose index is 1.
 * The first block is empty, so a wrong choice of block would leave no games.
 */
function answer(hubItems: readonly object[]) {
  const data = { extraProductContent: [{ items: [] }, { items: hubItems }] };
  casinoHttpClient.defaults.adapter = async (config) => ({ data, config, status: 200, statusText: '', headers: {} });
}

function open({ loginStatus = 'LOGGED_IN', hasCasino = true, value = 'casino_games', stored = {} } = {}) {
  return renderInApp(
    <OnlyScreen>
      <VantroHubFloatingButton />
      <CasinoVantroHubScreen />
    </OnlyScreen>,
    {
      state: {
        account: { ...start.account, loginStatus: loginStatus as typeof start.account.loginStatus },
        session: { ...start.session, sportsbookRegion: 'PA' },
        static: { ...start.static, states: { PA: { crossSell: hasCasino ? { casino: {} } : {} } } as never },
        geolocation: { ...start.geolocation, product: 'SB', status: 'Verified' } as never,
      },
      stored,
      dependencies: {
        region: 'PA',
        featureFlags: createTestFlags({
          [Multivariant.DRUMO_VANTRO_HUB_FLOATING_BUTTON]: { value, casinoVantroVariant: 'first_variant' },
          [Flag.DRUMO_VANTRO_HUB_NOTIFICATIONS]: true,
        }),
      },
    },
  );
}
/**
 * Matches the dot on the button as well as those in the hub.
 */
const newGames = /Notification Dot/;

test('the button starts the first game; the hub starts any, and what it has shown is no longer new', async () => {
  // Stored text that isn't a list has to count as nothing seen, so both games start out as new.
  const { screen, navigate, log, storage } = await open({ stored: { vantro_hub_seen_games_key: 'no list' } });
  await screen.getByRole('button', { name: 'Play Roulette' }).click();
  // The address has to end with the game's code. Roulette comes first because the entry before it
  // has no code.
  const quicklaunch = expect.stringMatching(/^https:\/\/launcher\..*\/roulette-vantro$/);
  expect(navigate.mock.lastCall?.slice(0, 2)).toEqual(['casino-partial-modal', { quicklaunch }]);
  // One on the floating button, and one for each of the two games in the hub.
  expect(screen.getByLabelText(newGames).elements()).toHaveLength(3);

  await screen.getByRole('button', { name: 'Title - Roulette' }).click();
  // The hub hands on the portrait flag too, and 'roulette-vantro' is among the games that have it.
  expect(navigate.mock.lastCall?.[1]).toEqual({ quicklaunch, shouldBeLockedInPortrait: true });
  await expect.poll(() => screen.getByLabelText(newGames).elements().length).toBe(2);
  await screen.getByRole('button', { name: 'Hide casino games' }).click({ position: { x: 5, y: 5 } });
  expect(navigate.mock.lastCall?.[0]).toBe('home');
  expect(log.mock.lastCall?.slice(0, 2)).toEqual(['Casino Vantro Closed', { module: 'casino_vantro' }]);
  await screen.unmount();
  expect(storage.getItem('vantro_hub_seen_games_key')).toBe('["roulette-vantro","dice"]');
});

// Each case breaks one condition: the session, the region's casino, the experiment's value or the
// customer's own setting.
test.each([
  { loginStatus: 'LOGGED_OUT' },
  { hasCasino: false },
  { value: '' },
  { stored: { 'casino/isHubButtonHidden': 'true' } },
])('there is no button with %o', async (situation) => {
  const { screen } = await open(situation);
  // Waiting for the hub first makes sure that the app has been drawn; otherwise the missing button
  // would prove nothing.
  await expect.element(screen.getByText('Casino Vantro Game')).toBeVisible();
  expect(screen.getByRole('button', { name: /Widget Button/ }).query()).toBeNull();
});

test('a hub that is closed before its games have come leaves those known that the customer has seen', async () => {
  // A promise that doesn't settle keeps the games loading, so the list is empty when the hub is
  // closed and must not overwrite the stored ids.
  casinoHttpClient.defaults.adapter = () => new Promise(() => undefined);
  const { screen, storage } = await open({ stored: { vantro_hub_seen_games_key: '["dice"]' } });
  await screen.unmount();
  expect(storage.getItem('vantro_hub_seen_games_key')).toBe('["dice"]');
});

test('a hub without a game that can be played says so', async () => {
  // Just the entry without a code is left, so the request succeeds with an empty list.
  answer(items.slice(0, 1));
  const { screen } = await open();
  await expect.element(screen.getByText('Casino games aren’t available right now.')).toBeVisible();
});
