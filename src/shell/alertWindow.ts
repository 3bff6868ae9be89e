import { Alert, type AlertButton } from 'react-native';

export interface AlertWindowOptions {
  /** Whether a press beside the window closes it. */
  cancelable?: boolean;
  onDismiss?(): void;
}

/** The platform's own window over the app. An empty list of buttons leaves the customer no way past it. */
export function alertWindow(title: string, message?: string, buttons?: AlertButton[], options?: AlertWindowOptions) {
  Alert.alert(title, message, buttons, { cancelable: false, ...options });
}
