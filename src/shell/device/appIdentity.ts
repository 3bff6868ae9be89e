import { nativeConstants } from '../bridge/nativeConstants';

interface AppIdentity {
  appName: string;
  /** The package id. */
  bundleId: string;
}

const { appName = '', bundleId = '' } = nativeConstants<AppIdentity>('AppIdentity');

/** The app's name and id as the device knows them; empty in a browser. */
export const appIdentity: AppIdentity = { appName, bundleId };
