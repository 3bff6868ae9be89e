import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { rootReducer } from '#/app/store/rootReducer';
import { endStart } from '#/navigation/model/appStateSlice';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { DduiScreenProvider } from '../screenState/DduiScreenContext';
import type { DataDrivenUiItem } from '../screenState/screenStateTypes';
import { DduiController } from './DduiController';

const page = (items: readonly DataDrivenUiItem[]) => (
  <OnlyScreen>
    <DduiScreenProvider routeName={RouteNames.HOME}>
      <DduiController items={items} routeName={RouteNames.HOME} dataDrivenUiKey="home" />
    </DduiScreenProvider>
  </OnlyScreen>
);

const market = { component: 'MarketLayout', marketGrid: [] };
const brokenMarket = { component: 'MarketLayout', marketGrid: 'none' };
const link = { component: 'LinkRow', label: 'See all games' };

test('an item that can’t be drawn leaves the others on the page', async () => {
  const dependencies = { featureFlags: createTestFlags() };
  const { screen } = await renderInApp(page([brokenMarket, link]), { dependencies });
  await expect.element(screen.getByText('See all games')).toBeVisible();
});

test('what stands below the first market follows when the app has started', async () => {
  const { appState } = rootReducer(undefined, { type: 'start' });
  const { screen, store } = await renderInApp(page([{ ...link, label: 'Live' }, market, link]), {
    state: { appState },
    dependencies: { featureFlags: createTestFlags() },
  });
  await expect.element(screen.getByText('Live')).toBeVisible();
  expect(screen.getByText('See all games').query()).toBeNull();
  store.dispatch(endStart());
  await expect.element(screen.getByText('See all games')).toBeVisible();
});

test('a shortcut may lead to a web address alone', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const url = 'https://www.facebook.com/sportsbook';
  const icon = { src: 'casino', srcType: 'component' };
  const items = [{ component: 'PopNav', items: [{ label: 'Follow us', icon, route: { routeParams: { url } } }] }];
  const { screen } = await renderInApp(page(items), {
    dependencies: { featureFlags: createTestFlags(), analytics: { log: () => undefined } },
  });
  await screen.getByRole('link', { name: 'Follow us' }).click();
  expect(openURL).toHaveBeenCalledWith(url);
});
