import { beforeEach, expect, test, vi } from 'vitest';
import type { ResolvedRegions } from '#/account/region/fetchRegions';
import { createTestStorage } from '#/config/storage/testStorage';
import { alertWindow } from '#/shell/alertWindow';
import { EarlyAnalytics } from './earlyAnalytics';
import { renderWithoutRegion } from './renderWithoutRegion';
import type { RegionState } from './useRegion';

vi.mock('#/shell/alertWindow', () => ({ alertWindow: vi.fn() }));
beforeEach(() => vi.clearAllMocks());

interface Wishes {
  shouldUpdateAppRegion?: boolean;
  playStoreGeoBlockEnabled?: string;
}

async function start(
  outcomes: object | object[],
  { shouldUpdateAppRegion, playStoreGeoBlockEnabled = 'true' }: Wishes = {},
) {
  const storage = createTestStorage();
  const analytics = new EarlyAnalytics(storage);
  const viewed = vi.spyOn(analytics, 'logRegionSelectorViewed');
  const setAppRegion = vi.fn();
  const remaining = [outcomes].flat();
  const fetchAndSetRegions = vi.fn(async () => remaining.shift());
  await renderWithoutRegion({
    root: { launch: { playStoreGeoBlockEnabled }, storage, cookies: { set: vi.fn() } },
    analytics,
    regionState: { setAppRegion, fetchAndSetRegions } as Partial<RegionState> as RegionState,
    shouldUpdateAppRegion,
    isNeeded: () => remaining.length > 0,
  });
  return { setAppRegion, fetchAndSetRegions, viewed };
}

const found = (displayState: ResolvedRegions['displayState']) => ({
  ok: true,
  body: { displayState, appRegion: 'NJ' },
});

test('the answer decides how the start goes on', async () => {
  expect((await start(found('sportsbook'))).setAppRegion).toHaveBeenCalledExactlyOnceWith('NJ');
  const unchanged = await start(found('sportsbook'), { shouldUpdateAppRegion: false });
  expect(unchanged.setAppRegion).not.toHaveBeenCalled();

  const selector = await start(found('regionSelector'));
  expect(selector.viewed).toHaveBeenCalledOnce();
  expect(selector.setAppRegion).not.toHaveBeenCalled();

  expect(alertWindow).not.toHaveBeenCalled();
  await start(found('invalidCountry'));
  expect(alertWindow).toHaveBeenCalledExactlyOnceWith('Whoops', expect.stringContaining('cannot be used'), []);
});

test('a lookup that fails is reported and made again; only "true" switches the store\'s block on', async () => {
  vi.useFakeTimers();
  const warn = vi.spyOn(console, 'warn').mockReturnValue(undefined);
  const lost = { ok: false, body: { message: 'no network' } };
  const started = start([lost, found('sportsbook')], { playStoreGeoBlockEnabled: 'TRUE' });
  await vi.advanceTimersByTimeAsync(1_000);
  const { setAppRegion, fetchAndSetRegions } = await started;
  expect(warn).toHaveBeenCalledExactlyOnceWith('Error fetching regions:', 'no network');
  expect(setAppRegion).toHaveBeenCalledExactlyOnceWith('NJ');
  expect(fetchAndSetRegions).toHaveBeenCalledWith(expect.objectContaining({ playStoreGeoBlockEnabled: false }));
  warn.mockRestore();
  vi.useRealTimers();
});
