import { Alert, type AlertButton } from 'react-native';

export interface AlertWindowOptions {
  /** Whether a press beside the window closes it. */
  cancelable?: boolean;
  onDismiss?(): void;
}

/** Some press everything twice: an answer that comes sooner was the second press on what has opened the window. */
const SOONEST_ANSWER_IN_MS = 600;

/** The platform's own window over the app. An empty list of buttons leaves the customer no way past it. */
export function alertWindow(title: string, message?: string, buttons?: AlertButton[], options?: AlertWindowOptions) {
  const openedAt = performance.now();
  const patientButtons = buttons?.map((button) => ({
    ...button,
    onPress() {
      // The platform has closed the window.
      if (performance.now() - openedAt < SOONEST_ANSWER_IN_MS) alertWindow(title, message, buttons, options);
      else button.onPress?.();
    },
  }));
  Alert.alert(title, message, patientButtons, { cancelable: false, ...options });
}

/** The platform's window hears of its back button before the app does. */
export const cancelAlertWindow = (): boolean | undefined => undefined;
