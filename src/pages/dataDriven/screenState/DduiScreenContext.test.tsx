import { expect, test } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { DduiScreenProvider, useDduiScreenContext } from './DduiScreenContext';

const marketAttachmentsData = { events: { 5: { eventId: 5, name: 'Lions @ Bears' } } };
const tabBarData = { tabs: [{ id: 'today', label: 'Today', content: [], marketAttachmentsData }] };

function Answer() {
  const { dispatch } = useDduiScreenContext();
  const receive = () => dispatch({ type: 'receiveTabBarDataAction', payload: { tabBarData, tabBarIndex: 0 } });
  return <button onClick={receive}>Answer</button>;
}

test('the games of a tab are known, also before they have markets', async () => {
  const analytics = { log: () => undefined, setScreenParams: () => undefined, getCurrentScreenParams: () => undefined };
  const { screen, store } = await renderInApp(
    <DduiScreenProvider routeName={RouteNames.HOME} items={[{ component: 'TabBar' }]}>
      <Answer />
    </DduiScreenProvider>,
    { dependencies: { analytics } },
  );
  await screen.getByText('Answer').click();
  expect(store.getState().cache.cmsContent.events[5]?.name).toBe('Lions @ Bears');
});
