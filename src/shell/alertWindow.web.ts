import { Alert, type AlertButton } from 'react-native';
import type { AlertWindowOptions } from './alertWindow';
import { platformName } from './bridge/platformName';

export type { AlertWindowOptions };

/** Its colours are those that the browser has for the page's mode. The page behind it is dimmed as behind other dialogs. */
const windowStyle =
  'box-sizing: border-box; max-width: min(400px, 90vw); padding: 20px; font: 15px Inter, sans-serif; ' +
  'border: 1px solid light-dark(transparent, #3d4b51); border-radius: 12px; box-shadow: 0 0 0 100vmax rgb(0 0 0 / 40%); ' +
  'outline: none';
const buttonStyle =
  'min-height: 44px; padding: 0 12px; border: 0; background: none; font: bold 15px Inter, sans-serif; ' +
  'color: light-dark(#066370, #4dc7db); cursor: pointer';

/** Until then a click was on its way to what the window has come to cover, or is the second one on the last answer. */
const SOONEST_ANSWER_IN_MS = 600;

const stop = (event: Event) => event.stopImmediatePropagation();

/** The browser's own modal window: the library's alert draws nothing on a web page. */
function showDialog(
  title: string,
  message = '',
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false, onDismiss }: AlertWindowOptions = {},
) {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = windowStyle;
  dialog.setAttribute('role', 'alertdialog');
  dialog.tabIndex = -1;
  dialog.setAttribute('aria-label', title);
  dialog.setAttribute('aria-description', message);
  const heading = document.createElement('h2');
  heading.style.cssText = 'margin: 0 0 8px; font-size: 17px';
  const text = document.createElement('p');
  text.style.whiteSpace = 'pre-line';
  const row = document.createElement('div');
  row.style.cssText = 'display: flex; justify-content: flex-end; gap: 8px';
  heading.textContent = title;
  text.textContent = message;
  /** Only a window that is closed first gives the focus back to what opened it. */
  function leave() {
    dialog.close();
    dialog.remove();
  }
  let cancelButton: HTMLButtonElement | undefined;
  for (const { text: label = '', style, onPress } of buttons) {
    const button = document.createElement('button');
    if (style === 'cancel') cancelButton = button;
    button.style.cssText = buttonStyle;
    button.textContent = label;
    button.onclick = () => {
      leave();
      onPress?.();
    };
    row.append(button);
  }
  // Keys needn't wait: at first no button has the focus.
  row.style.pointerEvents = 'none';
  setTimeout(() => (row.style.pointerEvents = ''), SOONEST_ANSWER_IN_MS);
  dialog.append(heading, text, row);
  function show() {
    dialog.showModal();
    // The first button would have it, with a ring around it, also after a press of the mouse.
    dialog.focus();
  }
  dialog.onkeydown = ({ key }) => {
    // A sheet beneath would close, too, when the key is released: by then the window has gone.
    if (key === 'Escape') window.addEventListener('keyup', stop, { capture: true, once: true });
  };
  // A browser closes a window that has refused Escape once before.
  dialog.onclose = () => {
    if (dialog.isConnected) show();
  };
  dialog.oncancel = (event) => {
    event.preventDefault();
    if (cancelButton) return cancelButton.click();
    if (!cancelable) return;
    leave();
    onDismiss?.();
  };
  document.body.append(dialog);
  show();
}

/** For the browser's "back". Tells whether the window on top has closed, if there is one. */
export function cancelAlertWindow(): boolean | undefined {
  const top = [...document.querySelectorAll('dialog[role="alertdialog"]')].at(-1);
  top?.dispatchEvent(new Event('cancel', { cancelable: true }));
  return top && !top.isConnected;
}

export function alertWindow(title: string, message?: string, buttons?: AlertButton[], options?: AlertWindowOptions) {
  if (platformName === 'web') return showDialog(title, message, buttons, options);
  // A shell that is drawn in the browser has lent the library its window.
  Alert.alert(title, message, buttons, { cancelable: false, ...options });
}
