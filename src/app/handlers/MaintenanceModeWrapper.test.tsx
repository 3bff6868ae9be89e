import '#/testing/withPages';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { buildDownloadDialog } from '#/account/geolocation/dialogs/buildDownloadDialog';
import { Alert } from '#/navigation/dialogs/Alert';
import { alertActions } from '#/navigation/model/alertSlice';
import { getCasinoAlertConfig } from '#/navigation/products/casinoTransfer';
import { staticActions } from '#/store/static/staticSlice';
import { renderInApp } from '#/testing/renderInApp';
import { rootReducer } from '../store/rootReducer';
import { MaintenanceModeWrapper } from './MaintenanceModeWrapper';

test('the maintenance makes way for whoever leaves for the casino’s site, whatever was open beneath it', async () => {
  const closing = staticActions.receiveMaintenanceModeOn({ maintenanceMode: true, casinoEnabled: true });
  const { screen, store } = await renderInApp(
    <MaintenanceModeWrapper>
      <Alert />
    </MaintenanceModeWrapper>,
    { state: rootReducer(undefined, closing) },
  );
  store.dispatch(alertActions.showAlert(buildDownloadDialog('https://plugin.example/')));
  const notice = screen.getByText('Sorry, we');
  await expect.element(notice).toBeVisible();
  expect(screen.getByRole('dialog').query()).toBeNull();

  store.dispatch(alertActions.showAlert(getCasinoAlertConfig(false, { transfer: { into: { holdForMs: 60_000 } } })));
  await screen.getByText('Try again').click();
  await expect.element(screen.getByText('Transferring you to...')).toBeVisible();
  expect(notice.query()).toBeNull();

  await userEvent.keyboard('{Escape}');
  await expect.element(notice).toBeVisible();
});
