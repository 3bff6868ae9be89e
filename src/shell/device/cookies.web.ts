import type { AppCookies } from '#/config/storage/storageTypes';
import { nativeModule } from '../bridge/nativeModule';

/** A browser takes cookies for its own page only, whatever address they are meant for. */
const pageCookies: AppCookies = {
  set(_url, name, value, domain, path) {
    document.cookie = `${name}=${encodeURIComponent(value)}; domain=${domain}; path=${path}; SameSite=Lax`;
  },
};

export const cookies: AppCookies = nativeModule<AppCookies>('CookieStore') ?? pageCookies;
