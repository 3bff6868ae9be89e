import { BehaviorSubject } from 'rxjs';

export interface AlertWindow {
  title: string;
  message: string;
  buttons: { text: string; press(): void }[];
  /** Closes the window as a press beside it does; absent where only a button leads on. */
  dismiss?(): void;
}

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

  /** Resolves with the position of the pressed button; with nothing when the window was dismissed. */
  ask(title: string, message: string, buttons: string[], isCancelable = false): Promise<number | undefined> {
    return new Promise((resolve) => {
      const close = (answer?: number) => () => {
        this.next(this.value.filter((other) => other !== window));
        resolve(answer);
      };
      const window: AlertWindow = {
        title,
        message,
        buttons: buttons.map((text, index) => ({ text, press: close(index) })),
        dismiss: isCancelable ? close() : undefined,
      };
      this.next([...this.value, window]);
    });
  }

  /** The platform's side of React Native's `Alert`. */
  readonly nativeModule = {
    getConstants: () => constants,
    showAlert: async (
      config: DialogConfig,
      _onError: unknown,
      onAction: (action: string, buttonKey?: number) => void,
    ) => {
      const used = slots.filter((slot) => config[slot] !== undefined);
      const labels = used.map((slot) => config[slot] ?? '');
      const pressed = await this.ask(config.title ?? '', config.message ?? '', labels, config.cancelable);
      const slot = pressed === undefined ? undefined : used[pressed];
      if (slot) onAction(constants.buttonClicked, buttonKeys[slot]);
      else onAction(constants.dismissed);
    },
  };
}
