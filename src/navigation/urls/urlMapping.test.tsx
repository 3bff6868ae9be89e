import { expect, test, vi } from 'vitest';
import { pages } from '#/app/pages';
import { handInParts } from '#/config/dependencies/appPart';
import { RouteNames } from '#/config/routes/routeNames';
import { createMatchUrl } from '../router/matchUrl';
import { getRoutes } from '../routes/pageTable';
import { getUrlParams } from './queryParams';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { sportRoutes } from '#/store/static/oddsPages';
import { urlToInternalNavigation } from './urlToInternalNavigation';

handInParts({ pages });
const resolve = urlToInternalNavigation('PROD')(createMatchUrl(getRoutes()));
const own = (path: string) => `https://${PRIMARY_WEB_HOST}${path}`;

test.each([
  ['/live?tab=the-pulse', RouteNames.LIVE, { tab: 'the-pulse' }],
  [own(''), RouteNames.HOME, {}],
  [own('?utm=1'), RouteNames.HOME, { utm: '1' }],
  [own('/sports/football'), RouteNames.SPORT, { eventTypeName: 'football' }],
  [sportRoutes.UFCOdds, RouteNames.SPORT, { eventTypeName: 'mixed-martial-arts' }],
  [own('/sports/football/nfc/a-v-b-123'), RouteNames.EVENT, { competitionName: 'nfc', eventName: 'a-v-b-123' }],
  [own("/sports/basketball/men's-cup"), RouteNames.COMPETITION, { competitionName: "men's-cup" }],
  ['/navigation/nfl#top?customPageId=nba', RouteNames.CUSTOM_CMS_PAGE, { customPageId: 'nba' }],
  ['https://nj.' + PRIMARY_WEB_HOST + '/my-bets', RouteNames.MY_BETS, {}],
  ['https://elsewhere.example/deposit', RouteNames.DEPOSIT, {}],
  [own('/promotions/KICKOFF-BOOST'), RouteNames.PROMOTION_DETAILS, { promoCode: 'KICKOFF-BOOST' }],
  // Shared bets are linked by the route's name.
  [own(`/${RouteNames.DEEPLINK_ADD_TO_BETSLIP}?shareBetId=1`), RouteNames.DEEPLINK_ADD_TO_BETSLIP, { shareBetId: '1' }],
])('%s leads to %s', (url, name, params) => {
  expect(resolve(url)).toMatchObject({ name, params });
});

test.each([
  own('/teams/bears'),
  'https://elsewhere.example/live',
  `https://${PRIMARY_WEB_HOST}.evil.example/live`,
  `https://evil${PRIMARY_WEB_HOST}/live`,
  own('/no-such-page'),
  '/native-modal',
  'javascript:alert(1)',
])('%s stays a web address', (url) => {
  expect(resolve(url)).toBeNull();
});

test('a link can neither choose the page that gets the session nor start a top-up', () => {
  const query =
    'topUpAmount=50&balanceRequired=1&betNowSource=betslip&betKey=x&externalPath=@evil.example/&shouldNotRedirect=true' +
    '&isAccountRoute=true&uri=https%3A%2F%2Fevil.example&url=https%3A%2F%2Fevil.example&gameUrl=javascript%3A1&tab=a';
  expect(Object.keys(resolve(own(`/quick-deposit?${query}`))?.params ?? {}).sort()).toEqual([
    'isModal',
    'tab',
    'title',
  ]);
  const trusted = 'https://casino.quorvel.example/game';
  expect(resolve(own(`/casino?gameUrl=${encodeURIComponent(trusted)}`))?.params.gameUrl).toBe(trusted);
});

test('a malformed escape is no route, and no error', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => undefined);
  expect(resolve('/sports/%E0%A4%A')).toBeNull();
  log.mockRestore();
});

test('queries read as links have been written for', () => {
  expect(getUrlParams('a=1&b=x%20y&a=2')).toEqual({ a: '2', b: 'x y' });
  expect(getUrlParams('t=a=b')).toEqual({ t: 'a' });
});
