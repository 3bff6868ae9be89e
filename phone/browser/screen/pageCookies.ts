import { HostType } from '#/config/environment/hostTypes';
import type { AppCookies } from '#/config/storage/storageTypes';

/** Where the stand-in back-end keeps the account site. */
const path = `/${HostType.ACCOUNT_WEB}`;

/** The cookies of the phone's web views. All trusted pages come from the server that this page comes from, too. */
export const pageCookies: AppCookies = {
  set: (_url, name, value) => void (document.cookie = `${name}=${encodeURIComponent(value)}; path=${path}`),
};

/** The session goes as a cookie, so that no other host ever gets it. Every page of the maker's may ask for it. */
export function shareSession(token: string | undefined) {
  document.cookie = `session=${encodeURIComponent(token ?? '')}; path=/${token ? '' : '; max-age=0'}`;
}
