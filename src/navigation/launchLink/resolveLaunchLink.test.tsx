import { expect, test } from 'vitest';
import { pages } from '#/app/pages';
import { handInParts } from '#/config/dependencies/appPart';
import { RouteNames } from '#/config/routes/routeNames';
import { createMatchUrl } from '../router/matchUrl';
import { getRoutes } from '../routes/pageTable';
import { PRIMARY_WEB_HOST as host } from '#/config/urls/primaryWebHost';
import { urlToInternalNavigation } from '../urls/urlToInternalNavigation';
import { resolveLaunchLink } from './resolveLaunchLink';

handInParts({ pages });
const resolve = (url?: string) =>
  resolveLaunchLink({ url, region: 'NJ' }, urlToInternalNavigation('PROD')(createMatchUrl(getRoutes())));
const regional = `replacewithregion.${host}`;

test.each([
  [`https://${regional}/my-bets`, `https://nj.${host}/my-bets`, RouteNames.MY_BETS],
  [`https://account.${regional}/my-bets`, `https://nj.${host}/my-bets`, RouteNames.MY_BETS],
  [`https://account.${regional}/join`, `https://account.nj.${host}/join`, RouteNames.JOIN],
  [
    `https://${regional}/live?next=%2Fnavigation%2Fnfl`,
    `https://nj.${host}/navigation/nfl`,
    RouteNames.CUSTOM_CMS_PAGE,
  ],
  [`https://${host}/live?next=/account/limits`, `https://${host}/live?next=/account/limits`, RouteNames.LIVE],
  [`https://${host}/live?next=@evil.example/`, `https://${host}/live?next=@evil.example/`, RouteNames.LIVE],
  [`https://${host}/live?next=.evil.example/`, `https://${host}/live?next=.evil.example/`, RouteNames.LIVE],
  [`https://${host}/livelogin`, `https://${host}/live`, RouteNames.LIVE],
  [`https://${host}/live/login`, `https://${host}/live/`, RouteNames.LIVE],
  ['/login', '/login', RouteNames.LOGIN],
  [`https://${host}/login`, `https://${host}/login`, RouteNames.LOGIN],
  [`https://${host}/fromquorvelwebview`, `https://${host}/`, RouteNames.HOME],
])('%s is read as %s', (url, raw, route) => {
  expect(resolve(url)).toMatchObject({ raw, route });
});

test.each([
  undefined,
  `https://${host}/launchinterstitial?next=/live`,
  `https://${host}/sportsbook/fromquorvelwebview`,
  `https://${host}/${RouteNames.WEB_VIEW_MODAL}?uri=https://evil.example`,
  `https://${host}/live?next=/${RouteNames.WEB_VIEW_MODAL}`,
])('%s opens nothing', (url) => {
  expect(resolve(url)).toBeNull();
});

test('an address without a route waits as a web page', () => {
  const uri = 'https://elsewhere.example/page';
  expect(resolve(uri)).toEqual({ raw: uri, path: uri, route: RouteNames.WEB_VIEW_MODAL, params: { uri } });
  expect(resolve('not an address')).toMatchObject({ route: RouteNames.WEB_VIEW_MODAL });
});
