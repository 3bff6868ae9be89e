import { expect, test, vi } from 'vitest';
import type { RegionFlags } from '#/config/flags/createFeatureFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { EarlyAnalytics } from '../start/earlyAnalytics';
import { createDependencies } from './createDependencies';
import { createSportsbookDependencies } from './createSportsbookDependencies';

vi.mock('./createDependencies', () => ({ createDependencies: vi.fn() }));
vi.mock('./preRenderSetup', () => ({ preRenderSetup: vi.fn() }));

test('a launch on the heels of a slow one gets its container last, also when the first one fails', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue(undefined);
  const storage = createTestStorage();
  const create = (region: string) =>
    createSportsbookDependencies({
      root: { launch: {}, storage, cookies: { set: vi.fn() } },
      analytics: new EarlyAnalytics(storage),
      region,
      gpsRegion: null,
      launchUrl: undefined,
      flags: Promise.resolve({} as RegionFlags),
    });
  let failSlowOne = (_error: Error) => {};
  const slow = new Promise<never>((_resolve, reject) => {
    failSlowOne = reject;
  });
  vi.mocked(createDependencies)
    .mockReturnValueOnce(slow)
    .mockResolvedValueOnce({ region: 'AZ' } as never);

  const containers = [create('NJ'), create('AZ')];
  await vi.waitFor(() => expect(createDependencies).toHaveBeenCalled());
  expect(createDependencies).toHaveBeenCalledOnce();
  failSlowOne(new Error('no store'));
  expect(await Promise.all(containers)).toEqual([undefined, { region: 'AZ' }]);
  error.mockRestore();
});
