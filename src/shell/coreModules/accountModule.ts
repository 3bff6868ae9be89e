import type { UserDetails } from '#/account/model/managerTypes';
import { nativeModule } from '../bridge/nativeModule';

/** For which product a core module is asked, in the core modules' own words. */
export interface AppDomain {
  product: string;
  /** In lower case. */
  region: string;
  brand?: string;
}

/** "Normal" lets the customer log in when there is no session, "Silent" only looks. */
export type SessionHintMap = { hint: 'Normal' | 'Silent' } | { loginToken: string };

/** A session as it crosses the bridge: dates are ISO texts. */
export interface NativeSession {
  token: string;
  sessionId: string;
  created: string;
  expires: string;
}

/** What the event "account-native-event" carries. */
export type AccountNativeEvent =
  /** `product` is empty for a subscription without a domain. */
  { type: 'session'; product: string; session: NativeSession | null } | { type: 'deltaT'; deltaT: number };

export interface AccountNativeModule {
  initialize(): Promise<void>;
  registerDeepLinks(): void;
  /** Seconds by which the server's clock is ahead of the device's. */
  getDeltaT(): Promise<number>;
  subscribeDeltaT(): void;
  unsubscribeDeltaT(): void;
  /** Whether the module accepts the subscription. */
  subscribeSession(domain: AppDomain | undefined): Promise<boolean>;
  unsubscribeSession(domain: AppDomain | undefined): void;
  getSessionAsync(hint: SessionHintMap, domain: AppDomain | undefined): Promise<NativeSession | null>;
  getUserAsync(hint: SessionHintMap, domain: AppDomain | undefined): Promise<UserDetails | null>;
  getLoginTokenAsync(): Promise<string | null>;
  getPriorSession(): Promise<{ created: string } | null>;
  getAuthenticationStatus(domain: unknown): Promise<'authenticated' | 'unauthenticated'>;
  clearSession(domain: unknown): Promise<void>;
  keepAlive(domain: unknown): Promise<void>;
  checkValidSession(domain: unknown): Promise<boolean>;
  verifyUserAsync(domain: unknown): Promise<void>;
  acceptTermsAsync(domain: unknown): Promise<void>;
  presentAccountHomeAsync(domain: unknown): Promise<void>;
  presentAccountSettingsAsync(domain: unknown): Promise<void>;
  presentAccountSupport(domain: unknown): Promise<void>;
  setupMFAAsync(domain: unknown): Promise<void>;
}

/** The shell's owner of the customer's account: log-in, session, profile, account pages. */
export const accountModule = () => nativeModule<AccountNativeModule>('AccountModule');
