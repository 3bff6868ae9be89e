import { expect, test, vi } from 'vitest';
import { createTestStorage } from '#/config/storage/testStorage';
import { handInParts } from '#/config/dependencies/appPart';
import { getLastKnownLiveRegion } from './lastKnownLiveRegion';
import { getLaunchSportsbookRegion } from './launchSportsbookRegion';

test('the launch region is kept; without one the default holds, and analytics hears of it', () => {
  const logLaunchRegionFallback = vi.fn();
  handInParts({
    configAnalytics: {
      trackTimeSpent: (_name, work) => work(),
      useFeatureFlagViewTracking: () => undefined,
      logLaunchRegionFallback,
    },
  });
  const storage = createTestStorage({ QVFeatureFlags: '{"ANALYTICS_LOGGING_TO_CONSOLE":true}' });

  expect(getLaunchSportsbookRegion(undefined, storage, 'pa')).toBe('PA');
  expect(getLastKnownLiveRegion(storage)).toBe('PA');
  expect(logLaunchRegionFallback).not.toHaveBeenCalled();

  expect(getLaunchSportsbookRegion(undefined, storage, '')).toBe('NJ');
  expect(logLaunchRegionFallback).toHaveBeenCalledExactlyOnceWith('', true);
});
