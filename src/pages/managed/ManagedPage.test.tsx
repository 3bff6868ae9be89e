import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { createTestFlags } from '#/config/flags/testFlags';
import { Text } from '#/design-system/sportsbook/text/Text';
import { renderInApp } from '#/testing/renderInApp';
import { ManagedPage } from './ManagedPage';

const entry = {
  tabs: { routeName: '', tabRecords: [{ id: '1', title: 'Games' }] },
  selectedTab: '1',
  tabbedListData: {},
};
const router = {
  router: { getState: () => undefined, subscribe: () => () => undefined },
  idForCurrentRoute: () => 'league-1',
  updateTabParam: () => undefined,
};
const Stack = createNativeStackNavigator();

function open() {
  const Page = () => (
    <ManagedPage
      entry={entry}
      contentKey="cache.competitionContent"
      contentId="league"
      analyticsModuleKey={AnalyticsTabsModuleKey.COMPETITION_TAB}
      error={undefined}
      onRetry={() => {}}
      game={<Text>Tracker</Text>}
    />
  );
  return renderInApp(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="league" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
    {
      dependencies: {
        router,
        analytics: { log: () => undefined, setScreenParams: () => undefined },
        featureFlags: createTestFlags(),
      },
    },
  );
}

test('a game above the markets stays under the header once it is pinned, where the display has room for both', async () => {
  const { screen } = await open();
  const pin = screen.getByRole('button', { name: 'Keep the game in view' });
  const isAbovePin = () =>
    screen.getByText('Tracker').element().getBoundingClientRect().top < pin.element().getBoundingClientRect().top;
  await expect.element(pin).toBeVisible();
  expect(isAbovePin()).toBe(false);
  await pin.click();
  await expect.poll(isAbovePin).toBe(true);

  await page.viewport(390, 700);
  await expect.element(pin).not.toBeInTheDocument();
  await expect.element(screen.getByText('Tracker')).toBeVisible();
  await page.viewport(390, 844);
});
