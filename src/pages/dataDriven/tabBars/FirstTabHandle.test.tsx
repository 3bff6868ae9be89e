/*
 * Checks that the button in the toast for an added leg opens the first tab of the page. Page puts
 * FirstTabHandle and PassTheLegToasts under one DduiScreenProvider and joins them by a ref: the
 * first fills it, the second calls it. The test opens the second tab, raises the toast through the
 * store and presses its button.
 */
import { useRef } from 'react';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { PassTheLegToasts } from '#/parlays/passTheLeg/toasts/PassTheLegToasts';
import { showPassTheLegToast } from '#/parlays/passTheLeg/toasts/showPassTheLegToast';
import { ToastActions, ToastType } from '#/parlays/model/passTheLegSlice';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { DduiScreenProvider, useDduiScreenContext } from '../screenState/DduiScreenContext';
import { FirstTabHandle, type ShowFirstTab } from './FirstTabHandle';

/**
 * The content's id carries the tab's id, so the list that Page prints tells which tab is open.
 */
const tab = (id: string) => ({ id, label: id, content: [{ component: 'Text', id: `content of ${id}` }] });

function Page() {
  const { state, dispatch } = useDduiScreenContext();
  const showLegs = useRef<ShowFirstTab>(null);
  const load = () =>
    dispatch({
      type: 'receiveTabBarDataAction',
      payload: { tabBarData: { tabs: [tab('legs'), tab('games')] }, selectedTabId: 'games', tabBarIndex: 0 },
    });
  return (
    <>
      <button onClick={load}>Load</button>
      <p>{state.listData?.items.map(({ id }) => id).join()}</p>
      <FirstTabHandle handle={showLegs} />
      <PassTheLegToasts collabBetSlipId="g" showLegs={() => showLegs.current?.()} />
    </>
  );
}

test('whoever has added a leg can go on to the legs of all', async () => {
  // getDataDrivenContent has no fetch here, so the content that appears must come from the tabs
  // that load has put in the state.
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <DduiScreenProvider routeName={RouteNames.PASS_THE_LEG} items={[{ component: 'TabBar', id: 'bar' }]}>
        <Page />
      </DduiScreenProvider>
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        methods: { [HostType.GATEWAY_BASE_URL]: { getDataDrivenContent: {} } },
      },
    },
  );
  await screen.getByText('Load').click();
  // Waits until the tabs are in the state: without a first tab the handle returns and does
  // nothing.
  await expect.element(screen.getByText('bar,content of games')).toBeVisible();
  const leg = { dispatch: store.dispatch, collabBetSlipId: 'g', type: ToastType.SUCCESS, action: ToastActions.ADD };
  showPassTheLegToast(leg);
  await screen.getByRole('button', { name: /See legs/ }).click();
  await expect.element(screen.getByText('bar,content of legs')).toBeVisible();
});
