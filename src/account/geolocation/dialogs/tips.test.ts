/*
 * Checks the steps for the location permission against API levels on both sides of the limits 29
 * and 31.
 */
import { expect, test, vi } from 'vitest';
import { DeviceInfo } from '#/shell/device/deviceInfo';
import { getLocationErrorContent } from './tips';

// Level 30 still gets the four steps of 29, while 28 and 31 get five each but begin differently.
test.each([
  [28, 5, 'Open your phone’s settings.'],
  [29, 4, 'Open the app’s settings.'],
  [30, 4, 'Open the app’s settings.'],
  [31, 5, 'Open the app’s settings.'],
])('the steps fit the phone: API level %i', (apiLevel, count, first) => {
  vi.spyOn(DeviceInfo, 'getApiLevel').mockReturnValue(apiLevel);
  const permission = getLocationErrorContent('LOCATION_PERMISSIONS');
  const precise = getLocationErrorContent('LOCATION_PRECISE');
  expect(permission?.tips).toHaveLength(count);
  expect(permission?.tips[0]).toEqual({ text: first });
  expect(precise?.tips).toEqual(permission?.tips);
  expect(precise?.title).not.toBe(permission?.title);
});
