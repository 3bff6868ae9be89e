/*
 * Checks the screen options that the app's pages produce: titles, header buttons and presentation.
 * The real pages are registered once for the module, and optionsOf then asks the route factory for
 * a page's options as a navigator would, with a small fake navigation object. Most checks compare
 * the returned options directly; the close button is rendered and clicked. Feature flags are
 * shared state, so they are put back after each test.
 */
import { isValidElement, type ReactNode } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { handInParts } from '#/config/dependencies/appPart';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import addScreenRoutes from '#/navigation/routes/addScreenRoutes';
import { createAppRouting } from '#/navigation/stacks/appRouting';
import { routeFactory } from '#/navigation/stacks/routeFactory';
import { pages } from './pages';

/**
 * Two sets of route names that stand for where a page is opened: inside a tab or in the stack over
 * the tabs. Pages learn which one through navigation.getState().
 */
const tabStack = [RouteNames.HOME, RouteNames.EVENT];
const mainStack = [RouteNames.MAIN, RouteNames.SEARCH];

interface Options {
  [option: string]: unknown;
  headerTitle?: () => ReactNode;
  headerRight?: () => ReactNode;
}

const pop = vi.fn();
// Runs in this order for the whole module: hand in the pages, create the routing, add the screens
// to it. Every test reads from this one routing object.
handInParts({ pages });
const routing = createAppRouting();
addScreenRoutes(routing);

/**
 * A page's options may be a plain object or a function of route and navigation; both come out as
 * an object. Function options are worked out anew on each call, so a test can change a flag and
 * ask again.
 */
function optionsOf(name: RouteName, params?: object, routeNames: readonly string[] = mainStack): Options {
  const config = routeFactory(routing).getOptionsFor(name);
  const navigation = { pop, getState: () => ({ routeNames }) };
  return (typeof config === 'function' ? config({ route: { name, params }, navigation }) : config) as Options;
}

afterEach(() => createTestFlags());
// afterEach acts only once a test has ended, so the first test needs this call to start from the
// default flags.
createTestFlags();

const { SPORT, COMPETITION, CUSTOM_CMS_PAGE, WEB_VIEW_MODAL, CASINO, PROMOTIONS_IN_MODAL, QUICK_DEPOSIT } = RouteNames;

// Some rows fix less obvious rules. Only the first hyphen becomes a space, so "a-b-c" gives "A
// B-c". A nextScreenTitle wins even when it is empty, which turns "Premier League" into no title.
// A uri that is a number leaves the header shown.
test.each([
  [SPORT, { eventTypeName: 'american-football' }, { title: 'American Football' }],
  [SPORT, { eventTypeName: 'a-b-c' }, { title: 'A B-c' }],
  [SPORT, undefined, { title: '' }],
  [COMPETITION, { competitionName: 'premier-league' }, { title: 'Premier League' }],
  [COMPETITION, { competitionName: 'premier-league', nextScreenTitle: '' }, { title: '' }],
  [CUSTOM_CMS_PAGE, { customPageId: 'nfl', nextScreenTitle: 'NFL' }, { title: 'NFL' }],
  [CUSTOM_CMS_PAGE, { customPageId: 'nfl' }, { title: '' }],
  [WEB_VIEW_MODAL, { title: 'Rules', uri: 'https://x.example/?a=1&QVHideNativeHeaders=TRUE' }, { headerShown: false }],
  [WEB_VIEW_MODAL, { uri: 'https://x.example/?qvhidenativeheaders=1' }, { title: '', headerShown: true }],
  [WEB_VIEW_MODAL, { uri: 7 }, { headerShown: true }],
  [CASINO, { quicklaunch: true }, { headerShown: false, presentation: 'fullScreenModal' }],
  [CASINO, undefined, { title: 'Casino', headerShown: true, presentation: 'fullScreenModal' }],
  [PROMOTIONS_IN_MODAL, { promoCode: 'SUMMER' }, { title: 'Promotion' }],
  [PROMOTIONS_IN_MODAL, undefined, { title: 'Rewards' }],
  [RouteNames.TERMS, { title: 'Terms of Use' }, { title: 'Terms of Use' }],
  [RouteNames.SELECT_REGION, undefined, { title: '', headerRight: expect.any(Function) }],
])('%s opened with %j', (name, params, expected) => {
  // toMatchObject compares only the options that a row lists, so a page may set others without
  // breaking the row.
  expect(optionsOf(name, params)).toMatchObject(expected);
});

test('a game opens within each tab that shows games, so that back leads to where it was found', () => {
  const { HOME_TAB, EXPLORE_TAB, ALL_SPORTS_TAB, LIVE_NOW_TAB, MY_BETS_TAB } = RouteNames;
  const tabs = [HOME_TAB, EXPLORE_TAB, ALL_SPORTS_TAB, LIVE_NOW_TAB, MY_BETS_TAB];
  // The order of the tabs doesn't matter, and the page may belong to further ones.
  expect(pages[RouteNames.EVENT].tabs).toEqual(expect.arrayContaining(tabs));
});

test('an event without a number in its address has no title', () => {
  const params = { competitionName: 'nba', eventName: 'heat-v-nets' };
  expect(optionsOf(RouteNames.EVENT, params, tabStack).headerTitle).toBeUndefined();
  expect(optionsOf(RouteNames.EVENT, { ...params, eventName: 'heat-v-nets-12' }, tabStack).headerTitle).toBeDefined();
});

test.each([RouteNames.REFER, RouteNames.EXPLORE, RouteNames.PROMOTIONS, RouteNames.PROMOTION_DETAILS])(
  '%s has a button to close it over the tabs only',
  async (name) => {
    // A page without headerRight renders an empty fragment here, which also counts as having no
    // button. query() gives null for a missing element where other lookups would throw.
    const inTab = await renderInApp(<>{optionsOf(name, undefined, tabStack).headerRight?.()}</>);
    expect(inTab.screen.getByRole('button').query()).toBeNull();
    const overTabs = await renderInApp(<>{optionsOf(name).headerRight?.()}</>);
    await overTabs.screen.getByRole('button', { name: 'Close modal window' }).click();
    expect(pop).toHaveBeenCalled();
  },
);

test('racing has a title until the product itself, which brings its own, can be opened', () => {
  expect(optionsOf(RouteNames.RACING).title).toBe('Horse Racing');
  createTestFlags({ [Flag.VORN_ENABLE_RACING_ANDROID]: true });
  expect(optionsOf(RouteNames.RACING).title).toBe('');
});

test('the deposit that a bet asked for tells analytics when it closes', () => {
  // Compares the component types of the two header elements without rendering them. If neither
  // were an element, both sides would be false and the test would fail.
  const typeOf = (node: ReactNode) => isValidElement(node) && node.type;
  expect(typeOf(optionsOf(QUICK_DEPOSIT).headerRight?.())).not.toBe(typeOf(optionsOf(RouteNames.FAQ).headerRight?.()));
});
