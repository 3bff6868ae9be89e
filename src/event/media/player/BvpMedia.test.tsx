import { useEffect } from 'react';
import { NativeModules } from 'react-native';
import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { walletActions } from '#/account/model/walletsSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import type { VizPageProps } from '#/shell/webPages/VizPage';
import { VizNotice } from '#/shell/webPages/vizNotice';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';

const begin = vi.fn();
function Page(_props: VizPageProps) {
  useEffect(() => void begin(), []);
  return null;
}
const page = vi.fn(Page);
// The shell's views are looked up when the modules that wrap them load.
NativeModules.NativeViews = { VizWebview: page };
const { BvpMedia } = await import('./BvpMedia');

const host = 'https://video.nj.sportsbook.quorvel.example';

async function open() {
  const setCookie = vi.fn();
  const app = await renderInApp(
    <OnlyScreen>
      <BvpMedia eventId={7} eventTypeId={1} contentType="vid&eID=8" />
    </OnlyScreen>,
    {
      dependencies: {
        region: 'NJ',
        config: { runtimeConfig: {}, version: { appVersion: '2.0' } },
        cookies: { set: setCookie },
        featureFlags: createTestFlags({ ENABLE_NEW_VIZ_WEBVIEW: true, VORN_ENABLE_GENIUS_SPORTS_FULLSCREEN: true }),
        runtimeEnv: { target: 'PROD', getHost: () => host },
      },
    },
  );
  await expect.poll(() => page.mock.lastCall).toBeDefined();
  const post = (message: unknown, pageUrl?: string) =>
    page.mock.lastCall?.[0].onMessage({
      nativeEvent: { data: typeof message === 'string' ? message : JSON.stringify(message), pageUrl },
    });
  return { ...app, post, setCookie };
}

const error = { type: 'error', payload: { action: 'error.not_logged_in', errorText: 'Log in to watch' } };

test('a player tells its shape, what is done with it and why it can’t play', async () => {
  const { screen, store, log, post, setCookie } = await open();
  expect(new URL(page.mock.lastCall?.[0].source.uri ?? '').searchParams.getAll('eID')).toEqual(['7']);
  expect(setCookie).toHaveBeenCalledWith(host, 'X-Site-Version', 'desktop', new URL(host).hostname, '/');

  const box = screen.getByTestId('bvp-media');
  const shapeOf = (element: Element) => element.clientWidth / element.clientHeight;
  post('bvpAspectRatio=2.5');
  await expect.poll(() => shapeOf(box.element())).toBeCloseTo(2.5, 1);

  post({ action: 'VIDEO_MAXIMIZED', module: 'its own' });
  const payload = { action: 'VIDEO_MAXIMIZED', module: 'event_page' };
  expect(log).toHaveBeenLastCalledWith('Live Event Video Maximized', payload);
  await expect.poll(() => store.getState().appState.screenRotationOverride).toBe('LANDSCAPE_ONLY');
  expect(store.getState().appState.uiConfig.hideTabBar).toBe(true);
  post({ action: 'VIDEO_MINIMIZED' });
  await expect.poll(() => store.getState().appState.screenRotationOverride).toBeNull();
  expect(store.getState().appState.uiConfig.hideTabBar).toBe(false);
  for (const rotation of ['LANDSCAPE_ONLY', null]) {
    post({ type: 'viz-webview/bridge/to-react/fullscreen-action' });
    await expect.poll(() => store.getState().appState.screenRotationOverride).toBe(rotation);
  }

  post(error);
  await expect.element(screen.getByText('Log in to watch')).toBeVisible();
  await expect.element(screen.getByRole('link', { name: 'Log in' })).toBeVisible();
  post({ type: 'error' });
  await expect.element(screen.getByText('Log in to watch')).not.toBeInTheDocument();
});

test('another balance is another try for a player that has asked for money; one that plays goes on', async () => {
  const { screen, store, post } = await open();
  begin.mockClear();
  const changeBalance = (balance: number) => {
    const wallet = { type: 'SPORTSBOOK_PLAYABLE', balance };
    store.dispatch(walletActions.setWallets({ coreAccountWallets: { SPORTSBOOK_PLAYABLE: wallet }, xSellWallets: {} }));
  };
  post({ type: 'error', payload: { action: 'error.api.insufficient_funding', errorText: 'Add money to watch' } });
  await expect.element(screen.getByText('Add money to watch')).toBeVisible();
  changeBalance(50);
  await expect.element(screen.getByText('Add money to watch')).not.toBeInTheDocument();
  await vi.waitFor(() => expect(begin).toHaveBeenCalledOnce());
  changeBalance(40);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(begin).toHaveBeenCalledOnce();
});

test('the view tells that its page can’t be had, wherever that stands', async () => {
  const { screen, post } = await open();
  post({ type: VizNotice.LOAD_ERROR }, host);
  await expect.element(screen.getByRole('button', { name: 'Try again' })).toBeVisible();
});

test('a page of somebody else has a shape, but no say', async () => {
  const { screen, store, log, post } = await open();
  const stranger = 'https://stats.example';
  const onActivity = vi.fn();
  store.observe(accountActions.sessionExtension.type).subscribe(onActivity);
  post({ type: VizNotice.USER_INTERACTED }, stranger);
  expect(onActivity).not.toHaveBeenCalled();
  post({ type: VizNotice.USER_INTERACTED }, host);
  expect(onActivity).toHaveBeenCalledOnce();
  post(error, stranger);
  post({ action: 'Bet Placed' }, stranger);
  post('bvpAspectRatio=3', stranger);
  const box = screen.getByTestId('bvp-media').element();
  await expect.poll(() => box.clientWidth / box.clientHeight).toBeCloseTo(3, 1);
  expect(log).not.toHaveBeenCalled();
  expect(screen.getByText('Log in to watch').query()).toBeNull();
});
