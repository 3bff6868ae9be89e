import { nativeModule } from '../bridge/nativeModule';
import { platformName } from '../bridge/platformName';

export type PermissionResult = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export interface PermissionsModule {
  check(type: string): Promise<PermissionResult>;
  request(types: readonly string[]): Promise<PermissionResult>;
}

const shell = () => nativeModule<PermissionsModule>('Permissions');

/** To know where the device is, and not only roughly. */
export const getPermissionType = () =>
  platformName === 'ios' ? 'ios.permission.LOCATION_WHEN_IN_USE' : 'android.permission.ACCESS_FINE_LOCATION';

/** What the customer allows the app; types have the platform's own names. */
export const permissions = {
  check: async (type: string): Promise<PermissionResult> => (await shell()?.check(type)) ?? 'unavailable',
  /**
   * Asks the customer, in one question for all, and answers for the first of them. Android lets an app ask twice: after the
   * second refusal it is never asked again.
   */
  request: async (...types: readonly string[]): Promise<PermissionResult> =>
    (await shell()?.request(types)) ?? 'unavailable',
};
