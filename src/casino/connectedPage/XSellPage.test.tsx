/*
 * Runs XSellPage with a mocked native view in a rendered app, to see what a page can ask for and
 * what it hears back. The view's mock records its props, so post can play the page through
 * onDispatchToApp, while heard reads the app's messages from the calls of dispatchToNative. The
 * order of loading matters: the test shell comes first, then the mocks go on NativeModules, and
 * only then is XSellPage imported.
 */
import '#/shell/testAndroidShell';
import { NativeModules } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import type { NativeXSellWebViewProps } from '#/shell/webPages/XSellWebView';
import { receiveMarkets } from '#/store/content/contentActions';
import { SET_USER_SELECTIONS_LIMIT } from '#/store/session/sessionActions';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';

const view = vi.fn<(props: NativeXSellWebViewProps) => null>(({ ref }) => {
  // Fills the ref as a mounted native view would. Messages to the page carry this tag as their
  // first argument, which the first test checks.
  Object.assign(ref as object, { current: { viewTag: 5 } });
  return null;
});
const dispatchToNative = vi.fn();
// The shell's views are looked up when the modules that wrap them load.
Object.assign(NativeModules, {
  NativeViews: { XSellWebView: view },
  XSellWebView: { dispatchToNative },
});
/**
 * A static import would be hoisted above the assignment to NativeModules, and the wrapper would
 * then look for a view that isn't there yet.
 */
const { XSellPage } = await import('./XSellPage');
// Tests count the messages that heard returns, so calls left over from an earlier test would spoil
// the numbers.
beforeEach(() => void dispatchToNative.mockClear());

const site = 'https://explore.quorvel.example';

/**
 * Renders the page with a mocked router and mocked analytics, and returns the handles with which a
 * test acts as the page or watches the app. The new bet analytics are on unless the given flags
 * say otherwise.
 */
async function openPage(product: 'SB' | 'RACING' = 'SB', flags = {}) {
  const router = {
    goBackWithinSite: vi.fn(),
    // Only an address that ends in /live leads to a page of the app; any other gets null, the
    // answer for a link without a page.
    internalNavigationForUrl: (url: string) => (url.endsWith('/live') ? { name: 'live', params: { tab: 'x' } } : null),
    router: { navigate: vi.fn(), getState: () => undefined },
  };
  const { store } = await renderInApp(
    <OnlyScreen>
      <XSellPage address={`${site}/?theme=light`} product={product} sourceKind="EXPLORE" />
    </OnlyScreen>,
    {
      dependencies: {
        router,
        featureFlags: createTestFlags({ ZEP_ENABLE_NEW_BET_ANALYTICS: true, ...flags }),
        analytics: { log: vi.fn(), getCurrentScreenParams: () => undefined },
      },
    },
  );
  // Until the view has rendered, it has no props to post through, and the optional call in post
  // would silently do nothing.
  await expect.poll(() => view.mock.calls.length).toBeGreaterThan(0);
  // The last call is looked up at each post, so the message goes to the handler of the latest
  // rendering.
  const post = (type: string, payload?: unknown, pageUrl?: string) =>
    view.mock.lastCall?.[0].onDispatchToApp({ nativeEvent: { type, payload, pageUrl } });
  // The view's tag is the first argument and the message the second; what remains is the payloads
  // of one type, in the order in which they were sent.
  const heard = (type: string) =>
    dispatchToNative.mock.calls.filter(([, message]) => message.type === type).map(([, message]) => message.payload);
  return { store, router, navigate: router.router.navigate, post, heard };
}

/**
 * Both odds state one price: at 2.5 a stake of 100 returns 250, a profit of 150, hence 150 in the
 * American form.
 */
const runner = (selectionId: number) => ({
  selectionId,
  runnerName: `Runner ${selectionId}`,
  runnerStatus: 'ACTIVE',
  winRunnerOdds: { trueOdds: { decimalOdds: { decimalOdds: 2.5 } }, americanDisplayOdds: { americanOddsInt: 150 } },
});
const market = (...selectionIds: number[]) => ({ marketId: '1', eventId: 3, runners: selectionIds.map(runner) });

test('a page hears of the customer once it has loaded, then of each change; only pages of the maker’s are heard', async () => {
  const { store, navigate, post, heard } = await openPage();
  store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  for (const stranger of ['https://evil.example', 'null', '']) {
    post('FirstLoadComplete', undefined, stranger);
    post('NavigateToLogin', undefined, stranger);
  }
  // The strangers' load wasn't counted and their login request wasn't followed, so the session set
  // above stays unsent.
  expect(dispatchToNative).not.toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();

  post('FirstLoadComplete', undefined, site);
  // Polled because the message leaves in an effect after rendering. There is just one, since the
  // token was set before the load.
  await expect.poll(() => heard('sessionUpdated')).toMatchObject([{ authToken: 'token', betslipIds: [] }]);
  expect(heard('webViewIsFocused')).toEqual([{ isFocused: true }]);
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1', selectionId: 7 }] }));
  await expect.poll(() => heard('sessionUpdated').at(-1)).toMatchObject({ betslipIds: ['1-7'] });
  expect(dispatchToNative.mock.lastCall?.[0]).toBe(5);
  // The customer has followed a link to a page that knows nothing yet.
  post('FirstLoadComplete');
  // The betslip is the same as before; the third message comes from the count of loads going from
  // 1 to 2.
  await expect.poll(() => heard('sessionUpdated')).toHaveLength(3);
});

test('a page’s selections go on the betslip together and come off again; of a refusal it is told', async () => {
  const { store, post, heard } = await openPage();
  // Room for three: the first pair fits, and a second pair would make four.
  store.dispatch({ type: SET_USER_SELECTIONS_LIMIT, payload: 3 });
  store.dispatch(receiveMarkets({ markets: { 1: market(1) }, marketsIdsToRemove: [] } as never));
  const names = () => Object.keys(store.getState().betslip.selections);

  // The app knows the market, but neither of its selections.
  post('AddToBetslip', { ids: ['1-7', '1-8'], markets: { 1: market(7, 8, 9) } });
  expect(names()).toEqual(['1-7', '1-8']);
  const known = store.getState().cache.cmsContent.markets[1]?.runners;
  // Runner 9 was sent but not selected, so it stays out, and runner 1 remains from the app's own
  // record.
  expect(known?.map(({ selectionId }) => selectionId)).toEqual([1, 7, 8]);

  // Each would fit by itself.
  post('AddToBetslip', { ids: ['1-1', '1-9'], markets: { 1: market(1, 9) } });
  expect(names()).toEqual(['1-7', '1-8']);
  expect(heard('addToBetslipRejected')).toEqual([{ ids: ['1-1', '1-9'] }]);
  // Neither the app nor this message has a market 4, which is a refusal as well.
  post('AddToBetslip', { ids: ['4-1'] });
  expect(heard('addToBetslipRejected')).toHaveLength(2);

  post('RemoveFromBetslip', { ids: ['1-7'], marketAndSelectionIds: [{ marketId: '1', selectionId: 7 }] });
  expect(names()).toEqual(['1-8']);
});

test('with the earlier analytics the betslip hears where a selection was taken off', async () => {
  const { store, post } = await openPage('SB', { ZEP_ENABLE_NEW_BET_ANALYTICS: false });
  const newSelections = [7, 8].map((selectionId) => ({ marketId: '1', selectionId }));
  store.dispatch(betslipActions.addToBetslip({ newSelections }));
  const toggled: unknown[] = [];
  store.observe(betslipActions.toggleSelection.type).subscribe((action) => toggled.push(action));
  // Only 1-7 is on the betslip; 1-9 is passed over, so a single toggle is observed.
  post('RemoveFromBetslip', { ids: ['1-7', '1-9'] });
  expect(Object.keys(store.getState().betslip.selections)).toEqual(['1-8']);
  expect(toggled).toMatchObject([{ payload: { interaction: { type: 'click', location: 'explore' } } }]);
});

// Each row gives the product, the message, its payload and the last arguments of navigate, or
// undefined where it isn't called. The final three try an address without a page, a name that
// objects inherit, and a missing payload that the answer fails to take apart.
test.each([
  ['SB', 'NavigateToVerification', undefined, ['verification', { product: 'SB' }]],
  ['SB', 'ViewPromotion', { promoCode: 'KICK' }, ['promotions', { promoCode: 'KICK' }]],
  ['SB', 'HandleUrl', { url: '/live' }, ['live', { tab: 'x' }]],
  ['RACING', 'HandleUrl', { url: '/live' }, ['live', { tab: 'x' }]],
  ['RACING', 'NavigateToSBMyBets', undefined, ['my-bets-tab', undefined]],
  [
    'SB',
    'LoadExternalUrl',
    { webViewUrl: `${site}/x` },
    ['account-webview', { uri: `${site}/x`, shouldNotRedirect: true }],
  ],
  ['SB', 'HandleUrl', { url: 'https://evil.example' }, undefined],
  ['SB', 'toString', undefined, undefined],
  ['SB', 'ViewPromotion', undefined, undefined],
] as const)('in %s, %s with %o leads to %o', async (product, type, payload, destination) => {
  // Some rows are meant to end in a warning or an error on the console, which would only clutter
  // the output.
  const silence = [vi.spyOn(console, 'warn'), vi.spyOn(console, 'error')].map((spy) => spy.mockReturnValue());
  const { navigate, router, post } = await openPage(product);
  post(type, payload);
  expect(navigate.mock.lastCall).toEqual(destination);
  // Both racing rows open a page of the sportsbook and so step back first; rows that start in the
  // sportsbook have nothing to leave.
  expect(router.goBackWithinSite).toHaveBeenCalledTimes(product === 'RACING' ? 1 : 0);
  for (const spy of silence) spy.mockRestore();
});
