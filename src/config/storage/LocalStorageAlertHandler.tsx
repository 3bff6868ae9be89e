import { useEffect, useEffectEvent } from 'react';
import { isLocalStorageAvailable } from './isLocalStorageAvailable';

/** The dialog that tells the customer; the dialogs lie in a room above, which hands in the way to show one. */
export interface StorageAlert {
  id: 'DIALOG_ID_LOCAL_STORAGE_UNAVAILABLE';
  contentStyle: 'Alert';
  title: string;
  message: string;
  buttons: { id: 'neutral'; text: string; title: string }[];
}

interface LocalStorageAlertHandlerProps {
  logger(message: string): void;
  showAlert(alert: StorageAlert): void;
}

/** Tells the customer once when nothing can be kept on this device. */
export function LocalStorageAlertHandler({ logger, showAlert }: LocalStorageAlertHandlerProps) {
  const checkStorage = useEffectEvent(() => {
    if (isLocalStorageAvailable(logger)) return;
    const okButton = QVLocalisedString('modal.okButton.title');
    showAlert({
      id: 'DIALOG_ID_LOCAL_STORAGE_UNAVAILABLE',
      contentStyle: 'Alert',
      title: QVLocalisedString('localStorage.modal.header'),
      message: QVLocalisedString('localStorage.modal.body'),
      buttons: [{ id: 'neutral', text: okButton, title: okButton }],
    });
  });
  useEffect(() => checkStorage(), []);
  return null;
}
