import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { handInParts } from '#/config/dependencies/appPart';
import { RouteNames } from '#/config/routes/routeNames';
import { Owner } from '#/config/session/owner';
import { openLayer } from '#/design-system/layers/openLayers';
import { createBrowserHistory, layThreshold } from './browserHistory';
import { firstUsers } from './firstUsers';
import { createMatchUrl } from './matchUrl';
import type { RouteParams } from './routerTypes';
import { numberForm } from '../routes/linkParams';
import { toRoutes } from '../routes/pageTable';

const pages = {
  [RouteNames.SPORT]: { path: '/sports/:eventTypeName' },
  [RouteNames.BOX_SCORE]: { path: '/box-score', linkParams: { eventId: numberForm } },
  [RouteNames.PASS_THE_LEG]: { path: '/group', owner: Owner.CUSTOMER },
  [RouteNames.LOGIN]: { path: '/login' },
};
handInParts({ pages });
const matchUrl = createMatchUrl(toRoutes(pages));
const Stack = createNativeStackNavigator();
const getAddress = () => location.pathname + location.search;
beforeEach(() => history.pushState(null, '', '/'));

async function openSite(getUserId = (): string | undefined => undefined) {
  const container = createNavigationContainerRef<Record<string, RouteParams>>();
  const browserHistory = createBrowserHistory({
    container,
    findDestination: (address) => matchUrl(address) ?? undefined,
    getTabStacks: () => new Map(),
    getUserId,
  });
  function Site() {
    useEffect(() => browserHistory.listen(), []);
    return (
      <NavigationContainer
        ref={container}
        initialState={browserHistory.getStateOfAddress()}
        onReady={browserHistory.follow}
        onStateChange={browserHistory.follow}
      >
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          {[RouteNames.MAIN, ...Object.keys(pages), RouteNames.EVENT_MODAL].map((name) => (
            <Stack.Screen key={name} name={name}>
              {({ route }) => <Text>{`page ${name} ${(route.params as RouteParams)?.eventTypeName ?? ''}`}</Text>}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    );
  }
  const moveTo = (name: string, params: RouteParams) =>
    browserHistory.moveOn('navigate', () => container.navigate(name, params));
  return { screen: await render(<Site />), container, moveTo };
}

test("the browser's address has what the page needs to open again, and its back button leads to the one before", async () => {
  const { screen, container } = await openSite();
  container.navigate(RouteNames.SPORT, { eventTypeName: 'golf', tab: 'Top 10', tabOfPage: 'Top 10', betKey: 'secret' });
  await expect.poll(getAddress).toBe('/sports/golf?tab=top-10');
  container.navigate(RouteNames.BOX_SCORE, { 'eventId%5B0%5D': '7', 'eventId[1]': '8', isModal: true });
  await expect.poll(getAddress).toBe('/box-score?eventId%5B0%5D=7&eventId%5B1%5D=8');

  // What opens over a page leaves the address as it is.
  container.navigate(RouteNames.EVENT_MODAL, {});
  await expect.element(screen.getByText(`page ${RouteNames.EVENT_MODAL}`)).toBeVisible();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(getAddress()).toBe('/box-score?eventId%5B0%5D=7&eventId%5B1%5D=8');
  history.back();
  await expect.element(screen.getByText(`page ${RouteNames.BOX_SCORE}`)).toBeVisible();

  // Started anew, the site remembers no page but that of the address.
  await screen.unmount();
  const { screen: anew } = await openSite();
  await expect.element(anew.getByText(`page ${RouteNames.BOX_SCORE}`)).toBeVisible();
  history.back();
  await expect.element(anew.getByText(`page ${RouteNames.SPORT}`)).toBeVisible();
});

test('a page in which a web page has gone on closes to the one before it, also where the browser only steps back', async () => {
  const { screen, container, moveTo } = await openSite();
  vi.stubGlobal('navigation', undefined);
  onTestFinished(() => void vi.unstubAllGlobals());
  moveTo(RouteNames.SPORT, { eventTypeName: 'golf' });
  await expect.poll(getAddress).toBe('/sports/golf');
  moveTo(RouteNames.BOX_SCORE, { eventId: '7' });
  await expect.poll(getAddress).toBe('/box-score?eventId=7');
  const webPage = document.createElement('iframe');
  document.body.append(webPage);
  for (const step of ['e-mail', 'code', 'done']) {
    webPage.src = `data:text/plain,${step}`;
    await new Promise((resolve) => (webPage.onload = resolve));
  }
  webPage.remove();
  container.goBack();
  await expect.element(screen.getByText(`page ${RouteNames.SPORT}`)).toBeVisible();
  await expect.poll(getAddress).toBe('/sports/golf');
  history.back();
  await expect.element(screen.getByText(`page ${RouteNames.MAIN}`)).toBeVisible();
});

test('"back" and "forward" lead to the pages that one screen has shown one after the other', async () => {
  const { screen, moveTo } = await openSite();
  const sport = (name: string) => screen.getByText(`page ${RouteNames.SPORT} ${name}`);
  for (const eventTypeName of ['golf', 'soccer']) {
    moveTo(RouteNames.SPORT, { eventTypeName });
    await expect.poll(getAddress).toBe(`/sports/${eventTypeName}`);
  }
  history.back();
  await expect.element(sport('golf')).toBeVisible();
  history.forward();
  await expect.element(sport('soccer')).toBeVisible();
});

test('"back" closes what is open over a page, also over the first one, and only then leaves the page', async () => {
  layThreshold();
  const { screen, container } = await openSite();
  const onBack = vi.fn(() => {
    close();
    return true;
  });
  await screen.getByText(`page ${RouteNames.MAIN}`).click();
  let close = openLayer({ onBack });
  history.back();
  await expect.poll(() => onBack.mock.calls.length).toBe(1);
  // The browser takes a moment to return to the page.
  await expect.poll(() => history.state).toEqual({ place: 0 });

  container.navigate(RouteNames.SPORT, { eventTypeName: 'golf' });
  await expect.poll(getAddress).toBe('/sports/golf');
  // Firefox takes the two entries of the first page for one.
  for (const [index, count] of [-1, -2].entries()) {
    close = openLayer({ onBack });
    history.go(count);
    await expect.poll(() => onBack.mock.calls.length).toBe(index + 2);
    await expect.poll(() => history.state).toEqual({ place: 1 });
    expect(getAddress()).toBe('/sports/golf');
    await expect.element(screen.getByText(`page ${RouteNames.SPORT}`)).toBeVisible();
  }
  history.back();
  await expect.element(screen.getByText(`page ${RouteNames.MAIN}`)).toBeVisible();
});

test('"forward" and a step over several pages lead there whatever is open', async () => {
  const { screen, moveTo } = await openSite();
  const pages = ['golf', 'soccer', 'tennis'];
  for (const eventTypeName of pages) {
    moveTo(RouteNames.SPORT, { eventTypeName });
    await expect.poll(getAddress).toBe(`/sports/${eventTypeName}`);
  }
  for (const [count, name] of [
    [-2, 'golf'],
    [1, 'soccer'],
  ] as const) {
    const close = openLayer({ onBack: () => (close(), true) });
    history.go(count);
    await expect.element(screen.getByText(`page ${RouteNames.SPORT} ${name}`)).toBeVisible();
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(getAddress()).toBe(`/sports/${name}`);
  }
});

test('"back" and "forward" pass over what was another customer’s own', async () => {
  let userId = 'ann';
  const { container, moveTo } = await openSite(() => userId);
  const opened = [
    [RouteNames.SPORT, { eventTypeName: 'golf' }, '/sports/golf'],
    [RouteNames.PASS_THE_LEG, {}, '/group'],
    [RouteNames.BOX_SCORE, { eventId: '7' }, '/box-score?eventId=7'],
  ] as const;
  for (const [name, params, address] of opened) {
    moveTo(name, params);
    await expect.poll(getAddress).toBe(address);
    firstUsers.set(container.getCurrentRoute()?.key ?? '', userId);
  }
  userId = 'bob';
  history.back();
  await expect.poll(() => container.getCurrentRoute()?.name).toBe(RouteNames.SPORT);
  history.forward();
  await expect.poll(() => container.getCurrentRoute()?.name).toBe(RouteNames.BOX_SCORE);
  expect(getAddress()).toBe('/box-score?eventId=7');
  userId = 'ann';
  history.back();
  await expect.poll(() => container.getCurrentRoute()?.name).toBe(RouteNames.PASS_THE_LEG);
});

test('"back" and "forward" pass over the log-in of who is logged in, also after the site was loaded anew', async () => {
  let isLoggedIn = false;
  const open = () => openSite(() => (isLoggedIn ? 'ann' : undefined));
  const { screen, container, moveTo } = await open();
  for (const eventTypeName of ['golf', 'tennis']) {
    moveTo(RouteNames.SPORT, { eventTypeName });
    await expect.poll(getAddress).toBe(`/sports/${eventTypeName}`);
    moveTo(RouteNames.LOGIN, {});
    await expect.poll(getAddress).toBe('/login');
  }
  isLoggedIn = true;

  async function lookAround({ getCurrentRoute }: typeof container) {
    history.back();
    await expect.poll(getAddress).toBe('/sports/golf');
    history.forward();
    await expect.poll(getAddress).toBe('/sports/tennis');
    const page = getCurrentRoute()?.key;
    // Behind it lies nothing but a log-in.
    history.forward();
    await new Promise((resolve) => setTimeout(resolve, 200));
    await expect.poll(getAddress).toBe('/sports/tennis');
    expect(getCurrentRoute()?.key).toBe(page);
  }
  history.back();
  await expect.poll(getAddress).toBe('/sports/tennis');
  await lookAround(container);
  history.back();
  await expect.poll(getAddress).toBe('/sports/golf');
  await screen.unmount();
  const anew = await open();
  history.forward();
  await expect.poll(getAddress).toBe('/sports/tennis');
  await lookAround(anew.container);
});

test('where the last page of the way was another customer’s own, "forward" stays at the page before it', async () => {
  let userId = 'ann';
  const { container, moveTo } = await openSite(() => userId);
  for (const eventTypeName of ['golf', 'tennis', 'hockey']) {
    moveTo(RouteNames.SPORT, { eventTypeName });
    await expect.poll(getAddress).toBe(`/sports/${eventTypeName}`);
  }
  history.go(-2);
  await expect.poll(getAddress).toBe('/sports/golf');
  moveTo(RouteNames.PASS_THE_LEG, {});
  await expect.poll(getAddress).toBe('/group');
  firstUsers.set(container.getCurrentRoute()?.key ?? '', userId);
  history.back();
  await expect.poll(getAddress).toBe('/sports/golf');
  userId = 'bob';
  const hasArrived = new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }));
  history.forward();
  await hasArrived;
  await expect.poll(getAddress).toBe('/sports/golf');
});
