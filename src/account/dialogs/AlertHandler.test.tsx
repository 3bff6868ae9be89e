import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { alertActions } from '#/navigation/model/alertSlice';
import { AlertHandler } from './AlertHandler';

test('dialogs without a sender of their own are answered', async () => {
  const openAppSettings = vi.fn(async () => undefined);
  const { store, navigate } = await renderInApp(<AlertHandler />, {
    dependencies: { deviceSettings: { openAppSettings } },
  });
  const press = (dialogId: string, buttonId: string) =>
    store.dispatch(alertActions.actionAlert({ dialogId, buttonId }));
  press('DIALOG_ID_SESSION_TIMEOUT', 'neutral');
  expect(navigate).not.toHaveBeenCalled();
  press('DIALOG_ID_SESSION_TIMEOUT', 'positive');
  expect(navigate).toHaveBeenCalledExactlyOnceWith('login', {}, { force: true });
  press('DIALOG_ID_NATIVE_LOCATION_PRECISE_ERROR', 'positive');
  expect(openAppSettings).toHaveBeenCalledOnce();
});
