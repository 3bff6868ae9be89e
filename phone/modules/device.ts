import { BehaviorSubject, distinctUntilChanged, map, type Observable, skip } from 'rxjs';
import type { ColorScheme } from '#/shell/device/colorSchemeManager';
import type { PermissionResult } from '#/shell/device/permissions';
import type { Place } from './places.ts';

/** So long a screen that the app has closed stays drawn over the next one, and takes the presses. */
export const CLOSING_IN_MS = 300;

export type Orientation = 'portrait' | 'landscape';

export interface DeviceState {
  isConnected: boolean;
  isInForeground: boolean;
  /** A window of the system itself lies over the app, which counts as left meanwhile. */
  isCovered: boolean;
  /** How the customer holds the phone. */
  heldAs: Orientation;
  /** What the app allows. */
  orientationLock: Orientation | 'free';
  colorScheme: ColorScheme;
  /** Of all texts, as a multiple of the normal size. */
  textScale: number;
  /** The mode in which the app draws; the status bar follows it. */
  appColorScheme?: ColorScheme;
  /** Of the clock and all that stands beside it, as the app asks for it: its own ground lies behind them. */
  barStyle: 'light-content' | 'dark-content';
  /** Whether the app's window reaches below the system's bars, or lies between them and shrinks for the keyboard. */
  windowMode: 'edgeToEdge' | 'betweenBars';
  isKeyboardOpen: boolean;
  /** "denied" before the customer was first asked. */
  locationPermission: PermissionResult | 'refused once';
  isLocationServiceOn: boolean;
  place: Place;
}

const factoryState: DeviceState = {
  isConnected: true,
  isInForeground: true,
  isCovered: false,
  heldAs: 'portrait',
  orientationLock: 'free',
  colorScheme: 'light',
  textScale: 1,
  barStyle: 'light-content',
  windowMode: 'edgeToEdge',
  isKeyboardOpen: false,
  locationPermission: 'granted',
  isLocationServiceOn: true,
  place: 'inside',
};

/** What a person can do to a phone. The modules follow it, a panel or a test changes it. */
export class Device extends BehaviorSubject<DeviceState> {
  constructor(state: Partial<DeviceState> = {}) {
    super({ ...factoryState, ...state });
  }

  change(changes: Partial<DeviceState>) {
    this.next({ ...this.value, ...changes });
  }

  /** Each new value, without the one of the moment. */
  changesOf<Value>(select: (state: DeviceState) => Value): Observable<Value> {
    return this.pipe(map(select), distinctUntilChanged(), skip(1));
  }
}

/** Whether the app is in use, as it sees it. */
export const isActive = ({ isInForeground, isCovered }: DeviceState) => isInForeground && !isCovered;

/** Which way the app stands: the way the phone is held, unless the app forbids it. */
export function findScreenOrientation({ heldAs, orientationLock }: DeviceState): Orientation {
  return orientationLock === 'free' ? heldAs : orientationLock;
}
