import { nativeModule } from '../bridge/nativeModule';

export type PermissionResult = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

interface PermissionsModule {
  check(type: string): Promise<PermissionResult>;
  request(type: string): Promise<PermissionResult>;
}

const shell = () => nativeModule<PermissionsModule>('Permissions');

/** What the customer allows the app; `type` is the platform's own name, such as "android.permission.ACCESS_FINE_LOCATION". */
export const permissions = {
  check: async (type: string): Promise<PermissionResult> => (await shell()?.check(type)) ?? 'unavailable',
  /** Asks the customer when there is no decision yet. */
  request: async (type: string): Promise<PermissionResult> => (await shell()?.request(type)) ?? 'unavailable',
};
