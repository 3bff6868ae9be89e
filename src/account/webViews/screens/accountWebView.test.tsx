import { Linking, NativeModules } from 'react-native';
import { expect, test, vi } from 'vitest';
import { handInParts } from '#/config/dependencies/appPart';
import type { RouteName } from '#/config/routes/routeNames';
import { createTestFlags } from '#/config/flags/testFlags';
import { BridgeNotice } from '#/shell/webPages/bridgeNotice';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { accountActions } from '../../model/accountSlice';
import type { NativeWebViewProps } from '../view/NativeWebView';

const logIn = accountActions.setSessionDetails({ token: 'token', created: null });

interface BridgeView {
  source: { uri: string };
  config: { session?: object };
  handleUrlBlocklist: string[];
  onDispatchToReact(event: { nativeEvent: object }): void;
}
const core = vi.fn<(props: { source: string; onLoadFailed(): void }) => null>(() => null);
const bridge = vi.fn<(props: BridgeView) => null>(() => null);
// The shell's views are looked up when the modules that wrap them load.
NativeModules.NativeViews = { CoreWebView: core, AWWebViewBridge: bridge };
const { default: AccountWebView } = await import('./AccountWebView');
const { ConnectedNativeWebView } = await import('../messages/ConnectedNativeWebView');

function createSurroundings(isCoreWebViewOn: boolean) {
  const router = {
    goBackWithinSite: vi.fn(),
    closeScreen: vi.fn(),
    internalNavigationForUrl: () => null,
    router: { navigate: vi.fn(), getState: vi.fn() },
  };
  const dependencies = {
    router,
    region: 'NJ',
    featureFlags: createTestFlags({ FERNOS_ENABLE_COREWEBVIEW: isCoreWebViewOn }),
    runtimeEnv: { target: 'PROD', getHost: () => 'https://account.nj.sportsbook.quorvel.example' },
    config: { runtimeConfig: {}, version: { appVersion: '2.0' } },
    cookies: { set: vi.fn() },
  };
  return { router, dependencies };
}

async function openScreen(name: RouteName, params: object, isCoreWebViewOn = true) {
  const { router, dependencies } = createSurroundings(isCoreWebViewOn);
  const { store } = await renderInApp(
    <OnlyScreen name={name} params={params}>
      <AccountWebView />
    </OnlyScreen>,
    { dependencies },
  );
  return { router, store };
}

test('an account route opens its page, with its parameters; the core view finds the site by itself', async () => {
  const params = { uri: 'https://quorvel.example/x', isAccountRoute: true, externalPath: '/account/user-limits' };
  await openScreen('user-limits', params);
  await expect.poll(() => core.mock.lastCall?.[0].source).toMatch(/^\/account\/user-limits\?uri=/);
  await openScreen('user-limits', { ...params, shouldNotRedirect: true });
  await expect.poll(() => core.mock.lastCall?.[0].source).toMatch(/^https:\/\/quorvel\.example\/x\?uri=/);
  // The address that was made for the route has some of them already.
  const page = { ...params, uri: 'https://quorvel.example/x?type=live', type: 'live' };
  const { store } = await openScreen('user-limits', page, false);
  const getAddress = () => bridge.mock.lastCall?.[0].source.uri;
  await expect.poll(getAddress).toMatch(/^https:\/\/quorvel\.example\/x\?type=live&uri=/);
  expect(getAddress()).not.toContain('&type=');
  const getSession = () => bridge.mock.lastCall?.[0].config.session;
  store.dispatch(logIn);
  await expect.poll(getSession).toMatchObject({ origin: 'https://quorvel.example' });
  store.dispatch(accountActions.logout());
  await expect.poll(getSession).toBeUndefined();
});

test('a page of somebody else opens outside the app, without the parameters of the screen', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const uri = 'https://reader.example/accessibility?lang=en';
  await openScreen('web-view-modal', { title: 'Accessibility', isModal: true, uri });
  await expect.poll(() => openURL.mock.lastCall).toEqual([uri]);
  openURL.mockRestore();
});

test('legal pages leave the app, but not the screen that was opened for them', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const url = 'https://quorvel.example/terms/casino';
  const moveOn = () =>
    bridge.mock.lastCall?.[0].onDispatchToReact({ nativeEvent: { type: 'QVWebviewUrlBlocked', payload: { url } } });
  await openScreen('terms', { title: 'Terms of Use', uri: 'https://quorvel.example/terms' }, false);
  await expect.poll(() => bridge.mock.lastCall?.[0].source.uri).toContain('/terms?');
  moveOn();
  await expect.poll(() => bridge.mock.lastCall?.[0].source.uri).toBe(url);
  expect(openURL).not.toHaveBeenCalled();

  await openScreen('faq', { title: 'FAQ', uri: 'https://quorvel.example/faq' }, false);
  await expect.poll(() => bridge.mock.lastCall?.[0].source.uri).toContain('/faq?');
  moveOn();
  expect(openURL).toHaveBeenCalledExactlyOnceWith(url);
});

async function openPage(page: NativeWebViewProps, isCoreWebViewOn: boolean) {
  const { router, dependencies } = createSurroundings(isCoreWebViewOn);
  core.mockClear();
  bridge.mockClear();
  const { store, screen } = await renderInApp(<ConnectedNativeWebView {...page} />, { dependencies });
  return { router, store, screen, cookies: dependencies.cookies };
}

test('the older view asks the app about addresses of the stores and of the app itself, and follows others', async () => {
  await openPage({ uri: '/account' }, false);
  await expect.poll(() => bridge.mock.calls.length).toBeGreaterThan(0);
  const patterns = bridge.mock.lastCall?.[0].handleUrlBlocklist.map((pattern) => new RegExp(pattern)) ?? [];
  const isReported = (url: string) => patterns.some((pattern) => pattern.test(url));
  expect(isReported('https://play.example/store/apps/details?id=x')).toBe(true);
  expect(isReported('https://sportsbook.quorvel.example/live')).toBe(true);
  expect(isReported('https://nj.sportsbook.quorvel.example/live')).toBe(true);
  expect(isReported('https://www.quorvel.example/quorvel-sportsbook-privacy-policy')).toBe(true);
  expect(isReported('https://account.nj.sportsbook.quorvel.example/terms?title=Terms')).toBe(false);
  expect(isReported('https://account.nj.sportsbook.quorvel.example/deposit')).toBe(false);
});

test('a foreign page opens outside the app, or in the older view without cookies and session', async () => {
  const page = { uri: 'intent://evil.example', injectAuthTokens: true };
  const { router } = await openPage(page, true);
  await expect.poll(() => router.goBackWithinSite.mock.calls.length).toBe(1);
  expect(core).not.toHaveBeenCalled();

  const { cookies } = await openPage({ ...page, uri: 'https://evil.example' }, false);
  await expect.poll(() => bridge.mock.calls.length).toBeGreaterThan(0);
  expect(bridge.mock.lastCall?.[0].config.session).toBeUndefined();
  expect(cookies.set).not.toHaveBeenCalled();
});

test('an address of the app’s own site that it has no page for stays in the app: outside, it would come back', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  openURL.mockClear();
  const { screen } = await openPage({ uri: 'http://sportsbook.quorvel.example/nowhere' }, true);
  await expect.element(screen.getByText('Page not found')).toBeVisible();
  expect(openURL).not.toHaveBeenCalled();
  openURL.mockRestore();
});

test.each(['@evil.example/x', '.evil.example/x', '\t@evil.example/x'])(
  '%j is a path of the account site',
  async (uri) => {
    await openPage({ uri }, true);
    await expect.poll(() => core.mock.lastCall?.[0].source).toBe(`/${uri.trim()}`);
    await openPage({ uri }, false);
    const accountSite = 'https://account.nj.sportsbook.quorvel.example';
    await expect.poll(() => bridge.mock.lastCall?.[0].source.uri).toBe(`${accountSite}/${uri.trim()}`);
  },
);

test('a page that leaves the maker’s sites loses the session and its say', async () => {
  const onInteraction = vi.fn();
  const page = { uri: '/account', injectAuthTokens: true, onInteraction };
  const { store, cookies } = await openPage(page, false);
  store.dispatch(logIn);
  store.dispatch(accountActions.setUserDetails({ userId: '7', email: 'ann@post.example' }));
  await expect.poll(() => bridge.mock.lastCall?.[0].config.session).toBeDefined();
  const accountSite = 'https://account.nj.sportsbook.quorvel.example';
  expect(cookies.set).toHaveBeenCalledWith(accountSite, 'renderMode', 'Webview', new URL(accountSite).hostname, '/');

  const tell = (nativeEvent: object) => bridge.mock.lastCall?.[0].onDispatchToReact({ nativeEvent });
  const ann = { userId: '7', email: 'ann@post.example', firstName: 'Ann' };
  tell({ type: 'USER_DETAILS', payload: { userId: 7, firstName: 'Ann', email: {}, mfa: null }, pageUrl: accountSite });
  expect(store.getState().account.user).toEqual(ann);
  tell({ type: 'USER_DETAILS', payload: { userId: '8', firstName: 'Bob' }, pageUrl: accountSite });
  expect(store.getState().account.user).toEqual(ann);
  tell({ type: 'QVWebviewUserInteraction' });
  expect(onInteraction).toHaveBeenCalledOnce();

  tell({ type: 'QVWebviewNavigation', payload: { url: 'https://evil.example/x' } });
  await expect.poll(() => bridge.mock.lastCall?.[0].config.session).toBeUndefined();
  tell({ type: 'USER_DETAILS', payload: { firstName: 'Mallory' }, pageUrl: 'https://evil.example/x' });
  expect(store.getState().account.user).toEqual(ann);

  store.dispatch(accountActions.logout());
  tell({ type: 'USER_DETAILS', payload: ann, pageUrl: accountSite });
  expect(store.getState().account.user).toBeUndefined();
});

test('only a page of the maker’s closes the frame that it is shown in', async () => {
  const { router } = await openPage({ uri: '/account' }, false);
  await expect.poll(() => bridge.mock.calls.length).toBeGreaterThan(0);
  const finish = (pageUrl: string) =>
    bridge.mock.lastCall?.[0].onDispatchToReact({ nativeEvent: { type: 'LOGIN_FLOW_COMPLETED_ACTION', pageUrl } });
  finish('https://evil.example');
  expect(router.goBackWithinSite).not.toHaveBeenCalled();
  finish('https://account.nj.sportsbook.quorvel.example');
  expect(router.goBackWithinSite).toHaveBeenCalledOnce();
});

test('after a deposit the bet is placed that the app opened the page for, whatever the page says', async () => {
  const placeBet = vi.fn(() => ({ type: 'placeBet' }));
  const pendingBet = {
    getMissingFunds: () => 0,
    getWagersKey: () => '',
    getBetsHaveChangesToAccept: () => false,
    hasAnyLineMoved: () => false,
    getHasLostReward: () => false,
  };
  handInParts({ pendingBet: { ...pendingBet, placeBet } });
  const completeDeposit = () =>
    bridge.mock.lastCall?.[0].onDispatchToReact({
      nativeEvent: { type: 'TOP_UP_COMPLETE_ACTION', payload: { newBalance: 40, betNowSource: 'main_betslip' } },
    });
  bridge.mockClear();
  await openScreen('deposit', { uri: 'https://quorvel.example/deposit?betNowSource=main_betslip' }, false);
  await expect.poll(() => bridge.mock.calls.length).toBeGreaterThan(0);
  completeDeposit();
  expect(placeBet).not.toHaveBeenCalled();
  bridge.mockClear();
  await openScreen('quick-deposit', { uri: 'https://quorvel.example/deposit', betNowSource: 'fast_bet' }, false);
  await expect.poll(() => bridge.mock.calls.length).toBeGreaterThan(0);
  completeDeposit();
  expect(placeBet).toHaveBeenCalledExactlyOnceWith('fast_bet', undefined, { isDepositReload: true });
});

test.each([true, false])('a page that can not be loaded can be tried again, in the core view: %s', async (isCoreOn) => {
  const { screen } = await openPage({ uri: '/account' }, isCoreOn);
  const view = isCoreOn ? core : bridge;
  await expect.poll(() => view.mock.calls.length).toBeGreaterThan(0);
  if (isCoreOn) core.mock.lastCall?.[0].onLoadFailed();
  else bridge.mock.lastCall?.[0].onDispatchToReact({ nativeEvent: { type: BridgeNotice.LOAD_FAILED } });
  view.mockClear();
  await screen.getByRole('button', { name: 'Try again' }).click();
  await expect.poll(() => view.mock.calls.length).toBeGreaterThan(0);
});
