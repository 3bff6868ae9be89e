import type { LaunchProperties } from '#/config/launch/launchTypes';
import type { AlertWindows } from './alertWindows.ts';
import type { Device } from './device.ts';
import type { Sheets } from './sheets.ts';
import type { StandInServer } from './standInServer.ts';

/** What the modules share. */
export interface ShellContext {
  device: Device;
  alertWindows: AlertWindows;
  sheets: Sheets;
  launchProperties: LaunchProperties;
  /** Sends an event to the app. */
  emit(eventName: string, payload?: unknown): void;
  server: StandInServer;
  /** Outlives the app. */
  memory: ShellMemory;
  /** Adds a line to the panel beside the phone. */
  addControl(control: ShellControl): void;
}

export type ShellMemory = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

/** Something that can happen to a module; a press makes it happen. */
export interface ShellControl {
  label: string;
  run(): void;
}

/** Native modules by the name under which the app finds them. */
export type NativeModuleTable = Record<string, object>;

/** What the platform asks of a module that sends events. */
export const eventSource = { addListener: () => undefined, removeListeners: () => undefined };

/** A module that only has something to say once: as the new architecture builds it, it has no properties. */
export const constants = (values: object) => ({ getConstants: () => values });

/** The maker's modules leave it to the app to tell the vendors what happens on their pages. */
export const reportByApp = (emit: ShellContext['emit'], name: string, data: object = {}) =>
  emit('core-event', { name, vendorTag: 'GTM', data: JSON.stringify(data) });
