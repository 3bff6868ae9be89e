import { useStore } from 'react-redux';
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { DduiScreenProvider, useDduiScreenContext } from '../../screenState/DduiScreenContext';
import type { PillBarItem, TabRecord } from '../../screenState/screenStateTypes';
import { PillBarComponent } from './PillBarComponent';

const tab = (id: string): TabRecord => {
  const items = Array.from({ length: 12 }, (_, index) => ({ id: `${id}-${index}`, label: `${id} pill ${index + 1}` }));
  return { id, label: id, content: [{ component: 'PillBar', id, items }] };
};
const nothing = () => undefined;
const analytics = { log: nothing, setScreenParams: nothing, getCurrentScreenParams: nothing };
const tabBarData = { tabs: [tab('Home'), tab('Away')] };

/** Draws the bar of whichever tab in one place, as a list that recycles its rows does. */
function Page() {
  const { dispatch } = useStore();
  const { state, dispatch: change } = useDduiScreenContext();
  const bar = state.listData?.items[1] as PillBarItem | undefined;
  const select = (selectedTabId: string) =>
    change({ type: 'receiveTabBarDataAction', payload: { tabBarData, selectedTabId, tabBarIndex: 0 } });
  const place = { index: 1, dispatch, dataDrivenUiKey: 'home', routeName: RouteNames.HOME };
  return (
    <div style={{ width: '100%' }}>
      <button onClick={() => select('Home')}>To home</button>
      <button onClick={() => select('Away')}>To away</button>
      {bar && <PillBarComponent items={bar.items ?? []} {...place} />}
    </div>
  );
}

test('the pills of another tab begin with the first', async () => {
  createTestFlags();
  const { screen } = await renderInApp(
    <DduiScreenProvider routeName={RouteNames.HOME} items={[{ component: 'TabBar' }]}>
      <Page />
    </DduiScreenProvider>,
    { dependencies: { analytics } },
  );
  await screen.getByText('To home').click();
  await screen.getByText('Home pill 12').click();
  await screen.getByText('To away').click();
  await expect.element(screen.getByText('Away pill 1', { exact: true })).toBeInViewport();
});
