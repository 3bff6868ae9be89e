import '#/testing/withPages';
import { Linking } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { Text } from '#/design-system/sportsbook/text/Text';
import { renderInApp } from '#/testing/renderInApp';
import { HyperLink } from './HyperLink';
import { Link } from './Link';

afterEach(() => vi.restoreAllMocks());

test('a browser, which has no web view, opens another site by itself', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const { screen, navigate } = await renderInApp(
    <HyperLink href="https://news.example/odds">
      <Text>Read</Text>
    </HyperLink>,
  );
  const link = screen.getByRole('link', { name: 'Read' });
  await expect.element(link).toHaveAttribute('href', 'https://news.example/odds');
  await expect.element(link).toHaveAttribute('target', '_blank');
  await link.click();
  expect(openURL).toHaveBeenCalledExactlyOnceWith('https://news.example/odds');
  expect(navigate).not.toHaveBeenCalled();
});

test('a page of the app opens in the app, not in a window of its own', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const navigate = vi.fn();
  const params = { eventTypeName: 'soccer' };
  const internalNavigationForUrl = () => ({ name: 'sport', params, path: '/soccer' });
  const { screen } = await renderInApp(
    <HyperLink href="https://sportsbook.quorvel.example/soccer">
      <Text>Soccer Odds</Text>
    </HyperLink>,
    { dependencies: { router: { router: { navigate }, internalNavigationForUrl } } },
  );
  await screen.getByRole('link', { name: 'Soccer Odds' }).click();
  expect(navigate).toHaveBeenCalledExactlyOnceWith('sport', params);
  expect(openURL).not.toHaveBeenCalled();
});

test('a page is linked at its address on this very site, which a browser can open in a new tab', async () => {
  const parameters = { eventTypeName: 'soccer', nextScreenTitle: 'Soccer' };
  const { screen, navigate } = await renderInApp(
    <>
      <Link route={RouteNames.SPORT} parameters={parameters}>
        <Text>Soccer Odds</Text>
      </Link>
      <Link route={RouteNames.BET_PLACEMENT}>
        <Text>Receipt</Text>
      </Link>
    </>,
  );
  const link = screen.getByRole('link', { name: 'Soccer Odds' });
  await expect.element(link).toHaveAttribute('href', '/sports/soccer');
  await expect.element(screen.getByRole('link', { name: 'Receipt' })).not.toHaveAttribute('href');
  // The browser would leave the test.
  link.element().addEventListener('click', (event) => event.preventDefault());
  await link.click({ modifiers: ['Control'] });
  expect(navigate).not.toHaveBeenCalled();
  await link.click();
  expect(navigate).toHaveBeenCalledOnce();
});
