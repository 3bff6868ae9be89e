/*
 * Describes the managers through which the app reaches the account, wallet, location, device
 * settings and deep links, and the data that passes between them. There are only types here, so
 * nothing remains of it at run time. Methods that return a promise of void report no result: their
 * callers can wait for the end, but learn the outcome elsewhere.
 */
import type { Product } from '#/config/environment/product';
import type { SessionEndedReason } from '#/services/http/session/sessionEndedReason';

/**
 * `SessionDetails` in the account slice is derived from this: there all fields are optional, and
 * `created` is null while there is no session.
 */
export interface Session {
  token: string;
  sessionId: string;
  created?: Date;
  expires?: Date;
}

/**
 * Only the id is certain. The selectors for names turn a missing one into the empty text.
 */
export interface UserDetails {
  userId: string;
  username?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  fullAvatarUrl?: string;
  hasDeposited?: boolean;
  mfa?: { mandatory?: boolean; enabled?: boolean };
  vipStatus?: { sb?: boolean };
}

export interface AccountManager {
  getSessionOnInitialLoad(): Promise<void>;
  resumeSession(): Promise<void>;
  pauseSession(): void;
  extendSession(): void;
  /**
   * May resolve to nothing, so callers need a branch for a missing session.
   */
  getSession(mode?: 'Normal'): Promise<Session | undefined>;
  clearSession(reason: SessionEndedReason): Promise<void>;
  updateServerTime(): void;
}

export interface WalletBalance {
  accountType: string;
  currency: string;
  balance: number;
}

export interface WalletManager {
  deposit(): Promise<unknown>;
  withdraw(): Promise<unknown>;
  /** Where a bet waits for the money, its source is named: it is placed at the end. */
  topUpFunds(topUpAmount: number, balanceRequired: number, betNowSource?: string, betKey?: unknown): Promise<void>;
  showAccountHome(): Promise<unknown>;
  showAccountActivity(): Promise<unknown>;
  showTransactions(): Promise<unknown>;
  showTax(): Promise<unknown>;
  /**
   * Nothing is a different answer from an empty list, and callers have to handle both.
   */
  getBalances(): Promise<WalletBalance[] | undefined>;
}

export interface GeolocationManager {
  /**
   * A check that fails can also resolve, with `isSuccess` false, so catching rejections is not
   * enough.
   */
  triggerGeolocation(
    check: { product: Product; userDetails: { userAuthToken: string; sessionId: string; userId: string } },
    reason: string,
    source: string,
  ): Promise<{ isSuccess: boolean; errorReason?: string }>;
  updateConfigSession(details: {
    session: { sessionId: string; userId: string; userAuthToken: string };
    product: Product;
  }): Promise<void>;
  endSession(product: Product): void;
  /** Shows what went wrong in the last check, and what helps. */
  explainErrors(): void;
}

export interface DeviceSettings {
  openAppSettings(): Promise<void>;
  openLocationSettings(): Promise<void>;
}

export interface DeepLinkManager {
  /** True when it handled the link itself. */
  handleLink(deeplink: unknown): Promise<boolean>;
}
