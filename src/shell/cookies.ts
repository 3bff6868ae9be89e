import type { AppCookies } from '#/config/storage/storageTypes';
import { nativeModule } from './nativeModule';

/** The cookies that the device's web views send. */
export const cookies: AppCookies = {
  set: (...cookie) => nativeModule<AppCookies>('CookieStore')?.set(...cookie),
};
