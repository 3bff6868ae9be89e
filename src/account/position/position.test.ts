/*
 * Checks how the device's position is obtained on Android and how the analytics cache reads it.
 * The first two tests run through the permission code down to mocked native modules; the last
 * hands the cache its own `getPosition` and moves a fake clock. Mocks and timers are reset after
 * each test, so the answers of one don't leak into the next.
 */
import { NativeModules } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { getDevicePosition } from './devicePosition';
import { createUserCoordinates } from './userCoordinates';

vi.mock('#/config/platform/platformChecks', () => ({ isAndroidDevice: true, isIOSDevice: false, isWeb: false }));

const shell = { check: vi.fn(), request: vi.fn(), getCurrentPosition: vi.fn() };
Object.assign(NativeModules, { Permissions: shell, PositionService: shell });

const here = { latitude: 40.7, longitude: -74.2 };
afterEach(() => {
  vi.useRealTimers();
  vi.resetAllMocks();
});

test('a device that cannot ask for the permission, or cannot tell where it is, gives no position and no failure', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  // The three calls below end at different steps: the first at the permission check, the second at
  // the position request, and the third gets through.
  shell.check.mockRejectedValueOnce(new Error('no window')).mockResolvedValue('granted');
  expect(await getDevicePosition(0)).toBeUndefined();
  expect(shell.getCurrentPosition).not.toHaveBeenCalled();
  shell.getCurrentPosition.mockRejectedValueOnce(new Error('timeout')).mockResolvedValue(here);
  expect(await getDevicePosition(0)).toBeUndefined();
  expect(await getDevicePosition(0)).toEqual(here);
  // An age of 0 is falsy, so `getCurrentLocation` uses its default of 10,000 ms.
  expect(shell.getCurrentPosition).toHaveBeenLastCalledWith(
    expect.objectContaining({ maximumAge: 10_000, showLocationDialog: true }),
  );
});

test('the customer is asked for what they want, never for analytics', async () => {
  shell.check.mockResolvedValue('denied');
  shell.request.mockResolvedValue('granted');
  shell.getCurrentPosition.mockResolvedValue(here);
  // Creating the cache starts a read at once, with `mayAsk` false: the denied check ends it before
  // any request.
  createUserCoordinates();
  await vi.waitFor(() => expect(shell.check).toHaveBeenCalledOnce());
  expect(shell.request).not.toHaveBeenCalled();

  expect(await getDevicePosition(0)).toEqual(here);
  expect(shell.request).toHaveBeenCalledExactlyOnceWith([
    'android.permission.ACCESS_FINE_LOCATION',
    'android.permission.ACCESS_COARSE_LOCATION',
  ]);

  shell.check.mockResolvedValue('granted');
  createUserCoordinates();
  await vi.waitFor(() =>
    expect(shell.getCurrentPosition).toHaveBeenLastCalledWith(expect.objectContaining({ showLocationDialog: false })),
  );
});

test('coordinates are read at once and refreshed behind the reads; after three failures they rest', async () => {
  vi.useFakeTimers();
  const getPosition = vi.fn(async (): Promise<typeof here | undefined> => undefined);
  const { getUserCoordinates } = createUserCoordinates(getPosition);
  // The second read comes while a refresh started by the first is still running, so it must not
  // start another. The extra millisecond matters because an entry has to be older than the limit,
  // not just as old.
  const readTwiceAfter = async (minutes: number) => {
    await vi.advanceTimersByTimeAsync(minutes * 60_000 + 1);
    getUserCoordinates();
    return getUserCoordinates();
  };
  expect(await readTwiceAfter(14)).toEqual({ latitude: '', longitude: '' });
  expect(getPosition).toHaveBeenCalledOnce();
  // The call at creation was the first failure. At 15 minutes the second follows, and a
  // millisecond later the third, which renews the timestamp; the next two rounds stay within the
  // new 15 minutes, so the count stops at 3.
  for (const minutes of [1, 0, 0, 14]) await readTwiceAfter(minutes);
  expect(getPosition).toHaveBeenCalledTimes(3);

  getPosition.mockResolvedValueOnce(here);
  await readTwiceAfter(1);
  expect(await readTwiceAfter(14)).toEqual(here);
  // This fifth call finds no position, yet the last known one is still returned.
  expect(await readTwiceAfter(1)).toEqual(here);
  expect(getPosition).toHaveBeenCalledTimes(5);
});
