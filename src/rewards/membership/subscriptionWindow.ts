import { isWithinThreshold, recordTimestamp } from '#/config/storage/timestamps';
import type { AppStorage } from '#/config/storage/storageTypes';

export const QVProStorageKeys = {
  /** A prefix: the customer's id follows. */
  QVPRO_TIMESTAMP_OF_SUBSCRIPTION_SUCCESS: 'qvProSubscribedAt',
  QVPRO_TIMESTAMP_OF_LAST_INTERSTITIAL: 'qvProInterstitialShownAt',
} as const;

const keyOf = (userId = '') => `${QVProStorageKeys.QVPRO_TIMESTAMP_OF_SUBSCRIPTION_SUCCESS}${userId}` as const;
const DAY_IN_SECONDS = 86_400;

export const recordSubscription = (storage: AppStorage, userId: string | undefined) =>
  recordTimestamp(storage, keyOf(userId));

/** Once the service knows of the payment: who leaves afterwards may join again. */
export const forgetSubscription = (storage: AppStorage, userId: string | undefined) => storage.remove(keyOf(userId));

/** For a day after the payment the service may not know of it yet: nobody should pay twice. */
export const isOptInDisabled = (storage: AppStorage, userId: string | undefined) =>
  isWithinThreshold(storage, keyOf(userId), DAY_IN_SECONDS);
