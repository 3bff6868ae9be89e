import '#/shell/testAndroidShell';
import '#/testing/withPages';
import { Linking } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { Text } from '#/design-system/sportsbook/text/Text';
import { renderInApp } from '#/testing/renderInApp';
import { checkForExternalUrl } from './checkForExternalUrl';
import { HyperLink } from './HyperLink';
import { Link, type LinkProps } from './Link';

const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
afterEach(() => openURL.mockClear());

test('a link tells analytics, then its caller, then opens its route', async () => {
  const calls: string[] = [];
  const analyticsHandler = vi.fn(() => void calls.push('analytics'));
  const { screen, navigate } = await renderInApp(
    <Link
      route={RouteNames.SPORT}
      parameters={{ eventTypeName: 'football', tab: 'live now' }}
      title="Football"
      analyticsHandler={analyticsHandler}
      onInteraction={() => calls.push('caller')}
    >
      <Text>NFL</Text>
    </Link>,
  );
  navigate.mockImplementation(() => calls.push('navigation'));
  await screen.getByRole('link', { name: 'NFL' }).click();
  expect(calls).toEqual(['analytics', 'caller', 'navigation']);
  const parameters = { eventTypeName: 'football', tab: 'live now' };
  const href = 'https://sportsbook.quorvel.example/sports/football?tab=live%20now';
  expect(analyticsHandler).toHaveBeenCalledWith(href, 'Football', '_blank', RouteNames.SPORT, parameters);
  expect(navigate).toHaveBeenCalledWith(RouteNames.SPORT, parameters, {});
});

test.each<[string, LinkProps]>([
  ['without a route', { route: null }],
  ['that is disabled', { route: RouteNames.LIVE, disabled: true }],
])('a link %s leads nowhere', async (_case, props) => {
  const called = vi.fn();
  const { screen, navigate } = await renderInApp(
    <Link {...props} analyticsHandler={called} onInteraction={called}>
      <Text>Live</Text>
    </Link>,
  );
  await screen.getByText('Live').click({ force: true });
  expect([called.mock.calls, navigate.mock.calls]).toEqual([[], []]);
});

test.each([
  ['https://play.example/store/apps/details?id=x', {}, 'outside'],
  ['https://x.social.example/QVSportsbook', {}, 'outside'],
  ['mailto:help@quorvel.example', {}, 'outside'],
  ['https://news.example/odds', {}, RouteNames.WEB_VIEW_MODAL],
  ['https://news.example/odds', { requiresAuth: true }, RouteNames.ACCOUNT_WEBVIEW],
  ['/accept', {}, RouteNames.WEB_VIEW_MODAL],
  ['javascript:alert(1)//', {}, 'nowhere'],
  ['intent://x#Intent;end', {}, 'nowhere'],
])('a web link to %s (%j) opens %s', async (href, props, place) => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const { screen, navigate } = await renderInApp(
    <HyperLink href={href} title="Page" {...props}>
      <Text>Read</Text>
    </HyperLink>,
  );
  await screen.getByRole('link', { name: 'Read' }).click();
  expect(openURL.mock.calls).toEqual(place === 'outside' ? [[href]] : []);
  const isInApp = place !== 'outside' && place !== 'nowhere';
  expect(navigate).toHaveBeenCalledTimes(isInApp ? 1 : 0);
  if (isInApp) expect(navigate.mock.lastCall?.slice(0, 2)).toMatchObject([place, { uri: href, title: 'Page' }]);
  warn.mockRestore();
});

test('legal pages leave the app, but not the web view that was opened for them', () => {
  const url = 'https://www.quorvel.example/terms';
  expect([checkForExternalUrl(url), checkForExternalUrl(url, { title: 'Terms of Use' })]).toEqual([true, false]);
  expect(checkForExternalUrl('https://account.quorvel.example/deposit?from=/terms#/terms')).toBe(false);
  expect(checkForExternalUrl('https://facebook@account.quorvel.example/deposit')).toBe(false);
});
