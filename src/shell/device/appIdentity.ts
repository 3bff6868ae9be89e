import { NativeModules } from 'react-native';

interface AppIdentity {
  appName: string;
  /** The package id. */
  bundleId: string;
}

const { appName = '', bundleId = '' } = (NativeModules.AppIdentity as Partial<AppIdentity> | undefined) ?? {};

/** The app's name and id as the device knows them; empty in a browser. */
export const appIdentity: AppIdentity = { appName, bundleId };
