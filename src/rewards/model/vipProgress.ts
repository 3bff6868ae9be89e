import type { AppStorage } from '#/config/storage/storageTypes';

export const VIPCompletion = { COMPLETE: 'COMPLETE', INCOMPLETE: 'INCOMPLETE' } as const;
export type VIPCompletion = (typeof VIPCompletion)[keyof typeof VIPCompletion];

export const COMPLETION_STORAGE_KEY = 'vipOnboardingCompletion';

/** Whether the invitation to the VIP programme has been gone through on this device. */
export const getLocalStorageCompletion = (storage: AppStorage): VIPCompletion =>
  storage.getItem(COMPLETION_STORAGE_KEY) === VIPCompletion.COMPLETE
    ? VIPCompletion.COMPLETE
    : VIPCompletion.INCOMPLETE;
