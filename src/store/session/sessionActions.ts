import type { OddsDisplayType } from '../maths/displayOdds';

export const SET_USER_SELECTIONS_LIMIT = 'session/SET_USER_SELECTIONS_LIMIT';
export const HIDE_BALANCE = 'session/HIDE_BALANCE';
export const SET_CURRENT_ODDS_DISPLAY_TYPE = 'session/SET_CURRENT_ODDS_DISPLAY_TYPE';
export const SET_USER_SPORTSBOOK_PLAYABLE_BALANCE = 'session/UPDATE_USER_SPORTSBOOK_PLAYABLE_BALANCE';
export const REQUEST_WALLET = 'session/REQUEST_WALLET';
export const WALLET_LOCATIONS = 'session/WALLET_LOCATIONS';
export const SET_SHOULD_USE_BONUS_FUNDS = 'session/SET_SHOULD_USE_BONUS_FUNDS';
export const SET_SPORTSBOOK_COUNTRY = 'session/SET_SPORTSBOOK_COUNTRY';
export const SET_GPS_REGION = 'session/SET_GPS_REGION';
/** Something may have changed the balance. Account pages have a message of their own for that. */
export const BALANCE_MAY_HAVE_CHANGED_ACTION = 'session/BALANCE_MAY_HAVE_CHANGED_ACTION';
export const ACCOUNT_DROPDOWN_OPENED = 'session/ACCOUNT_DROPDOWN_OPENED';
export const DISMISS_SMART_BANNER = 'session/DISMISS_SMART_BANNER';
export const SET_SERVER_TIME = 'session/SET_SERVER_TIME';

/** A region in which the customer has a wallet. */
export interface WalletLocation {
  location: string;
  active?: boolean;
}

export const setSelectionsLimit = (payload: number) => ({ type: SET_USER_SELECTIONS_LIMIT, payload });
export const hideBalance = (payload: boolean) => ({ type: HIDE_BALANCE, payload });
export const setCurrentOddsDisplayType = (payload: OddsDisplayType) => ({
  type: SET_CURRENT_ODDS_DISPLAY_TYPE,
  payload,
});
/** Tells of the balance; the wallets themselves are kept elsewhere. */
export const setUserSportsbookPlayableBalance = (payload: number) => ({
  type: SET_USER_SPORTSBOOK_PLAYABLE_BALANCE,
  payload,
});
export const requestWallet = (flag: boolean) => ({ type: REQUEST_WALLET, payload: { requestWallet: flag } });
export const setWalletLocations = (payload: { locations?: WalletLocation[] | null }) => ({
  type: WALLET_LOCATIONS,
  payload,
});
export const setShouldUseBonusFunds = (payload: boolean) => ({ type: SET_SHOULD_USE_BONUS_FUNDS, payload });
export const dismissSmartBanner = () => ({ type: DISMISS_SMART_BANNER });
/** The text of a `date` header, or a date in UTC. */
export const setServerTime = (payload: string) => ({ type: SET_SERVER_TIME, payload });
