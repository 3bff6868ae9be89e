import { filter, firstValueFrom } from 'rxjs';
import { getAuthTokenStatus, getLoginStatus, getSessionAuthToken } from '#/config/session/sessionSelectors';
import type { AppStore } from '#/store/storeTypes';

type Store = Pick<AppStore, 'getState' | 'observe'>;

/** They bring the first balance, which the log-in itself waits for. */
const WALLET_PATHS = ['/account/wallet', '/account/wallet/wallets', '/account/wallet/locations'];

const loginStatusPromise = (store: Store) =>
  firstValueFrom(
    store.observe(getLoginStatus).pipe(filter((status) => status === 'LOGGED_IN' || status === 'LOGGED_OUT')),
  );

const waitForResolvedAuthTokenStatus = (store: Store) =>
  firstValueFrom(
    store.observe(getAuthTokenStatus).pipe(filter((status) => status === 'VALID' || status === 'INVALID')),
  );

/**
 * The session token for a request. While the app still finds out whether the customer is logged in, the request waits
 * for the answer instead of going out as a stranger's.
 */
export function getAuthTokenForHeaders(getStore: () => Store) {
  const readToken = () => getSessionAuthToken(getStore().getState()) || undefined;
  return async (path: string): Promise<string | undefined> => {
    if (getAuthTokenStatus(getStore().getState()) === 'CHECKING') await waitForResolvedAuthTokenStatus(getStore());
    if (WALLET_PATHS.includes(path)) return readToken();
    await loginStatusPromise(getStore());
    return getLoginStatus(getStore().getState()) === 'LOGGED_OUT' ? undefined : readToken();
  };
}
