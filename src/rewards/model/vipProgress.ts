import type { AppStorage } from '#/config/storage/storageTypes';

export const VIPCompletion = { COMPLETE: 'COMPLETE', INCOMPLETE: 'INCOMPLETE' } as const;
export type VIPCompletion = (typeof VIPCompletion)[keyof typeof VIPCompletion];

/** Each customer of a device has an invitation of their own. */
export const getVipStorageKeys = (userId = '') =>
  ({
    completion: `vipOnboardingCompletion${userId}`,
    page: `vipOnboardingPage${userId}`,
    slide: `vipOnboardingSlide${userId}`,
    /** Milliseconds since 1970. */
    firstShownAt: `vipOnboardingFirstShownAt${userId}`,
  }) as const;

/** How long the invitation stands on a device. */
const VIP_ONBOARDING_DURATION_DAYS = 30;
const DAY_IN_MS = 86_400_000;

/** Whether the invitation to the VIP programme has been gone through on this device. */
export const getLocalStorageCompletion = (storage: AppStorage, userId: string | undefined): VIPCompletion =>
  storage.getItem(getVipStorageKeys(userId).completion) === VIPCompletion.COMPLETE
    ? VIPCompletion.COMPLETE
    : VIPCompletion.INCOMPLETE;

/** The first look starts the time; an unreadable start counts as none. */
export function checkWithinRenderDuration(storage: AppStorage, userId: string | undefined, now = Date.now()) {
  const { firstShownAt: key } = getVipStorageKeys(userId);
  const stored = storage.getItem(key);
  const firstShownAt = stored ? Number(stored) : NaN;
  if (Number.isFinite(firstShownAt)) {
    const isWithinRenderDuration = now - firstShownAt <= VIP_ONBOARDING_DURATION_DAYS * DAY_IN_MS;
    return { isWithinRenderDuration, isFirstRender: false };
  }
  storage.setItem(key, String(now));
  return { isWithinRenderDuration: true, isFirstRender: true };
}
