import { beforeEach, expect, test, vi } from 'vitest';
import type { ResolvedRegions } from '#/account/region/fetchRegions';
import { createTestStorage } from '#/config/storage/testStorage';
import { alertWindow } from '#/shell/alertWindow';
import { EarlyAnalytics } from './earlyAnalytics';
import { renderWithoutRegion } from './renderWithoutRegion';

vi.mock('#/shell/alertWindow', () => ({ alertWindow: vi.fn() }));
beforeEach(() => vi.clearAllMocks());

interface Wishes {
  shouldUpdateAppRegion?: boolean;
  playStoreGeoBlockEnabled?: string;
}

async function start(
  answers: object | object[],
  { shouldUpdateAppRegion, playStoreGeoBlockEnabled = 'true' }: Wishes = {},
) {
  const storage = createTestStorage();
  const analytics = new EarlyAnalytics(storage);
  const viewed = vi.spyOn(analytics, 'logRegionSelectorViewed');
  const setAppRegion = vi.fn();
  const remaining = [answers].flat();
  const fetchAndSetRegions = vi.fn(async () => {
    const answer = remaining.shift();
    if (answer instanceof Error) throw answer;
    return answer as ResolvedRegions;
  });
  await renderWithoutRegion({
    root: { launch: { playStoreGeoBlockEnabled }, storage, cookies: { set: vi.fn() } },
    analytics,
    setAppRegion,
    fetchAndSetRegions,
    shouldUpdateAppRegion,
    isNeeded: () => remaining.length > 0,
  });
  return { setAppRegion, fetchAndSetRegions, viewed };
}

const found = (displayState: ResolvedRegions['displayState']) => ({ displayState, appRegion: 'NJ' });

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
  const started = start([new Error('no network'), found('sportsbook')], { playStoreGeoBlockEnabled: 'TRUE' });
  await vi.advanceTimersByTimeAsync(1_000);
  const { setAppRegion, fetchAndSetRegions } = await started;
  expect(warn).toHaveBeenCalledExactlyOnceWith('Error fetching regions:', 'no network');
  expect(setAppRegion).toHaveBeenCalledExactlyOnceWith('NJ');
  expect(fetchAndSetRegions).toHaveBeenCalledWith(expect.objectContaining({ playStoreGeoBlockEnabled: false }));
  warn.mockRestore();
  vi.useRealTimers();
});
