import { NavigationRouteContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { alertActions } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { renderInApp } from '#/testing/renderInApp';
import DeepLinkAddToBetSlipScreen from './DeepLinkAddToBetSlipScreen';

test('who doesn’t wait for a shared bet can use the page below at once', async () => {
  createTestFlags({});
  const params = { marketId: '1.2', selectionId: '7' };
  const closeScreen = vi.fn();
  const { store } = await renderInApp(
    <NavigationRouteContext value={{ key: 'link', name: RouteNames.DEEPLINK_ADD_TO_BETSLIP, params } as never}>
      <DeepLinkAddToBetSlipScreen />
    </NavigationRouteContext>,
    {
      dependencies: {
        router: { closeScreen },
        methods: { [HostType.MGA]: { getMarkets: { fetch: () => ({ promise: new Promise(() => {}) }) } } },
      },
    },
  );
  const dialogId = DialogConstants.DIALOG_ID_BETSLIP_DEEPLINK_FETCHING;
  await expect.poll(() => store.getState().alert.dialogQueue).toMatchObject([{ id: dialogId }]);
  expect(closeScreen).not.toHaveBeenCalled();
  store.dispatch(alertActions.actionAlert({ dialogId, buttonId: 'close' }));
  expect(closeScreen).toHaveBeenCalledWith('link');
});
