import { afterEach, expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { QvProAlert, showAlertAction } from './qvProAlerts';
import { qvProThunk } from './qvProThunk';

vi.mock(import('#/config/platform/platformChecks'), async (importOriginal) => ({
  ...(await importOriginal()),
  isWeb: false,
}));
afterEach(() => void vi.useRealTimers());

const day = 86_400;

test('customers are invited once in each interval, and only to what they can have', async () => {
  vi.useFakeTimers();
  const featureFlags = createTestFlags({ FEZZA_QVPRO_PHASE_II: { sanity: {} } });
  const dependencies = { featureFlags, storage: createTestStorage() } as unknown as Dependencies;
  async function isInvited(request: Parameters<typeof qvProThunk>[0]) {
    const dispatch = vi.fn();
    await qvProThunk(request)(dispatch, () => ({}), dependencies);
    const { type } = showAlertAction(QvProAlert.INTERSTITIAL);
    return dispatch.mock.calls.some(([action]) => action.type === type);
  }
  const offer = { interval: day, promoCode: 'PRO' };
  expect(await isInvited({ ...offer, hasQvProEligibilityExpired: true })).toBe(false);
  expect(await isInvited({ promoCode: 'PRO' })).toBe(false);
  expect(await isInvited({ interval: day, promoCode: '' })).toBe(false);
  expect(await isInvited(offer)).toBe(true);
  vi.advanceTimersByTime(60_000);
  expect(await isInvited(offer)).toBe(false);
  vi.advanceTimersByTime(day * 1000);
  expect(await isInvited(offer)).toBe(true);
});
