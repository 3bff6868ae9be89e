import { combineReducers } from '@reduxjs/toolkit';
import { accountActions } from '#/account/model/accountSlice';
import { walletActions } from '#/account/model/walletsSlice';
import type { UserDetails } from '#/account/model/managerTypes';
import { DEFAULT_SPORTSBOOK_REGION } from '#/config/environment/regions';
import { createReducer } from '../core/createReducer';
import { DEFAULT_ODDS_DISPLAY_TYPE, type OddsDisplayType } from '../maths/displayOdds';
import {
  DISMISS_SMART_BANNER,
  HIDE_BALANCE,
  REQUEST_WALLET,
  SET_CURRENT_ODDS_DISPLAY_TYPE,
  SET_GPS_REGION,
  SET_SERVER_TIME,
  SET_SHOULD_USE_BONUS_FUNDS,
  SET_SPORTSBOOK_COUNTRY,
  SET_USER_SELECTIONS_LIMIT,
  WALLET_LOCATIONS,
  type WalletLocation,
} from './sessionActions';

export const DEFAULT_SELECTIONS_LIMIT = 25;
export const DEFAULT_SPORTSBOOK_COUNTRY = 'US';
export const Currency = { QVP: 'QVP', USD: 'USD' } as const;
/** How the app came to its session: it went on, it was renewed, or the customer has logged in. */
export enum SessionDataOrigin {
  FOREGROUND_VALID,
  FOREGROUND_EXTEND,
  LOGIN,
}
/** Under this key the device keeps that the location check has changed. */
export const GEO_KEY = 'sb-gc-change';

interface WalletsPayload {
  coreAccountWallets?: Partial<Record<string, { balance: number }>>;
}

/** An empty bonus wallet switches bonus funds off; only the customer switches them on. */
export function checkBonusFundsBalance(isOn: boolean | undefined, payload: WalletsPayload | undefined): boolean {
  return isOn === true && (payload?.coreAccountWallets?.USER_SPORTSBOOK_BONUS?.balance ?? 0) > 0;
}

export function getWalletReducer(_current: boolean | undefined, payload?: { requestWallet?: boolean }): boolean {
  return payload?.requestWallet === true;
}

const noLocations: WalletLocation[] = [];
const toTime = (date: string) => Date.parse(date);

export const sessionReducer = combineReducers({
  /** Who has logged in last on this phone; empty before anybody has. */
  lastCustomerId: createReducer<string>([
    accountActions.setUserDetails.type,
    (_last, { userId }: Pick<UserDetails, 'userId'>) => userId,
  ])(''),
  walletLocations: createReducer<WalletLocation[]>([
    WALLET_LOCATIONS,
    (known = noLocations, payload?: { locations?: WalletLocation[] | null }) => payload?.locations ?? known,
  ])(noLocations),
  getWallet: createReducer<boolean>([REQUEST_WALLET, getWalletReducer])(false),
  sportsbookRegion: createReducer<string>()(DEFAULT_SPORTSBOOK_REGION),
  gpsRegion: createReducer<string | null>([SET_GPS_REGION])(null),
  country: createReducer<string>([SET_SPORTSBOOK_COUNTRY])(DEFAULT_SPORTSBOOK_COUNTRY),
  selectionsLimit: createReducer<number>([SET_USER_SELECTIONS_LIMIT])(DEFAULT_SELECTIONS_LIMIT),
  shouldUseBonusFunds: createReducer<boolean>(
    [SET_SHOULD_USE_BONUS_FUNDS],
    [walletActions.setWallets.type, checkBonusFundsBalance],
  )(false),
  balanceHidden: createReducer<boolean>([HIDE_BALANCE])(false),
  currentOddsDisplayType: createReducer<OddsDisplayType>([SET_CURRENT_ODDS_DISPLAY_TYPE])(DEFAULT_ODDS_DISPLAY_TYPE),
  isSmartAppBannerDismissed: createReducer<boolean>([DISMISS_SMART_BANNER, () => true])(false),
  /** Milliseconds since 1970. */
  serverTime: createReducer<number>([SET_SERVER_TIME, (_known, date: string) => toTime(date)])(0),
  /** Seconds by which the server's clock is ahead of the device's. */
  serverTimeOffset: createReducer<number>([
    SET_SERVER_TIME,
    (_known, date: string) => (toTime(date) - Date.now()) / 1000,
  ])(0),
});
