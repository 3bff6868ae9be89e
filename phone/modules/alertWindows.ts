import { BehaviorSubject } from 'rxjs';

export interface AlertWindow {
  title: string;
  message: string;
  /** In the order in which they are read. */
  buttons: string[];
  isCancelable: boolean;
  press(button: string): void;
  dismiss(): void;
}

type OnAction = (action: string, buttonKey?: number) => void;

interface DialogConfig {
  title?: string;
  message?: string;
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
  cancelable?: boolean;
}

const buttonKeys = { buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 } as const;
const slots = Object.keys(buttonKeys) as (keyof typeof buttonKeys)[];
const constants = { buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...buttonKeys };

/** The windows that stand over the app, the topmost last. */
export class AlertWindows extends BehaviorSubject<readonly AlertWindow[]> {
  constructor() {
    super([]);
  }

  /** The platform's side of React Native's `Alert`. */
  readonly nativeModule = {
    getConstants: () => constants,
    ...constants,
    showAlert: (config: DialogConfig, _onError: unknown, onAction: OnAction) => {
      const keys = slots.filter((slot) => config[slot] !== undefined);
      const close = (action: string, buttonKey?: number) => {
        this.next(this.value.filter((other) => other !== window));
        onAction(action, buttonKey);
      };
      const window: AlertWindow = {
        title: config.title ?? '',
        message: config.message ?? '',
        buttons: keys.map((slot) => config[slot] ?? ''),
        isCancelable: config.cancelable ?? false,
        press(label) {
          const slot = keys.find((key) => config[key] === label);
          if (!slot) throw new Error(`The window "${this.title}" has no button "${label}"`);
          close(constants.buttonClicked, buttonKeys[slot]);
        },
        dismiss: () => close(constants.dismissed),
      };
      this.next([...this.value, window]);
    },
  };
}
