import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { expect, test } from 'vitest';
import { afterPaint } from '#/config/rendering/afterPaint';
import { renderInApp } from '#/testing/renderInApp';
import type { RouteParams } from '../router/routerTypes';
import { useScreenRouteParams } from '../router/screenRoute';
import { SetNavTitle, withContentTitle } from './SetNavTitle';

const Stack = createNativeStackNavigator();
const titles: Record<string, string> = { cup: 'Meridian Cup', league: 'Meridian League' };

function Page() {
  const { name = '' } = useScreenRouteParams<{ name?: string }>();
  return <SetNavTitle title={titles[name] ?? ''} />;
}

test('the header has the name that the page’s content gives it, whatever its tab, until the next page comes in its place', async () => {
  const container = createNavigationContainerRef<Record<string, RouteParams>>();
  const { screen } = await renderInApp(
    <NavigationContainer ref={container}>
      <Stack.Navigator screenOptions={withContentTitle({ title: 'Sportsbook' })}>
        <Stack.Screen name="page" component={Page} initialParams={{ name: 'cup' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await expect.element(screen.getByRole('heading', { name: 'Meridian Cup' })).toBeVisible();
  const seen = new Set<string | null | undefined>();
  const watch = new MutationObserver(() => void seen.add(screen.getByRole('heading').query()?.textContent));
  watch.observe(document.body, { childList: true, subtree: true, characterData: true });
  // As a press on a tab does.
  container.setParams({ tab: 'futures' });
  await new Promise((resolve) => afterPaint(() => resolve(undefined)));
  expect(seen).not.toContain('Sportsbook');
  watch.disconnect();

  container.navigate('page', { name: 'league' });
  await expect.element(screen.getByRole('heading', { name: 'Meridian League' })).toBeVisible();
});
