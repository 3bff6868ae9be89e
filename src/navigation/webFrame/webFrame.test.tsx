/*
 * Checks the frame around the site's pages as a browser lays it out: the bottom bar, the header
 * with its search, login and logos, the banner about the app and the link to the casino.
 * renderFrame mounts the whole navigation with a login status, flags and configuration, while the
 * narrower tests mount one component through renderInApp. The address and the window size outlast
 * a test, so hooks around each test put them back. Several tests measure positions, which makes
 * the sizes handed in part of what they expect.
 */
import '#/config/platform/testPhoneBrowser';
import '#/testing/withPages';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { accountActions } from '#/account/model/accountSlice';
import { walletActions } from '#/account/model/walletsSlice';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { Flag } from '#/config/flags/flag';
import type { FlagValues } from '#/config/flags/flagTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import type { StaticConfig } from '#/config/staticConfig/staticConfigTypes';
import { goTo } from '#/testing/goTo';
import { renderInApp } from '#/testing/renderInApp';
import { rootReducer } from '#/app/store/rootReducer';
import { hideBalance } from '#/store/session';
import { handInParts } from '#/config/dependencies/appPart';
import { scrollToTopService } from '../tabs/scrollToTopService';
import { BottomNavigationAccountIcon } from '../tabs/BottomNavigationAccountIcon';
import { BottomNavigationBar } from './BottomNavigationBar';
import { XSellLinks } from './header/XSellLinks';
import type { NavigationItem } from './navigationItem';
import { formatBalanceIntoDollarFormat } from '#/store/session/walletBalance';
import { WebFrame } from './WebFrame';
import { getInitialState } from '#/store/preload/getInitialState';
import { WebNavigation } from './WebNavigation';

/**
 * Handed in for small and large screens alike, so an expected position doesn't depend on which set
 * the frame picks.
 */
const sizes = {
  bottomTabBarHeight: 80,
  smartAppBannerHeight: 84,
  topNavBarHeight: 56,
  xSellHeight: 40,
  alertBannerHeight: 44,
};
/**
 * With no earlier state the reducer gives the initial value of its slices. Tests spread this and
 * replace just the slice they are about.
 */
const start = rootReducer(undefined, { type: 'start' });
/**
 * An icon may be a function that is told whether its page is open, or a name. The function's text
 * lets a test read from the screen which tab is lit.
 */
const items: NavigationItem[] = [
  { label: 'Home', routeName: RouteNames.HOME, icon: (isActive) => <Text>{isActive ? 'house lit' : 'house'}</Text> },
  { label: 'Live Now', routeName: RouteNames.LIVE, icon: 'liveNow' },
];

function renderFrame(
  loginStatus: 'LOGGED_IN' | 'LOGGED_OUT' | 'INITIALISING',
  flags: FlagValues = {},
  config: StaticConfig = {},
  launchUrl?: string,
) {
  // The static configuration goes in through its context, but flags, sizes and the launch address
  // through the dependencies. What a test leaves out stays at no flags, an empty configuration and
  // no launch address.
  return renderInApp(
    <ConfigContext value={{ config: { static: config } }}>
      <WebNavigation items={items}>
        <Text>the page</Text>
      </WebNavigation>
    </ConfigContext>,
    {
      state: { ...start, account: { ...start.account, loginStatus } },
      dependencies: {
        config: { runtimeConfig: { launchUrl } },
        featureFlags: createTestFlags(flags),
        smallScreenStaticSizes: sizes,
        largeScreenStaticSizes: sizes,
      },
    },
  );
}

// Tests that go to another route would otherwise leave the next one there, and the lit tab and the
// canonical address depend on the route.
beforeEach(() => goTo(RouteNames.HOME));
afterEach(() => page.viewport(390, 844));

// The short form drops the cents of 12345.67 without rounding up to 12,346, yet keeps those of
// 9999.99. A balance that isn't known reads as zero.
test.each([
  [12345.67, true, '$12,345'],
  [12345.67, false, '$12,345.67'],
  [9999.99, true, '$9,999.99'],
  [undefined, true, '$0.00'],
])('a balance of %s, short: %s, reads %s', (balance, isCompact, text) => {
  expect(formatBalanceIntoDollarFormat(balance, isCompact)).toBe(text);
});

test('the account tab shows the balance as soon as there is one, unless the customer hides it', async () => {
  const { screen, store } = await renderInApp(<BottomNavigationAccountIcon focused />, { state: start });
  // Session details alone bring no balance. The absence of a dollar sign here shows that the tab
  // doesn't fill the gap with $0.00.
  store.dispatch(accountActions.setSessionDetails({ created: null }));
  expect(screen.getByText('$').query()).toBeNull();
  const wallet = { type: 'SPORTSBOOK_PLAYABLE', currency: 'USD', balance: 20.5 };
  store.dispatch(walletActions.setWallets({ coreAccountWallets: { SPORTSBOOK_PLAYABLE: wallet }, xSellWallets: {} }));
  await expect.element(screen.getByText('$20.50')).toBeVisible();
  store.dispatch(hideBalance(true));
  await expect.element(screen.getByText('$20.50')).not.toBeInTheDocument();
});

test('the bar leads to its pages, and to the top of the page that is open', async () => {
  handInParts({ QuickActionContainer: () => <Text>Place bet</Text> });
  const requests: string[] = [];
  // Subscribed before the click, so that the request the click sends is caught.
  const subscription = scrollToTopService.getScrollRequests().subscribe((name) => requests.push(name));
  const { screen, log, navigate } = await renderInApp(<BottomNavigationBar items={items} />, {
    dependencies: { smallScreenStaticSizes: sizes },
  });
  await expect.element(screen.getByText('Place bet')).toBeVisible();
  await screen.getByRole('link', { name: 'house lit' }).click();
  // The home page is already open, so one press does two things: it asks that page to scroll up
  // and still calls navigate.
  expect(requests).toEqual([RouteNames.HOME]);
  expect(navigate).toHaveBeenCalledExactlyOnceWith(RouteNames.HOME, {}, {});
  expect(log).toHaveBeenCalledExactlyOnceWith(
    EventNames.NAVIGATED_TO,
    expect.objectContaining({ eventLabel: 'home', module: 'mobile_bottom_nav' }),
  );
  // On these routes the bar takes its quick action away. The wait in each round makes sure that
  // the bar has followed the route before the next one is set.
  for (const betslip of [
    RouteNames.BETSLIP,
    RouteNames.COMBINED_RR_TEASERS,
    RouteNames.OBP_BETSLIP,
    RouteNames.EVENT_MODAL,
  ]) {
    goTo(betslip);
    await expect.element(screen.getByText('Place bet')).not.toBeInTheDocument();
  }
  // The loop ends on a route other than home, so the icon is no longer lit. Without exact, "house"
  // would also match "house lit".
  await expect.element(screen.getByText('house', { exact: true })).toBeVisible();
  subscription.unsubscribe();
});

test('the way to the betslip is in sight in a narrow window', async () => {
  handInParts({ QuickActionContainer: () => <Text>Place bet</Text> });
  const { screen } = await renderInApp(<WebFrame>{undefined}</WebFrame>, {
    state: start,
    dependencies: { featureFlags: createTestFlags({}), smallScreenStaticSizes: sizes, largeScreenStaticSizes: sizes },
  });
  // An element below the edge of the window still counts as visible, so this asks for the
  // viewport.
  await expect.element(screen.getByText('Place bet')).toBeInViewport();
});

// 1023 and 1024 lie on the two sides of the width at which the wording changes; 320 is the narrow
// end, where space is tightest.
test.each([
  [320, 'Join'],
  [1023, 'Join'],
  [1024, 'Join now'],
])('at a width of %i a guest finds the search and "%s" in sight', async (width, join) => {
  await page.viewport(width, 800);
  const { screen } = await renderFrame('LOGGED_OUT');
  // A loose match for "Join" would also accept "Join now" and hide a wrong wording.
  const button = screen.getByText(join, { exact: true });
  await expect.element(button).toBeVisible();
  // The right edge has to lie within the window, since a button that is partly cut off would still
  // pass as visible.
  expect(button.element().getBoundingClientRect().right).toBeLessThanOrEqual(width);
  await expect.element(screen.getByRole('link', { name: 'Search' })).toBeInViewport();
});

test('crawlers learn the one address of a page', async () => {
  // The tab is part of the route but must not reach the canonical address: the pattern ends right
  // after "golf", so anything appended fails.
  goTo(RouteNames.SPORT, { eventTypeName: 'golf', tab: 'majors' });
  await renderFrame('LOGGED_OUT');
  expect(document.querySelector('link[rel=canonical]')?.getAttribute('href')).toMatch(/example\/sports\/golf$/);
});

test('the page moves up when the customer dismisses the word about the app, for as long as they are logged in', async () => {
  const { screen, storage } = await renderFrame('LOGGED_IN');
  // A function, because the position has to be measured anew on each try while the layout settles.
  // At first it is 56 + 84 = 140, and without the banner 56.
  const topOfPage = () => screen.getByText('the page').element().getBoundingClientRect().top;
  expect(topOfPage()).toBe(sizes.topNavBarHeight + sizes.smartAppBannerHeight);
  // Turned, the phone has no room for it.
  await page.viewport(844, 390);
  await vi.waitFor(() => expect(topOfPage()).toBe(sizes.topNavBarHeight));
  // Back upright first, since the banner and its Close button have no room in the turned window.
  await page.viewport(390, 844);
  await screen.getByRole('button', { name: 'Close' }).click();
  await vi.waitFor(() => expect(topOfPage()).toBe(sizes.topNavBarHeight));
  // Builds the state a reload would start with from the same storage, which shows that the
  // dismissal outlives the page.
  const reload = getInitialState({ linkData: {} });
  expect(reload(storage, 'NJ', 'US', {}, null).session.isSmartAppBannerDismissed).toBe(true);
});

test("inside the fantasy app the header has no way to log in, unless the region's configuration wants one", async () => {
  // The first flag alone removes the login. With the second one too, the region's hideAuthButtons
  // decides, and here it is false, so the login returns.
  const inTab = { [Flag.ZEP_ENABLE_DFS_TAB_VIEW]: true };
  const configurable = { ...inTab, [Flag.ZEP_ENABLE_DFS_TAB_VIEW_CONFIG_SERVICE]: true };
  const config = { dfsTabView: { hideAuthButtons: false } };
  const hasLogin = async (flags: FlagValues) => {
    const { screen } = await renderFrame('LOGGED_OUT', flags, config, '/live?xsell=dfs');
    const isThere = screen.getByText('Log in').query() !== null;
    // Otherwise the next call would find the header of this one still in the document.
    await screen.unmount();
    return isThere;
  };
  expect([await hasLogin({}), await hasLogin(inTab), await hasLogin(configurable)]).toEqual([true, false, true]);
});

test('the customer is told that the casino takes the place of the site', async () => {
  const casino = { webLink: 'https://casino.example/', transfer: { into: { holdForMs: 60_000 } } };
  // Keyed by the region's code: the session's sportsbookRegion below has to be the same "PA" for
  // the casino's settings to be found.
  const states = { PA: { code: 'PA', name: 'Pennsylvania', version: '2', crossSell: { casino } } };
  const { screen, store } = await renderInApp(<XSellLinks />, {
    state: { static: { ...start.static, states }, session: { ...start.session, sportsbookRegion: 'PA' } },
  });
  await screen.getByRole('link', { name: 'Casino' }).click();
  // The press queues a dialog that carries the region's own casino settings, so the dialog can act
  // on them without looking them up.
  expect(store.getState().alert.dialogQueue).toMatchObject([
    { id: 'DIALOG_ID_TRANSFER_TO_CASINO', dialogData: { casinoSettings: casino } },
  ]);
});

/** Wider than the window, also at the height of the header. */
const logo = { 'url@1x': 'data:image/gif;base64,R0lGODlhAQABAAAAACw=', width: 2000, height: 100 };
const rgLogo = { imageEntity: { light: logo, dark: logo } };

// The partner's logo takes the place of the other one unless showBothLogosInHeader is set, and
// with the flag off neither appears, whatever is configured.
test.each([
  [true, { rgLogo }, ['Responsible Gaming']],
  [true, { rgLogo, partnerLogo: { imageEntity: logo } }, ['Brand partner of state']],
  [
    true,
    { rgLogo, partnerLogo: { imageEntity: logo }, showBothLogosInHeader: true },
    ['Brand partner of state', 'Responsible Gaming'],
  ],
  [false, { rgLogo, partnerLogo: { imageEntity: logo } }, []],
])("the region's logos stand beside the brand's (case %#)", async (areConfigured, stateLogos, expected) => {
  const { screen } = await renderFrame(
    'LOGGED_OUT',
    { [Flag.ZEP_ENABLE_RG_LOGO_SPORTSBOOK_CONFIG]: areConfigured },
    { stateLogos },
  );
  const names = ['Brand partner of state', 'Responsible Gaming'];
  // Filtering the fixed list of names gives a stable order to compare, so this checks which logos
  // are there and not how they are arranged.
  expect(names.filter((name) => screen.getByLabelText(name, { exact: true }).elements().length)).toEqual(expected);
  // The pictures claim a width of 2000, so the header has to shrink them for the join button to
  // stay inside the window.
  const { right } = screen.getByRole('link', { name: /^Join/ }).element().getBoundingClientRect();
  expect(right).toBeLessThanOrEqual(window.innerWidth);
});
