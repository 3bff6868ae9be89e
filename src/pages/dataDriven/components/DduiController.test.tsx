import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { DduiScreenProvider } from '../screenState/DduiScreenContext';
import { DduiController } from './DduiController';

test('an item that can’t be drawn leaves the others on the page', async () => {
  const items = [
    { component: 'MarketLayout', marketGrid: 'none' },
    { component: 'LinkRow', label: 'See all games' },
  ];
  const { screen } = await renderInApp(
    <OnlyScreen>
      <DduiScreenProvider routeName={RouteNames.HOME}>
        <DduiController items={items} routeName={RouteNames.HOME} dataDrivenUiKey="home" />
      </DduiScreenProvider>
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags() } },
  );
  await expect.element(screen.getByText('See all games')).toBeVisible();
});

test('a shortcut may lead to a web address alone', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const url = 'https://www.facebook.com/sportsbook';
  const icon = { src: 'casino', srcType: 'component' };
  const items = [{ component: 'PopNav', items: [{ label: 'Follow us', icon, route: { routeParams: { url } } }] }];
  const { screen } = await renderInApp(
    <OnlyScreen>
      <DduiScreenProvider routeName={RouteNames.HOME}>
        <DduiController items={items} routeName={RouteNames.HOME} dataDrivenUiKey="home" />
      </DduiScreenProvider>
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags(), analytics: { log: () => undefined } } },
  );
  await screen.getByRole('link', { name: 'Follow us' }).click();
  expect(openURL).toHaveBeenCalledWith(url);
});
