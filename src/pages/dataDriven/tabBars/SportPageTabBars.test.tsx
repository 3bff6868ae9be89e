import { useStore } from 'react-redux';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { renderComponent } from '../components/renderComponent';
import { renderMap } from '../components/renderMap';
import { DduiScreenProvider, useDduiScreenContext } from '../screenState/DduiScreenContext';

const row = (label: string) => ({ component: 'LinkRow', label });
const group = (id: string, ...filters: string[]) => ({
  id,
  label: id,
  content: [
    {
      component: 'TabBar',
      id: `bar of ${id}`,
      tabs: filters.map((label, index) => ({
        id: label,
        label,
        content: index === 0 ? [row(`Bets on ${label}`)] : [],
      })),
    },
  ],
});

function Rows() {
  const { dispatch } = useStore();
  const place = { routeName: RouteNames.SPORT, dispatch, dataDrivenUiKey: 'sport' };
  return useDduiScreenContext().state.listData?.items.map((item, index) =>
    renderComponent(item, renderMap, { ...place, index }, `${item.component}-${index}`),
  );
}

test('who leaves a filter with its group isn’t taken back to it by the next refresh', async () => {
  createTestFlags();
  const fetch = (route: string, _token: unknown, { tabId }: { tabId?: string }) => ({
    promise: Promise.resolve(
      route.endsWith('tabBar')
        ? { tabs: [group('Games', 'NFL', 'NCAAF'), group('Futures', 'Super Bowl')] }
        : { id: tabId, label: tabId, content: [row(`Bets on ${tabId}`)] },
    ),
  });
  const methods = { [HostType.GATEWAY_BASE_URL]: { getDataDrivenContent: { fetch } } };
  const analytics = { log: () => undefined, setScreenParams: () => undefined };
  const router = {
    idForCurrentRoute: () => undefined,
    router: { getState: () => undefined, subscribe: () => () => undefined },
  };
  const { screen, store } = await renderInApp(
    <DduiScreenProvider routeName={RouteNames.SPORT} items={[{ component: 'SimpleTabBar', id: '6423' }]}>
      <Rows />
    </DduiScreenProvider>,
    { dependencies: { methods, router, analytics } },
  );
  const refresh = () => store.getState().dataDrivenUiController.pollingRegistry.sport?.registrations.tabBar?.callback();

  await refresh();
  await screen.getByText('NCAAF', { exact: true }).click();
  await refresh();
  await expect.element(screen.getByText('Bets on NCAAF')).toBeVisible();
  await screen.getByText('Futures').click();
  await refresh();
  await expect.element(screen.getByText('Bets on Super Bowl')).toBeVisible();
  expect(screen.getByText('Bets on NCAAF').query()).toBeNull();
});
