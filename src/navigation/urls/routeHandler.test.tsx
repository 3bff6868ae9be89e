import { Linking } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { pages } from '#/app/pages';
import { handInParts } from '#/config/dependencies/appPart';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { setInPxBlock } from '#/services/botDefence/blockState';
import { createMatchUrl } from '../router/matchUrl';
import { getRoutes } from '../routes/pageTable';
import { PRIMARY_WEB_HOST as host } from '#/config/urls/primaryWebHost';
import { urlToInternalNavigation } from './urlToInternalNavigation';
import { supportChatRequests$ } from './supportChat';
import { routeHandler, WEBVIEW_ACTION_OPEN_SUPPORT_CHAT, WEBVIEW_CLOSE_URL } from './routeHandler';

handInParts({ pages });
const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const steps: string[] = [];
let page: { name: RouteName; params: { uri?: string; promoCode?: string } };

const router = {
  goBackWithinSite() {
    steps.push('back');
    page = { name: RouteNames.HOME, params: {} };
  },
  internalNavigationForUrl: urlToInternalNavigation('PROD')(createMatchUrl(getRoutes())),
  router: {
    getState: () => page as never,
    navigate(name: string, params?: object) {
      steps.push(`${name} ${JSON.stringify(params)}`);
      return () => undefined;
    },
  },
};

beforeEach(() => {
  steps.length = 0;
  openURL.mockClear();
  page = { name: RouteNames.WEB_VIEW_MODAL, params: { uri: 'https://elsewhere.example/' } };
});

const promotions = (promoCode: string) => `${RouteNames.PROMOTIONS} ${JSON.stringify({ promoCode })}`;

test.each([
  ['https://elsewhere.example/page', {}, true, []],
  ['', {}, true, []],
  [`https://${host}/live`, {}, false, ['back', `${RouteNames.LIVE} {}`]],
  [`https://${host}/live`, { shouldNotRedirect: true }, true, []],
  ['quorvel-webview://close', { shouldNotRedirect: true }, false, ['back']],
])('a page that moves to %j in %j goes on: %s', (url, context, shouldContinueInWebview, expected) => {
  expect(routeHandler(router)(url, context)).toEqual({ shouldContinueInWebview });
  expect(steps).toEqual(expected);
});

test('legal pages leave the app, but not a web view that was opened for them', () => {
  const terms = 'https://elsewhere.example/terms';
  expect(routeHandler(router)(terms)).toEqual({ shouldContinueInWebview: false });
  expect(openURL).toHaveBeenCalledExactlyOnceWith(terms);
  expect(routeHandler(router)(terms, { title: 'Terms of Use' })).toEqual({ shouldContinueInWebview: true });
  routeHandler(router)('intent://scan/2fa#Intent;scheme=zxing;end');
  expect(openURL).toHaveBeenCalledOnce();
});

const logInAddress = encodeURIComponent('https://account.quorvel.example/login?promoCode=SUMMER&title=Log in');

test.each([
  [RouteNames.WEB_VIEW_MODAL, { uri: logInAddress }],
  [RouteNames.JOIN, { promoCode: 'SUMMER' }],
])('after %s with %j the customer gets to the promotion that the link was about', (name, params) => {
  page = { name, params };
  routeHandler(router)(WEBVIEW_CLOSE_URL);
  expect(steps).toEqual(['back', promotions('SUMMER')]);
});

test('a page with an open challenge closes once that is answered, unless the customer has closed it', async () => {
  setInPxBlock(true);
  routeHandler(router)(WEBVIEW_CLOSE_URL);
  await Promise.resolve();
  expect(steps).toEqual([]);
  setInPxBlock(false);
  await vi.waitFor(() => expect(steps).toEqual(['back']));

  setInPxBlock(true);
  routeHandler(router)(WEBVIEW_CLOSE_URL);
  router.goBackWithinSite();
  setInPxBlock(false);
  await new Promise((resolve) => setTimeout(resolve));
  expect(steps).toEqual(['back', 'back']);
});

test('a page can ask for the support chat, but not end the session', () => {
  const onChat = vi.fn();
  const subscription = supportChatRequests$.subscribe(onChat);
  routeHandler(router)(WEBVIEW_ACTION_OPEN_SUPPORT_CHAT);
  subscription.unsubscribe();
  expect(onChat).toHaveBeenCalledOnce();
  expect(steps).toEqual([]);
  routeHandler(router)(`https://${host}/logout`);
  expect(steps).toEqual(['back', expect.stringContaining(`${RouteNames.ACCOUNT} `)]);
});
