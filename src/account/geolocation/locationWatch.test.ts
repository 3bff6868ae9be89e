import { afterEach, expect, test, vi } from 'vitest';
import { Product } from '#/config/environment/product';
import { appStateActions, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { createStreamBench } from '#/testing/streamBench';
import { geolocationActions } from '../model/geolocationSlice';
import { watchLocation } from './locationWatch';

afterEach(() => void vi.useRealTimers());

test.each([
  ['in the app', 14, true, []],
  ['in the app', 15, true, ['Renew Location']],
  ['away', 14, true, []],
  ['away', 15, true, ['Periodic after Foreground']],
  ['away', 15, false, []],
])('after %s for %s minutes a good location (%s) is checked again: %j', (place, minutes, isGood, reasons) => {
  const { store } = createStreamBench();
  if (isGood) store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
  const checkAgain = vi.fn();
  const stop = watchLocation(store, checkAgain);
  if (place === 'away') store.dispatch(appStateActions.updateAppState(QVAppStateStatus.BACKGROUND));
  vi.advanceTimersByTime(minutes * 60_000);
  store.dispatch(appStateActions.updateAppState(QVAppStateStatus.ACTIVE));
  expect(checkAgain.mock.calls.flat()).toEqual(reasons);
  stop();
});
