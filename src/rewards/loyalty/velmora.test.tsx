import { Linking } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import type { NativeWebViewProps } from '#/account/webViews/view/NativeWebView';
import { rootReducer } from '#/app/store/rootReducer';
import { handInParts } from '#/config/dependencies/appPart';
import { Product } from '#/config/environment/product';
import { appStateActions } from '#/navigation/model/appStateSlice';
import { renderInApp } from '#/testing/renderInApp';
import VelmoraScreen from './VelmoraScreen';

const page = vi.fn<(props: NativeWebViewProps) => null>(() => null);
const extendSession = vi.fn();
const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
vi.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
handInParts({ WebPage: page });
beforeEach(() => vi.clearAllMocks());

async function open(product: Product = Product.SB) {
  const inProduct = rootReducer(undefined, appStateActions.setCurrentProduct(product));
  const app = await renderInApp(<VelmoraScreen />, {
    state: rootReducer(inProduct, geolocationActions.locationPassed({ product, jwt: 'somewhere' })),
    dependencies: { accountManager: { extendSession }, runtimeEnv: { getHost: () => 'https://velmora.example' } },
  });
  app.store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  await expect.poll(() => page.mock.lastCall).toBeDefined();
  const say = (type: string, method: string, payload?: unknown) =>
    page.mock.lastCall?.[0].onMessage?.({ type, method, payload });
  return { ...app, say };
}

test.each([Product.SB, Product.CASINO])(
  'in %s the page learns who the customer is, and goes with the session',
  async (product) => {
    const { store, screen } = await open(product);
    expect(page.mock.lastCall?.[0].injectedJavascript).toBe('\nwindow.userId = "";\n');
    store.dispatch(accountActions.setUserDetails({ userId: '1"2' }));
    await expect.poll(() => page.mock.lastCall?.[0].injectedJavascript).toBe('\nwindow.userId = "1\\"2";\n');
    store.dispatch(accountActions.logout());
    await expect.element(screen.getByText('Log in to view Velmora')).toBeVisible();
  },
);

const analytics = 'VELMORA_ANALYTICS';
const link = 'VELMORA_EXTERNAL_LINK';

test.each([
  [analytics, 'VELMORA_VAULT', { event: 'Read', data: {} }, { session: 1, logged: 1, opened: 0 }],
  [analytics, 'VELMORA_VAULT', '{"event":"Read","data":{}}', { session: 1, logged: 1, opened: 0 }],
  [analytics, 'VELMORA_VAULT', { event: 'Read' }, { session: 1, logged: 0, opened: 0 }],
  [analytics, 'VELMORA_VAULT', 'no JSON', { session: 1, logged: 0, opened: 0 }],
  [analytics, 'OTHER', { event: 'Read', data: {} }, { session: 0, logged: 0, opened: 0 }],
  [link, 'VELMORA_VAULT', { url: 'https://rules.example/' }, { session: 1, logged: 0, opened: 1 }],
  [link, 'VELMORA_VAULT', { url: 7 }, { session: 1, logged: 0, opened: 0 }],
  [link, 'VELMORA_VAULT', null, { session: 1, logged: 0, opened: 0 }],
])('the page says %s by %s with %j', async (topic, method, payload, { session, logged, opened }) => {
  const { say, log } = await open();
  log.mockClear();
  say(topic, method, payload);
  await expect.poll(() => openURL.mock.calls.length).toBe(opened);
  expect([extendSession.mock.calls.length, log.mock.calls.length]).toEqual([session, logged]);
});

test('an address that could start something else on the phone isn’t opened', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const { say } = await open();
  say(link, 'VELMORA_VAULT', { url: 'javascript:alert(1)' });
  await expect.poll(() => warn.mock.lastCall?.[0]).toBe('Cannot open external URL from Velmora: javascript:alert(1)');
  expect(openURL).not.toHaveBeenCalled();
  warn.mockRestore();
});
