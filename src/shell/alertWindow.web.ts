import { Alert, type AlertButton } from 'react-native';
import type { AlertWindowOptions } from './alertWindow';
import { platformName } from './bridge/platformName';

export type { AlertWindowOptions };

/** The browser's own modal window: the library's alert draws nothing on a web page. */
function showDialog(
  title: string,
  message = '',
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false, onDismiss }: AlertWindowOptions = {},
) {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = 'max-width: 320px; border: 0; border-radius: 12px; padding: 20px; font: 15px sans-serif';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  const heading = document.createElement('h2');
  heading.style.cssText = 'margin: 0 0 8px; font-size: 17px';
  const text = document.createElement('p');
  text.style.whiteSpace = 'pre-line';
  const row = document.createElement('div');
  row.style.cssText = 'display: flex; justify-content: flex-end; gap: 8px';
  heading.textContent = title;
  text.textContent = message;
  for (const { text: label = '', onPress } of buttons) {
    const button = document.createElement('button');
    button.style.cssText =
      'min-height: 44px; padding: 0 12px; border: 0; background: none; color: #005e69; font: bold 15px sans-serif';
    button.textContent = label;
    button.onclick = () => {
      dialog.remove();
      onPress?.();
    };
    row.append(button);
  }
  dialog.append(heading, text, row);
  dialog.oncancel = (event) => {
    event.preventDefault();
    if (!cancelable) return;
    dialog.remove();
    onDismiss?.();
  };
  document.body.append(dialog);
  dialog.showModal();
}

export function alertWindow(title: string, message?: string, buttons?: AlertButton[], options?: AlertWindowOptions) {
  if (platformName === 'web') return showDialog(title, message, buttons, options);
  // A shell that is drawn in the browser has lent the library its window.
  Alert.alert(title, message, buttons, { cancelable: false, ...options });
}
