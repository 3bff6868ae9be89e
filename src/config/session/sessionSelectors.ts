import { Product } from '#/config/environment/product';
import type { RootState } from '#/store/storeTypes';

// What every room asks of the session, from the lowest up. Plain reads: nothing here makes a new object.

export const getSportsbookRegion = (state: RootState) => state.session.sportsbookRegion;
export const getSportsbookCountry = (state: RootState) => state.session.country;
export const getCurrentProduct = (state: RootState) => state.appState.currentProduct;
export const isInBackground = (state: RootState) => state.appState.status === 'background';

export const getLoginStatus = (state: RootState) => state.account.loginStatus;
export const getAuthTokenStatus = (state: RootState) => state.account.tokenStatus;
export const isLoggedIn = (state: RootState) => state.account.loginStatus === 'LOGGED_IN';
export const isLoggedOut = (state: RootState) => state.account.loginStatus === 'LOGGED_OUT';
/** Logged out as far as the app knows, but nobody to be told so. */
export const isCustomerAwaited = (state: RootState) => state.account.isCustomerAwaited === true;
/** Before that nobody is asked to log in. */
export const isCustomerKnown = (state: RootState) =>
  isLoggedIn(state) || (isLoggedOut(state) && !isCustomerAwaited(state));

export const getSessionAuthToken = (state: RootState) => state.account.session.token;
export const getSessionId = (state: RootState) => state.account.session.sessionId;
export const getSessionCreatedDate = (state: RootState) => state.account.session.created;
export const getUserDetails = (state: RootState) => state.account.user;
export const getUserId = (state: RootState) => state.account.user?.userId;
export const getIsUserSportsbookVIPUser = (state: RootState) => state.account.user?.vipStatus?.sb === true;

/** The customer must set up a second factor first. */
export function getUserBlockedDueToMFARequirements(state: RootState): boolean {
  const mfa = state.account.user?.mfa;
  return mfa?.mandatory === true && !mfa.enabled;
}

/** There are balances to show. After a failed refresh they are those of before. */
export function walletFetchSuccess({ wallets }: RootState): boolean {
  if (wallets.requestStatus !== 'Errored') return wallets.requestStatus === 'Success';
  return Object.keys(wallets.collection.coreAccountWallets).length > 0;
}
/** None could be had so far; they are still asked for. */
export const hasWalletFetchFailed = (state: RootState) =>
  state.wallets.requestStatus === 'Errored' && !walletFetchSuccess(state);
/** In dollars; absent before the wallets have loaded. */
export const selectSportsbookPlayableBalance = (state: RootState) =>
  state.wallets.collection.coreAccountWallets.SPORTSBOOK_PLAYABLE?.balance;
/** The playable balance holds the bonus funds already. */
export const selectCashBalanceWithBonusCash = selectSportsbookPlayableBalance;
/** In dollars: what pays for bets while the customer keeps their bonus funds. */
export function selectCashBalance(state: RootState): number | undefined {
  const balance = selectSportsbookPlayableBalance(state);
  const bonusFunds = state.wallets.collection.coreAccountWallets.USER_SPORTSBOOK_BONUS?.balance ?? 0;
  return balance === undefined ? undefined : balance - bonusFunds;
}

export const selectGeolocationStatus = (state: RootState) => state.geolocation.status;
/** The sportsbook's location token: another product's is no good for a bet. The empty text while there is none. */
export const selectGeolocationJWT = ({ geolocation }: RootState) =>
  geolocation.product === Product.SB ? geolocation.jwt : '';
export const getNetworkStatus = (state: RootState) => state.appState.networkStatus;
