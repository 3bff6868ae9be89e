import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { completeRestoredState } from '#/store/core/completeRestoredState';
import type { Session, UserDetails } from './managerTypes';

export const AuthLoginStatus = {
  INITIALISING: 'INITIALISING',
  LOGGED_IN: 'LOGGED_IN',
  LOGGED_OUT: 'LOGGED_OUT',
  LOGGING_IN: 'LOGGING_IN',
} as const;
export type AuthLoginStatus = (typeof AuthLoginStatus)[keyof typeof AuthLoginStatus];

/** Whether the session's token is known to be good. Requests with a token wait while it is being checked. */
export const AuthTokenStatus = { CHECKING: 'CHECKING', VALID: 'VALID', INVALID: 'INVALID' } as const;
export type AuthTokenStatus = (typeof AuthTokenStatus)[keyof typeof AuthTokenStatus];

export interface SessionDetails extends Partial<Omit<Session, 'created'>> {
  created: Date | null;
  /** When the customer's session before this one began. */
  priorSessionTime?: string;
}

export interface AccountState {
  loginToken?: string;
  user?: UserDetails;
  session: SessionDetails;
  loginStatus: AuthLoginStatus;
  tokenStatus: AuthTokenStatus;
  /**
   * Somebody was logged in when the app was left, and the account module needs long to say whether they still are. The
   * pages go on without them meanwhile, but don't ask them to log in.
   */
  isCustomerAwaited?: boolean;
}

export const INITIAL_ACCOUNT_STATE: AccountState = {
  session: { created: null },
  loginStatus: AuthLoginStatus.INITIALISING,
  tokenStatus: AuthTokenStatus.VALID,
};

const accountSlice = createSlice({
  name: 'account',
  initialState: INITIAL_ACCOUNT_STATE,
  reducers: {
    setLoginToken: (state, { payload }: PayloadAction<string | undefined>) => {
      state.loginToken = payload;
    },
    setUserDetails: (state, { payload }: PayloadAction<UserDetails>) => {
      state.user = payload;
    },
    setLoggingIn: (state) => {
      state.loginStatus = AuthLoginStatus.LOGGING_IN;
    },
    setSessionDetails: (state, { payload }: PayloadAction<SessionDetails>) => {
      state.session = payload;
      state.loginStatus = AuthLoginStatus.LOGGED_IN;
      state.tokenStatus = AuthTokenStatus.VALID;
      state.isCustomerAwaited = false;
    },
    /** False while the account module looks whether the session is still good. */
    setSessionChecked: (state, { payload }: PayloadAction<boolean>) => {
      state.tokenStatus = payload ? AuthTokenStatus.VALID : AuthTokenStatus.CHECKING;
    },
    /** Marks that the customer is active, for whatever the app's own screens can't see. */
    sessionExtension: () => undefined,
    /** Nobody could be found. What a customer has left on the device stays: they may only lack a network. */
    setLoggedOut: (state, { payload }: PayloadAction<{ isCustomerAwaited: boolean }>) => {
      state.isCustomerAwaited = payload.isCustomerAwaited;
      state.loginStatus = AuthLoginStatus.LOGGED_OUT;
      state.tokenStatus = AuthTokenStatus.INVALID;
    },
    /** The end of a session: all that is the customer's goes. */
    logout: () => ({
      ...INITIAL_ACCOUNT_STATE,
      loginStatus: AuthLoginStatus.LOGGED_OUT,
      tokenStatus: AuthTokenStatus.INVALID,
    }),
  },
});

export const accountActions = accountSlice.actions;

export const accountReducer = completeRestoredState(accountSlice.reducer, INITIAL_ACCOUNT_STATE);
