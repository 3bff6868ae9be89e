import type { AppStorage } from '#/config/storage/storageTypes';

export const VIPCompletion = { COMPLETE: 'COMPLETE', INCOMPLETE: 'INCOMPLETE' } as const;
export type VIPCompletion = (typeof VIPCompletion)[keyof typeof VIPCompletion];

export const COMPLETION_STORAGE_KEY = 'vipOnboardingCompletion';
export const PAGE_STORAGE_KEY = 'vipOnboardingPage';
export const SLIDE_STORAGE_KEY = 'vipOnboardingSlide';
/** Milliseconds since 1970. */
export const TIMESTAMP_STORAGE_KEY = 'vipOnboardingFirstShownAt';

/** How long the invitation stands on a device. */
const VIP_ONBOARDING_DURATION_DAYS = 30;
const DAY_IN_MS = 86_400_000;

/** Whether the invitation to the VIP programme has been gone through on this device. */
export const getLocalStorageCompletion = (storage: AppStorage): VIPCompletion =>
  storage.getItem(COMPLETION_STORAGE_KEY) === VIPCompletion.COMPLETE
    ? VIPCompletion.COMPLETE
    : VIPCompletion.INCOMPLETE;

/** The first look starts the time; an unreadable start counts as none. */
export function checkWithinRenderDuration(storage: AppStorage, now = Date.now()) {
  const stored = storage.getItem(TIMESTAMP_STORAGE_KEY);
  const firstShownAt = stored ? Number(stored) : NaN;
  if (Number.isFinite(firstShownAt)) {
    const isWithinRenderDuration = now - firstShownAt <= VIP_ONBOARDING_DURATION_DAYS * DAY_IN_MS;
    return { isWithinRenderDuration, isFirstRender: false };
  }
  storage.setItem(TIMESTAMP_STORAGE_KEY, String(now));
  return { isWithinRenderDuration: true, isFirstRender: true };
}
