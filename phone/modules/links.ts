import { BehaviorSubject } from 'rxjs';
import type { NativeModuleTable } from './shellContext.ts';

/** What the app asked the platform to open in its place: the phone says so, and opens nothing. */
export class OpenedElsewhere extends BehaviorSubject<readonly string[]> {
  constructor() {
    super([]);
  }

  private async open(what: string) {
    this.next([...this.value, what]);
  }

  readonly nativeModules: NativeModuleTable = {
    IntentAndroid: {
      getInitialURL: async () => null,
      canOpenURL: async () => true,
      openURL: (address: string) => this.open(address),
      openSettings: () => this.open('The settings of this app'),
      sendIntent: (action: string) => this.open(`The settings screen ${action}`),
    },
  };
}
