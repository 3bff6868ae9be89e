import { afterEach, expect, test, vi } from 'vitest';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { renderInApp } from '#/testing/renderInApp';
import { accountActions } from '../model/accountSlice';
import { BetPlacementFailureOrchestration } from './useBetPlacementFailure';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const pause = () => new Promise((resolve) => setTimeout(resolve, 30));

test('a bet refused for its location has the location checked again, whatever dialog waits', async () => {
  const triggerGeolocation = vi.fn().mockResolvedValue({ isSuccess: true });
  const { store, log } = await renderInApp(<BetPlacementFailureOrchestration />, {
    dependencies: { geolocationManager: { triggerGeolocation } },
  });
  store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  store.dispatch(betslipActions.placeBetError({ code: 'GENERAL_FAILURE' }));
  await pause();
  expect(log).not.toHaveBeenCalled();
  store.dispatch(betslipActions.placeBetError({ code: 'GEOLOCATION_FAILURE' }));
  await expect.poll(() => triggerGeolocation.mock.calls.length).toBe(1);
  expect(triggerGeolocation.mock.calls[0]?.[1]).toBe('Bet Failure');
  expect(log).toHaveBeenCalledExactlyOnceWith('Geo Bet Placement Failure', { metric: 'geo' });
});
