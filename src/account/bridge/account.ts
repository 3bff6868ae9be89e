import { CoreIoC } from '#/shell/coreModules/CoreIoC';
import {
  type AccountNativeEvent,
  type AccountNativeModule,
  accountModule,
  type AppDomain,
} from '#/shell/coreModules/accountModule';
import { safeNativeEventEmitter } from '#/shell/bridge/safeNativeEventEmitter';
import { createNativeEventListener, type DeltaTListener, type SessionListener } from './nativeEventListener';
import { convertSessionHintToMap, parsePriorSession, parseSession, type SessionHint } from './sessionRecords';
import { siteAccount } from './siteAccount';

/** Under which key the core modules find the account. */
export const Keys = { IAccount: 'keys/core/libs/account-contract' } as const;

/** The customer's account as the shell's account module keeps it. Without the module nobody is logged in. */
export function accountFactory(module: AccountNativeModule | undefined) {
  const events = createNativeEventListener();
  safeNativeEventEmitter(module).addListener<AccountNativeEvent>('account-native-event', events.publishEvent);

  const account = {
    async initialize() {
      try {
        CoreIoC.register(Keys.IAccount, account);
        await module?.initialize();
      } catch (cause) {
        throw new Error('Account already initialized and registered. Please only call initialize once.', { cause });
      }
    },

    /** Seconds by which the server's clock is ahead of the device's. */
    getDeltaTAsync: async () => module?.getDeltaT(),
    subscribeDeltaT(listener: DeltaTListener) {
      const remove = events.addDeltaTListener(listener);
      module?.subscribeDeltaT();
      return () => {
        module?.unsubscribeDeltaT();
        remove();
      };
    },

    /** Resolves with what ends the subscription; with nothing when the module refuses it. */
    async subscribeSession(listener: SessionListener, domain?: AppDomain) {
      // Listens first: the module may tell of the session while it still accepts the subscription.
      const remove = events.addSessionListener(listener, domain?.product ?? '');
      const isAccepted = await module?.subscribeSession(domain).catch((error: unknown) => {
        remove();
        throw error;
      });
      if (!isAccepted) {
        remove();
        return undefined;
      }
      return () => {
        module?.unsubscribeSession(domain);
        remove();
      };
    },

    getSessionAsync: async (hint: SessionHint = 'Normal', domain?: AppDomain) =>
      parseSession(await module?.getSessionAsync(convertSessionHintToMap(hint), domain)),
    getUserAsync: async (hint: SessionHint = 'Silent', domain?: AppDomain) =>
      module?.getUserAsync(convertSessionHintToMap(hint), domain),
    getLoginTokenAsync: async () => (await module?.getLoginTokenAsync()) ?? undefined,
    getPriorSession: async () => parsePriorSession(await module?.getPriorSession()),
    getAuthenticationStatus: async (domain?: unknown) => module?.getAuthenticationStatus(domain),

    clearSession: async (domain?: unknown) => module?.clearSession(domain),
    /** In a browser the customer may have ended the session on another tab. */
    hasLoggedOutElsewhere: () => false,
    keepAlive: async (domain?: unknown) => module?.keepAlive(domain),
    checkValidSession: async (domain?: unknown) => module?.checkValidSession(domain),
    verifyUserAsync: async (domain?: unknown) => module?.verifyUserAsync(domain),
    acceptTermsAsync: async (domain?: unknown) => module?.acceptTermsAsync(domain),
    setupMFAAsync: async (domain?: unknown) => module?.setupMFAAsync(domain),
    presentAccountHomeAsync: async (domain?: unknown) => module?.presentAccountHomeAsync(domain),
    presentAccountSettingsAsync: async (domain?: unknown) => module?.presentAccountSettingsAsync(domain),
    presentAccountSupport: async (domain?: unknown) => module?.presentAccountSupport(domain),

    registerDeepLinks: () => module?.registerDeepLinks(),
  };
  return account;
}

export type AccountBridge = ReturnType<typeof accountFactory>;

/** The one account of the process. */
export const Account: AccountBridge = Object.assign(accountFactory(accountModule()), siteAccount);

export const getAccountWrapper = (): AccountBridge => Account;
