/*
 * Renders the handler in a browser whose storage refuses writes, and expects one log line and one
 * alert.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import '#/config/copy/QVLocalisedString';
import { LocalStorageAlertHandler } from './LocalStorageAlertHandler';

afterEach(() => vi.restoreAllMocks());

test('the customer of a browser without storage is told once', async () => {
  // The probe begins with a write, so a throwing `setItem` is enough to make storage count as
  // unavailable.
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('Blocked');
  });
  const logger = vi.fn();
  const showAlert = vi.fn();
  const screen = await render(<LocalStorageAlertHandler logger={logger} showAlert={showAlert} />);
  // Passes a new `showAlert` function: the effect has an empty dependency list, so a changed prop
  // must not bring a second alert.
  await screen.rerender(<LocalStorageAlertHandler logger={logger} showAlert={(alert) => showAlert(alert)} />);

  expect(logger).toHaveBeenCalledExactlyOnceWith('Local storage is not available: Error: Blocked');
  expect(showAlert).toHaveBeenCalledExactlyOnceWith({
    id: 'DIALOG_ID_LOCAL_STORAGE_UNAVAILABLE',
    contentStyle: 'Alert',
    title: QVLocalisedString('localStorage.modal.header'),
    message: QVLocalisedString('localStorage.modal.body'),
    buttons: [{ id: 'neutral', text: 'OK', title: 'OK' }],
  });
});
