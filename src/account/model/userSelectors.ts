import {
  getIsUserSportsbookVIPUser,
  getLoginStatus,
  getUserBlockedDueToMFARequirements,
  getUserDetails,
  getUserId,
  isLoggedIn,
  isLoggedOut,
} from '#/config/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { AuthLoginStatus } from './accountSlice';

// Who the customer is. The lowest rooms read some of this too, so those selectors live below.
export {
  AuthLoginStatus,
  getIsUserSportsbookVIPUser,
  getLoginStatus,
  getUserBlockedDueToMFARequirements,
  getUserDetails,
  getUserId,
  isLoggedIn,
  isLoggedOut,
};

export const isLoggingIn = (state: RootState) => getLoginStatus(state) === AuthLoginStatus.LOGGING_IN;
export const getLoginToken = (state: RootState) => state.account.loginToken;
export const hasUserIdAgainstSession = (state: RootState) => Boolean(getUserId(state));

export const getUsername = (state: RootState) => getUserDetails(state)?.username || '';
export const getUserFirstName = (state: RootState) => getUserDetails(state)?.firstName || '';
export const getUserLastName = (state: RootState) => getUserDetails(state)?.lastName || '';
export const getUserEmailAddress = (state: RootState) => getUserDetails(state)?.email;
export const getUserAvatarUrl = (state: RootState) => getUserDetails(state)?.fullAvatarUrl || undefined;

/** For texts that address the customer. Empty without a first name, whatever the last name. */
export function getUserFullName(state: RootState): string {
  const firstName = getUserFirstName(state);
  return firstName && [firstName, getUserLastName(state)].filter(Boolean).join(' ');
}
