import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Pressable, Text, TextInput } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { afterPaint } from '#/config/rendering/afterPaint';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import type { RouteParams } from '../router/routerTypes';
import { useScreenRouteParams } from '../router/screenRoute';
import type { ScreenComponent } from '../stacks/appRouting';
import { lazyScreen } from './lazyScreen';
import { screenLayout } from './screenLayout';

// React tells the console of each error that a screen throws.
beforeEach(() => void vi.spyOn(console, 'error').mockReturnValue(undefined));
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

async function open(component: ScreenComponent, params: RouteParams) {
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, RouteParams>>();
  const { screen } = await renderInApp(
    <NavigationContainer ref={container}>
      <Stack.Navigator screenLayout={screenLayout} screenOptions={{ animation: 'none', headerShown: false }}>
        <Stack.Screen name={RouteNames.MAIN}>{() => <Text>The tabs</Text>}</Stack.Screen>
        <Stack.Screen name={RouteNames.EVENT} component={component} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  container.navigate(RouteNames.EVENT, params);
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  return { screen, container };
}

test('a screen that breaks can be tried again, and shows another event', async () => {
  const broken = new Set(['1', '2']);
  function EventScreen() {
    const { eventId } = useScreenRouteParams<{ eventId: string }>();
    if (broken.has(eventId)) throw new Error('No such market');
    return <Text>Event {eventId}</Text>;
  }
  const { screen, container } = await open(EventScreen, { eventId: '1' });
  container.navigate(RouteNames.EVENT, { eventId: '3' });
  await expect.element(screen.getByText('Event 3')).toBeVisible();

  container.navigate(RouteNames.EVENT, { eventId: '2' });
  const tryAgain = screen.getByRole('button', { name: 'Try again' });
  await tryAgain.click();
  await expect.element(tryAgain).toBeVisible();
  broken.clear();
  await tryAgain.click();
  await expect.element(screen.getByText('Event 2')).toBeVisible();
});

test('whoever leaves a screen that broke can use the one below', async () => {
  let breakDown: (isBroken: boolean) => void = () => {};
  function EventScreen() {
    const [isBroken, setBroken] = useState(false);
    breakDown = setBroken;
    if (isBroken) throw new Error('No such market');
    return <Text>Event</Text>;
  }
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, RouteParams>>();
  const { screen } = await renderInApp(
    <NavigationContainer ref={container}>
      <Stack.Navigator screenLayout={screenLayout} screenOptions={{ animation: 'none', headerShown: false }}>
        <Stack.Screen name={RouteNames.MAIN}>{() => <TextInput aria-label="Search" />}</Stack.Screen>
        <Stack.Screen name={RouteNames.EVENT} component={EventScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  container.navigate(RouteNames.EVENT, {});
  await expect.element(screen.getByText('Event')).toBeVisible();
  breakDown(true);
  await screen.getByRole('button', { name: 'Go back' }).click();
  await screen.getByRole('textbox', { name: 'Search' }).click({ timeout: 2000 });
});

test('a screen that an odd answer brought down comes back by itself', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  let drawings = 0;
  let isOdd = true;
  function EventScreen() {
    drawings += 1;
    if (isOdd) throw new Error('No such market');
    return <Text>Event</Text>;
  }
  const { screen } = await open(EventScreen, {});
  drawings = 0;
  await vi.advanceTimersByTimeAsync(100_000);
  // Every ten seconds; React draws again what has thrown, before it gives up.
  expect(drawings).toBeLessThanOrEqual(20);
  isOdd = false;
  await vi.advanceTimersByTimeAsync(30_000);
  await expect.element(screen.getByText('Event')).toBeVisible();
});

test('a screen whose code can not be loaded has a way out, and is there once the network is back', async () => {
  const error = new Error('Failed to fetch the module');
  const load = vi.fn(async () => ({ default: () => <Text>Event</Text> }));
  const { screen, container } = await open(
    lazyScreen(load.mockRejectedValueOnce(error).mockRejectedValueOnce(error)),
    {},
  );
  await screen.getByRole('button', { name: 'Go back' }).click();
  await expect.element(screen.getByText('The tabs')).toBeVisible();

  container.navigate(RouteNames.EVENT, {});
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  globalThis.dispatchEvent(new Event('online'));
  await expect.element(screen.getByText('Event', { exact: true })).toBeVisible();
});

test('the focus goes to the heading of a screen that opens over the tabs, and back to what opened it, if that is still there', async () => {
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, RouteParams>>();
  let emptyBetslip = () => {};
  function Tabs() {
    const [hasSelections, setHasSelections] = useState(true);
    emptyBetslip = () => setHasSelections(false);
    return (
      <>
        <Text role="heading">Football</Text>
        {hasSelections && (
          <Pressable role="button" onPress={() => container.navigate(RouteNames.BETSLIP, {})}>
            <Text>Open</Text>
          </Pressable>
        )}
      </>
    );
  }
  const { screen } = await renderInApp(
    <NavigationContainer ref={container}>
      <Stack.Navigator screenLayout={screenLayout} screenOptions={{ animation: 'none', headerShown: false }}>
        <Stack.Screen name={RouteNames.MAIN} component={Tabs} />
        <Stack.Screen name={RouteNames.BETSLIP}>{() => <Text role="heading">Betslip</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const opener = screen.getByRole('button');
  await opener.click();
  await expect.element(screen.getByRole('heading', { name: 'Betslip' })).toHaveFocus();
  container.goBack();
  await expect.element(opener).toHaveFocus();

  await opener.click();
  await expect.element(screen.getByRole('heading', { name: 'Betslip' })).toHaveFocus();
  emptyBetslip();
  container.goBack();
  await expect.element(screen.getByRole('heading', { name: 'Football' })).toHaveFocus();
});

test('nothing can have the focus that lies under what shines through', async () => {
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, RouteParams>>();
  const { screen } = await renderInApp(
    <NavigationContainer ref={container}>
      <Stack.Navigator screenLayout={screenLayout} screenOptions={{ animation: 'none', headerShown: false }}>
        <Stack.Screen name={RouteNames.BETSLIP}>{() => <TextInput aria-label="Wager" />}</Stack.Screen>
        {[RouteNames.BET_PLACEMENT, RouteNames.SHARE_BET].map((name) => (
          <Stack.Screen key={name} name={name} options={{ presentation: 'transparentModal' }}>
            {() => <TextInput aria-label={name} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const field = (name: string) => screen.getByLabelText(name, { exact: true }).element() as HTMLElement;
  const canHaveFocus = (name: string) => {
    field(name).focus();
    return document.activeElement === field(name);
  };
  expect(canHaveFocus('Wager')).toBe(true);
  container.navigate(RouteNames.BET_PLACEMENT, {});
  await expect.poll(() => canHaveFocus(RouteNames.BET_PLACEMENT)).toBe(true);
  expect(canHaveFocus('Wager')).toBe(false);
  container.navigate(RouteNames.SHARE_BET, {});
  await expect.poll(() => canHaveFocus(RouteNames.SHARE_BET)).toBe(true);
  expect(canHaveFocus(RouteNames.BET_PLACEMENT)).toBe(false);
  container.goBack();
  await expect.element(screen.getByLabelText(RouteNames.BET_PLACEMENT)).toHaveFocus();
  expect(canHaveFocus('Wager')).toBe(false);
  container.goBack();
  await expect.element(screen.getByLabelText('Wager')).toHaveFocus();
});

test('what fades out of a closed screen covers nothing when the next one closes', async () => {
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, RouteParams>>();
  const { screen } = await renderInApp(
    <NavigationContainer ref={container}>
      <Stack.Navigator screenLayout={screenLayout} screenOptions={{ animation: 'none', headerShown: false }}>
        <Stack.Screen name={RouteNames.MAIN}>{() => <TextInput aria-label="Search" />}</Stack.Screen>
        <Stack.Screen name={RouteNames.EVENT}>{() => <Text>Event</Text>}</Stack.Screen>
        <Stack.Screen name={RouteNames.BETSLIP}>
          {() => (
            <Animated.View exiting={FadeOut.duration(1000)}>
              <Text>+150</Text>
            </Animated.View>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  container.navigate(RouteNames.EVENT, {});
  container.navigate(RouteNames.BETSLIP, {});
  await expect.element(screen.getByText('+150')).toBeVisible();
  container.goBack();
  await expect.element(screen.getByText('Event')).toBeVisible();
  container.goBack();
  await expect.element(screen.getByText('Event')).not.toBeInTheDocument();
  await screen.getByRole('textbox', { name: 'Search' }).click({ timeout: 2000 });
});

const createLateScreen = () =>
  lazyScreen(async () => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    return { default: () => <Text role="heading">Odds format</Text> };
  });
const drawField = () => (
  <>
    <Text role="heading">Search</Text>
    <TextInput autoFocus />
  </>
);

test.each([
  ['the title that the navigation draws', { title: 'Preferences' }, createLateScreen(), 'Preferences'],
  ['its own heading, which comes with its code', { headerShown: false }, createLateScreen(), 'Odds format'],
  ['the field that has asked for it', { headerShown: false }, drawField, ''],
])('of an opened screen the focus gets %s', async (_what, options, component, text) => {
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, RouteParams>>();
  const { screen } = await renderInApp(
    <NavigationContainer ref={container}>
      <Stack.Navigator screenLayout={screenLayout}>
        <Stack.Screen name={RouteNames.MAIN}>{() => null}</Stack.Screen>
        <Stack.Screen name={RouteNames.PREFERENCES} component={component} options={options} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  container.navigate(RouteNames.PREFERENCES, {});
  const owner = text ? screen.getByRole('heading', { name: text }) : screen.getByRole('textbox');
  await expect.element(owner).toHaveFocus();
  await new Promise((resolve) => afterPaint(() => resolve(undefined)));
  await expect.element(owner).toHaveFocus();
});
