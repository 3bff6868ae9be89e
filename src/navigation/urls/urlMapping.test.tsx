/*
 * Runs addresses through the real page table and matcher to see which screen they open and which
 * parameters reach it. One resolver, made for 'PROD', serves most cases; the test of decode errors
 * makes its own to listen in. The later tests look at the query: what a page takes from a link,
 * what is dropped, and what the navigation interceptor then puts into an account page's address.
 */
import { expect, test, vi } from 'vitest';
import { pages } from '#/app/pages';
import { handInParts } from '#/config/dependencies/appPart';
import { RouteNames } from '#/config/routes/routeNames';
import { createMatchUrl } from '../router/matchUrl';
import { getRoutes } from '../routes/pageTable';
import { createNavigationInterceptor } from '../stacks/navigationInterceptor';
import { getUrlParams } from './queryParams';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { sportRoutes } from '#/store/static/oddsPages';
import { urlToInternalNavigation } from './urlToInternalNavigation';

// The pages are handed in before `getRoutes()` is called on the next line; keep this order.
handInParts({ pages });
const resolve = urlToInternalNavigation('PROD')(createMatchUrl(getRoutes()));
const own = (path: string) => `https://${PRIMARY_WEB_HOST}${path}`;

// `toMatchObject` lets further parameters pass, so a row names only those it cares about. In the
// '/navigation/nfl' row the query is read even behind a fragment, and its 'nba' wins because query
// parameters are spread over those of the path. The deposit page opens from a foreign host, as its
// path is accepted on any.
test.each([
  ['/live?tab=the-pulse', RouteNames.LIVE, { tab: 'the-pulse' }],
  [own(''), RouteNames.HOME, {}],
  [own('?utm=1'), RouteNames.HOME, {}],
  [own('/sports/football'), RouteNames.SPORT, { eventTypeName: 'football' }],
  [sportRoutes.UFCOdds, RouteNames.SPORT, { eventTypeName: 'mixed-martial-arts' }],
  [own('/sports/football/nfc/a-v-b-123'), RouteNames.EVENT, { competitionName: 'nfc', eventName: 'a-v-b-123' }],
  [own('/sports/football/nfc/a-v-b-123/box-score'), RouteNames.BOX_SCORE, { eventName: 'a-v-b-123' }],
  [own('/sports/football/nfc/a-v-b-123/play-by-play'), RouteNames.PLAY_BY_PLAY, { eventName: 'a-v-b-123' }],
  [own('/sports/football/nfc/a-v-b-123/quick-bets'), RouteNames.QUICK_BETS, { eventName: 'a-v-b-123' }],
  [own("/sports/basketball/men's-cup"), RouteNames.COMPETITION, { competitionName: "men's-cup" }],
  ['/navigation/nfl#top?customPageId=nba', RouteNames.CUSTOM_CMS_PAGE, { customPageId: 'nba' }],
  ['https://nj.' + PRIMARY_WEB_HOST + '/my-bets', RouteNames.MY_BETS, {}],
  ['https://elsewhere.example/deposit', RouteNames.DEPOSIT, {}],
  [own('/logout'), RouteNames.ACCOUNT, {}],
  [own('/promotions/KICKOFF-BOOST'), RouteNames.PROMOTION_DETAILS, { promoCode: 'KICKOFF-BOOST' }],
  [own('/promotions/KICK%20OFF%2F50%25'), RouteNames.PROMOTION_DETAILS, { promoCode: 'KICK OFF/50%' }],
  [own('/promotions?promoCode=KICK%20OFF%2F50%25'), RouteNames.PROMOTIONS, { promoCode: 'KICK OFF/50%' }],
  // Shared bets are linked by the route's name.
  [own(`/${RouteNames.DEEPLINK_ADD_TO_BETSLIP}?shareBetId=1`), RouteNames.DEEPLINK_ADD_TO_BETSLIP, { shareBetId: '1' }],
])('%s leads to %s', (url, name, params) => {
  expect(resolve(url)).toMatchObject({ name, params });
});

// A host has to be the site's own or lie beneath it: neither a longer name that starts with it nor
// one that merely ends in the same letters counts. Team pages are turned down even on the own
// host, before the host is looked at.
test.each([
  own('/teams/bears'),
  'https://elsewhere.example/live',
  'https://elsewhere.example/logout',
  `https://${PRIMARY_WEB_HOST}.evil.example/live`,
  `https://evil${PRIMARY_WEB_HOST}/live`,
  own('/no-such-page'),
  '/native-modal',
  'javascript:alert(1)',
])('%s stays a web address', (url) => {
  expect(resolve(url)).toBeNull();
});

// '50%25' decodes to '50%' and reports nothing. A lone '%' can't be decoded, so the handler gets
// the URIError and the address cut off at its '?'.
test('a broken escape is told of, without the query beside it', () => {
  const onDecodeError = vi.fn();
  const resolveOrTell = urlToInternalNavigation('PROD', onDecodeError)(createMatchUrl(getRoutes()));
  resolveOrTell('/promotions/50%25?token=secret');
  expect(onDecodeError).not.toHaveBeenCalled();
  resolveOrTell('/promotions/50%?token=secret');
  expect(onDecodeError).toHaveBeenCalledExactlyOnceWith(expect.any(URIError), '/promotions/50%');
});

/**
 * Encoded, so that the whole address stays a single value of the query it is put into.
 */
const evil = encodeURIComponent('https://evil.example');
const trusted = 'https://casino.quorvel.example/game';

// Each expectation lists only what the query adds. Names are matched after decoding and whatever
// their case: '%62etNowSource' is dropped just like 'betNowSource', and 'PROMOCODE' arrives as
// `promoCode`. Values are checked too: an `eventId` of 'constructor' is left out while the number
// beside it stays, a `gameUrl` needs an accepted address, and a `pathExtension` with '..' or a
// leading slash is refused.
test.each([
  ['/faq?title=You+have+won&uri=x', { passedOn: { title: 'You+have+won', uri: 'x' } }],
  [`/quick-deposit?topUpAmount=50&balanceRequired=1&betNowSource=betslip&uri=${evil}&tab=a`, { tab: 'a' }],
  ['/deposit?topUpAmount=500&%62etNowSource=main_betslip&betKey[0]=1&campaign=x', { passedOn: { campaign: 'x' } }],
  ['/login?PROMOCODE=SUMMER&referral=ann', { promoCode: 'SUMMER', passedOn: { referral: 'ann' } }],
  ['/pass-the-leg?screen=debug&collabBetSlipId=a-1', { collabBetSlipId: 'a-1' }],
  ['/upcoming-races?races=x', {}],
  ['/kelvora?eventId=constructor&competitionId=12101', { competitionId: '12101' }],
  [`/casino?gameUrl=javascript%3A1&quicklaunch=${evil}&lobbyUrl=${evil}&tab=${evil}`, {}],
  [`/casino-extra?content=bingo&url=${evil}&gameUrl=${encodeURIComponent(trusted)}`, { content: 'bingo' }],
  [`/casino?gameUrl=${encodeURIComponent(trusted)}`, { gameUrl: trusted }],
  [`/casino?gameUrl=${encodeURIComponent('https://account.nj.casino.quorvel.example/logout')}`, {}],
  ['/racing?pathExtension=quillhaven%2Frace-3', { pathExtension: 'quillhaven/race-3' }],
  ['/racing?pathExtension=%2Flog%0Aout', {}],
  ['/zib-ai?pathExtension=..%2Faccount%2F%256CogOut', {}],
  ['/add-to-betslip?marketId%5B0%5D=734.1&selectionId[0]=7', { 'marketId[0]': '734.1', 'selectionId[0]': '7' }],
])('of %s the page gets what it takes from a link, in the form that it expects', (link, taken) => {
  const [path = ''] = link.split('?');
  // The same path without its query gives the baseline. With `toEqual`, a parameter that should
  // have been dropped makes the row fail, which `toMatchObject` would let through.
  expect(resolve(own(link))?.params).toEqual({ ...resolve(own(path))?.params, ...taken });
});

// The link tries to set the host's ending, the whole address and the account flag. The result
// keeps the host from `getHost` and a single `isAccountRoute` of 'true'; only `campaign` is
// carried over.
test('what a link brings for a page of the account site is in the query of its address, and nowhere else', () => {
  const intercept = createNavigationInterceptor({ getHost: () => 'https://account.quorvel.example' });
  const page = resolve(own(`/faq?externalPath=.evil.example/&uri=${evil}&isAccountRoute=no&campaign=x`));
  const params = page && intercept(undefined, { ...page, path: '/faq' });
  const address = new URL(String(params?.uri));
  expect(address.origin + address.pathname).toBe('https://account.quorvel.example/faq');
  expect(address.searchParams.getAll('isAccountRoute')).toEqual(['true']);
  expect(address.searchParams.get('campaign')).toBe('x');
  expect(params).not.toHaveProperty('externalPath');
});

test('a malformed escape is no route, and no error', () => {
  // The resolver catches the matcher's error and logs a line, which is silenced here to keep the
  // test's output readable.
  const log = vi.spyOn(console, 'log').mockImplementation(() => undefined);
  expect(resolve('/sports/%E0%A4%A')).toBeNull();
  log.mockRestore();
});

// A repeated name keeps its last value, and whatever follows a second '=' is lost: 't=a=b' reads
// as 'a'.
test('queries read as links have been written for', () => {
  expect(getUrlParams('a=1&b=x%20y&a=2')).toEqual({ a: '2', b: 'x y' });
  expect(getUrlParams('t=a=b')).toEqual({ t: 'a' });
});
