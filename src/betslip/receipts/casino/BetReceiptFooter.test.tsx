/*
 * Runs the footer inside the app's test setup, with the casino's HTTP adapter replaced by a mock
 * that counts requests. The tests follow a game press and the return from it, the closing of the
 * module and its end, and the customers who get nothing. openReceipt builds each case from
 * defaults under which the games show, so a test names only what differs.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { casinoHttpClient } from '#/casino/games/casinoHttpClient';
import { rootReducer } from '#/app/store/rootReducer';
import { Multivariant } from '#/config/flags/multivariant';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import { goTo } from '#/testing/goTo';
import { renderInApp } from '#/testing/renderInApp';
import { BetReceiptFooter } from './BetReceiptFooter';

/**
 * Running the reducer on undefined yields the default state, of which openReceipt replaces just
 * the session token.
 */
const start = rootReducer(undefined, { type: 'start' });
const experiment = Multivariant.SOLVA_ENABLE_RECENTLY_PLAYED_CASINO_MODULE;
const games = ['a', 'b', 'c', 'd'].map((id) => ({ gameUid: `game-${id}` }));
const ask = vi.fn();
beforeEach(() => {
  // The reset also clears earlier calls, without which the request counts below would add up over
  // the tests.
  ask.mockReset().mockImplementation(async (config) => ({ data: games, config, status: 200, headers: {} }));
  casinoHttpClient.defaults.adapter = ask;
});

function openReceipt({ token = 'token', hasCasino = true, hasGames = true, stored = {} } = {}) {
  // The route is set before rendering because the footer reads the previous one at once. Coming
  // from the betslip, it starts as not back from the casino.
  goTo(RouteNames.BET_PLACEMENT, {}, { from: RouteNames.BETSLIP });
  return renderInApp(
    <ConfigContext value={{ config: { static: { recentlyPlayedCasino: hasCasino } } }}>
      <BetReceiptFooter />
    </ConfigContext>,
    {
      state: { account: { ...start.account, session: { ...start.account.session, token } } },
      stored,
      dependencies: {
        featureFlags: createTestFlags({ [experiment]: { value: 'recently_played' }, PLIM_ENABLE_CASINO_UM: hasGames }),
        region: 'PA',
      },
    },
  );
}
const title = 'Recently Played';

test('a game opens and is reported; who comes back from it sees what they have played since', async () => {
  const { screen, navigate, log } = await openReceipt();
  await screen.getByRole('button', { name: 'Game B' }).click();
  const quicklaunch = 'https://launcher.casino.quorvel.example/game-b';
  // Only the route and its parameters are compared; further arguments of navigate are left open.
  expect(navigate.mock.lastCall?.slice(0, 2)).toEqual([RouteNames.CASINO_QL_GAME, { quicklaunch }]);
  expect(log).toHaveBeenCalledExactlyOnceWith('Bet Receipt Cta Clicked', {
    EventCategory: 'sportsbook',
    EventLabel: 'game b',
    Module: 'bet_receipt_xsell_recently_played',
  });
  // The receipt stays mounted on the way out. The previous route is now the receipt's own, so no
  // new request is due.
  goTo(RouteNames.CASINO_QL_GAME, {}, { from: RouteNames.BET_PLACEMENT });
  expect(ask).toHaveBeenCalledTimes(1);
  // Now the previous route is a casino one, which gives the games a new key and mounts them
  // afresh, and so they ask a second time.
  goTo(RouteNames.BET_PLACEMENT, {}, { from: RouteNames.CASINO_QL_GAME });
  await vi.waitFor(() => expect(ask).toHaveBeenCalledTimes(2));
});

test('once closed, the games stay away for a day', async () => {
  const first = await openReceipt();
  await first.screen.getByRole('button', { name: 'Hide casino games' }).click();
  await expect.element(first.screen.getByText(title)).not.toBeInTheDocument();
  expect(first.log.mock.lastCall?.[0]).toBe('Bet Receipt Xsell Module Closed');
  const key = 'RECENTLY_PLAYED_CASINO_MODULE';
  // Milliseconds left, divided by those of an hour, give the hours. One decimal of closeness
  // allows about three minutes for the test to run.
  const hiddenForHours = (Number(first.storage.getItem(key)) - Date.now()) / 3_600_000;
  expect(hiddenForHours).toBeCloseTo(24, 1);

  // The value the first receipt wrote is handed to a second one, as if the customer had opened
  // another receipt.
  const next = await openReceipt({ stored: { [key]: first.storage.getItem(key) } });
  expect(next.screen.getByText(title).query()).toBeNull();
  // A time one millisecond ago is over, and a text that is no number becomes NaN, which is greater
  // than nothing. Both let the games show.
  for (const passed of [String(Date.now() - 1), 'no number']) {
    const later = await openReceipt({ stored: { [key]: passed } });
    await expect.element(later.screen.getByText(title)).toBeVisible();
    await later.screen.unmount();
  }
});

// Each case switches off one condition and leaves the others on, so each is shown to be enough to
// hide the games.
test.each([{ token: '' }, { hasCasino: false }, { hasGames: false }])('not for everybody: %o', async (customer) => {
  const { screen } = await openReceipt(customer);
  expect(screen.container.textContent).toBe('');
  // Hiding must also spare the request, which is why the footer returns before it mounts the
  // games.
  expect(ask).not.toHaveBeenCalled();
});
