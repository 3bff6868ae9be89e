import { isWithinThreshold, recordTimestamp } from '#/config/storage/timestamps';
import type { AppStorage } from '#/config/storage/storageTypes';

export const QVProStorageKeys = {
  QVPRO_TIMESTAMP_OF_SUBSCRIPTION_SUCCESS: 'qvProSubscribedAt',
  QVPRO_TIMESTAMP_OF_LAST_INTERSTITIAL: 'qvProInterstitialShownAt',
} as const;

const key = QVProStorageKeys.QVPRO_TIMESTAMP_OF_SUBSCRIPTION_SUCCESS;
const DAY_IN_SECONDS = 86_400;

export const recordSubscription = (storage: AppStorage) => recordTimestamp(storage, key);

/** For a day after the payment the service may not know of it yet: nobody should pay twice. */
export const isOptInDisabled = (storage: AppStorage) => isWithinThreshold(storage, key, DAY_IN_SECONDS);
