import { Linking } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { Text } from '#/design-system/sportsbook/text/Text';
import { renderInApp } from '#/testing/renderInApp';
import { HyperLink } from './HyperLink';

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
