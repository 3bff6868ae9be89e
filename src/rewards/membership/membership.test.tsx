import '#/shell/testAndroidShell';
import { useEffect } from 'react';
import { NativeModules } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { handInParts } from '#/config/dependencies/appPart';
import { Product } from '#/config/environment/product';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import type { NativeCoreWebViewProps } from '#/shell/coreModules/CoreWebView';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { promotionsActions } from '../model/promotionsSlice';
import { QVProInterstitial } from './alerts/QVProInterstitial';
import { QvProAlert, showAlertAction } from './alerts/qvProAlerts';
import { QVProOptInButton } from './checkout/QVProOptInButton';
import PromotionsQuorvelProScreen from './program/PromotionsQuorvelProScreen';
import { QVProProgramFooter } from './program/QVProProgramFooter';
import { forgetSubscription, isOptInDisabled, recordSubscription } from './subscriptionWindow';

const pageClosed = vi.fn();
const view = vi.fn(function Page(_props: NativeCoreWebViewProps) {
  useEffect(() => pageClosed, []);
  return null;
});
// The shell's views are looked up when the modules that wrap them load.
NativeModules.NativeViews = { CoreWebView: view };
const { default: CheckoutScreen } = await import('./checkout/CheckoutScreen');

const shop = 'https://pay.shop.test/order';
const located = geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' });
const checking = geolocationActions.locationInProgress({ product: Product.SB, renewal: false });
const outOfState = geolocationActions.locationErrored({
  product: Product.SB,
  errors: [{ type: 'rejection', retry: true, title: 'Out of state' }],
  geolocationPlugin: { shouldDownloadGeolocationPlugin: false, url: '' },
});
const logIn = accountActions.setSessionDetails({ token: 'token', created: null });

beforeEach(() => void vi.clearAllMocks());

function openShop(url = shop) {
  return renderInApp(
    <OnlyScreen params={{ url }}>
      <CheckoutScreen />
    </OnlyScreen>,
    { state: rootReducer(rootReducer(undefined, logIn), located), dependencies: { featureFlags: createTestFlags() } },
  );
}

const paid = { topic: 'qv_pro_navigation', method: 'QV_PRO_SUCCESS' };
const wrapped = { type: 'coreWebView', method: 'POST', payload: paid };

test.each([
  ['the shop', { ...wrapped, pageUrl: 'https://pay.shop.test/thank-you' }, true],
  ['the shop, without an envelope', { type: paid.topic, method: paid.method, pageUrl: shop }, true],
  ['a shell that doesn’t tell whose page it is', wrapped, true],
  ['the shop’s other host', { ...wrapped, pageUrl: 'https://shop.example/thank-you' }, true],
  ['a page of the maker’s', { ...wrapped, pageUrl: 'https://sportsbook.quorvel.example' }, true],
  ['a stranger’s page', { ...wrapped, pageUrl: 'https://evil.example' }, false],
  ['a page without an address', { ...wrapped, pageUrl: 'null' }, false],
  ['the shop, of something else', { ...wrapped, payload: { ...paid, method: 'QV_PRO_CLOSED' }, pageUrl: shop }, false],
  ['the shop, as text', { ...wrapped, payload: JSON.stringify(paid), pageUrl: shop }, false],
])('a payment counts when it is told by %s: %o', async (_teller, message, counts) => {
  const { storage } = await openShop();
  await expect.poll(() => view.mock.lastCall?.[0].source).toBe(shop);
  view.mock.lastCall?.[0].onMessage({ nativeEvent: message });
  expect(storage.getItem('qvProSubscribedAt') !== '').toBe(counts);
});

test('who has paid can’t pay again until the service knows; the next customer on the phone can', () => {
  const storage = createTestStorage();
  recordSubscription(storage, 'ann');
  expect(['ann', 'bob'].map((userId) => isOptInDisabled(storage, userId))).toEqual([true, false]);
  forgetSubscription(storage, 'ann');
  expect(isOptInDisabled(storage, 'ann')).toBe(false);
});

test('a new check of the location leaves the shop’s page as it is, and one that fails can be made again; the end of the session takes it away', async () => {
  const { store, screen } = await openShop();
  await expect.poll(() => view.mock.calls.length).toBeGreaterThan(0);
  store.dispatch(checking);
  store.dispatch(outOfState);
  const checkLocationAgain = vi.fn(() => () => store.dispatch(located));
  handInParts({ checkLocationAgain });
  await screen.getByRole('button', { name: 'Verify location' }).click();
  await expect.element(screen.getByText('Unable to verify location')).not.toBeInTheDocument();
  expect(pageClosed).not.toHaveBeenCalled();
  store.dispatch(accountActions.logout());
  await expect.element(screen.getByText('Log in to view Quorvel Pro')).toBeVisible();
  expect(pageClosed).toHaveBeenCalledOnce();
});

test.each([
  ['a customer whose programme can’t be had', logIn, "We couldn't load Quorvel Pro"],
  ['whoever has logged out', accountActions.logout(), 'Log in to view Quorvel Pro'],
])('the programme’s page tells %s what is the matter', async (_who, event, title) => {
  const answered = rootReducer(undefined, promotionsActions.receiveGetQvPro({ status: 'ELIGIBLE' }));
  const { screen } = await renderInApp(
    <OnlyScreen>
      <PromotionsQuorvelProScreen />
    </OnlyScreen>,
    { state: rootReducer(answered, event), dependencies: { featureFlags: createTestFlags() } },
  );
  await expect.element(screen.getByText(title)).toBeVisible();
});

test('whoever subscribes reads all of the terms, also what follows the part that stands out', async () => {
  const terms = 'The first week is free, then $9.99 a month';
  const content = { text: 'Subscribe', terms, highlight: 'free' };
  const footer = <QVProProgramFooter content={content} isOptedIn={false} isOptInDisabled={false} />;
  const { screen } = await renderInApp(<OnlyScreen>{footer}</OnlyScreen>, {
    dependencies: { methods: { PAPI: {} }, featureFlags: createTestFlags() },
  });
  await expect.element(screen.getByText(terms)).toBeVisible();
});

test('a shop that can’t be had says so, and can be asked for again; a member isn’t asked to pay once more', async () => {
  const customer = accountActions.setUserDetails({ userId: '1', email: 'ann@example.com' });
  const invited = promotionsActions.receiveGetQvPro({ status: 'ELIGIBLE', promoCode: 'PRO' });
  const down = { status: 500 };
  const findShop = vi.fn(async () => ({ checkoutUrl: shop })).mockRejectedValueOnce(down);
  const askMembership = vi.fn(async () => ({ status: 'SUBSCRIBED' }));
  askMembership.mockRejectedValueOnce(down).mockRejectedValueOnce(down);
  const PAPI = {
    getQvProCheckoutUrl: { fetch: () => ({ promise: findShop() }) },
    getQvProContent: { fetch: () => ({ promise: askMembership() }) },
  };
  const { store, screen, navigate } = await renderInApp(
    <OnlyScreen>
      <QVProOptInButton text="Subscribe" />
    </OnlyScreen>,
    {
      state: rootReducer(rootReducer(rootReducer(undefined, logIn), customer), invited),
      dependencies: { methods: { PAPI }, featureFlags: createTestFlags() },
    },
  );
  const button = screen.getByRole('button', { name: 'Subscribe' });
  await button.click();
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.title).toBe('Checkout didn’t open');
  await button.click();
  await expect.poll(() => navigate.mock.lastCall?.[1]).toEqual({ url: shop });
  // They have paid meanwhile, without the app being told.
  await button.click();
  await expect.poll(() => askMembership.mock.calls.length).toBe(3);
  await expect.element(button).toBeEnabled();
  expect(navigate).toHaveBeenCalledOnce();
});

test('only a safe address opens', async () => {
  await openShop('http://pay.shop.test/order');
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(view).not.toHaveBeenCalled();
});

test('an invitation without its pictures ends at once, so that nothing waits behind it', async () => {
  const state = rootReducer(undefined, promotionsActions.receiveGetQvPro({ status: 'ELIGIBLE' }));
  const { store } = await renderInApp(<QVProInterstitial />, {
    state: rootReducer(state, showAlertAction(QvProAlert.INTERSTITIAL)),
  });
  await expect.poll(() => JSON.stringify(store.getState().alert)).not.toContain('INTERSTITIAL');
});
