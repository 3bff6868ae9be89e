import { selectCasinoGeolocationJWT } from '#/account/model/geolocationSelectors';
import type { UserDetails } from '#/account/model/managerTypes';
import { getLoginToken } from '#/account/model/userSelectors';
import {
  selectCasinoFreeBetsBalance,
  selectCasinoPlayableBalance,
  selectSharedWinningsBalance,
  selectUserCasinoBonusBalance,
  selectUserSportsbookDepositBalance,
} from '#/account/model/walletSelectors';
import { EnvironmentFlag } from '#/config/environment/hostTypes';
import { getGeolocationJwtProperties } from '#/config/session/getGeolocationJwtProperties';
import {
  getSessionAuthToken,
  getSessionCreatedDate,
  getSessionId,
  getSportsbookRegion,
  getUserDetails,
  getUserId,
  isLoggedIn,
  selectGeolocationJWT,
} from '#/config/session/sessionSelectors';
import { getServerTime } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import type {
  CasinoEnvironment,
  GameLaunchProps,
  GeolocationData,
  LobbyBalances,
  SessionRecord,
  SessionTimes,
  WalletUpdate,
} from './bridgeTypes';

// What casino views are told of the app's state. All of these make new records: compare them by content.

export const getCasinoEnvironment = (target: EnvironmentFlag): CasinoEnvironment =>
  target === EnvironmentFlag.PROD ? 'prod' : 'cert';

export const selectSessionRecord = (state: RootState): SessionRecord => ({
  authToken: getSessionAuthToken(state),
  loginToken: getLoginToken(state),
  userId: getUserId(state),
  sessionId: getSessionId(state),
});

export const selectSessionTimes = (state: RootState): SessionTimes => ({
  createdDate: getSessionCreatedDate(state)?.getTime() ?? 0,
  serverTime: getServerTime(state),
});

export function selectGeolocationData(state: RootState): GeolocationData {
  const geoToken = selectCasinoGeolocationJWT(state) || undefined;
  return { ipAddress: getGeolocationJwtProperties(geoToken).ipAddress, geoToken };
}

/** What every launch begins with. */
export const selectLaunchProps = (state: RootState, target: EnvironmentFlag): GameLaunchProps => ({
  sportsbookRegion: getSportsbookRegion(state),
  // The sportsbook's token has gone by the time that a game starts.
  ipAddress: getGeolocationJwtProperties(selectGeolocationJWT(state) || selectCasinoGeolocationJWT(state)).ipAddress,
  environment: getCasinoEnvironment(target),
  ...(isLoggedIn(state) && { ...selectSessionTimes(state), ...selectSessionRecord(state) }),
});

export const selectLobbyBalances = (state: RootState): LobbyBalances => ({
  USER_SPORTSBOOK_DEPOSIT: selectUserSportsbookDepositBalance(state),
  USER_CASINO_BONUS: selectUserCasinoBonusBalance(state),
  CASINO_PLAYABLE: selectCasinoPlayableBalance(state),
  SHARED_WINNINGS: selectSharedWinningsBalance(state),
});

/** The shell may give null for what it doesn't know. */
const mapCasinoUserBridgeData = (user: UserDetails | undefined) => ({
  userId: user?.userId ?? '',
  username: user?.username ?? '',
  hasDeposited: user?.hasDeposited ?? false,
  email: user?.email ?? '',
});

export const selectWalletUpdate = (state: RootState): WalletUpdate => ({
  walletBalances: { ...selectLobbyBalances(state), CASINO_FREE_BETS: selectCasinoFreeBetsBalance(state) },
  userDetails: mapCasinoUserBridgeData(getUserDetails(state)),
});
