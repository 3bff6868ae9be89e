import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EnvironmentFlag } from '#/config/environment/hostTypes';
import { createTestStorage } from '#/config/storage/testStorage';
import type { LaunchState } from '#/config/launch/launchTypes';
import type { AppStorage } from '#/config/storage/storageTypes';
import { createFeatureFlags } from './createFeatureFlags';
import { createExperimentClient } from './experiments/experimentClient';
import { cacheEventEmitter, createCacheKey } from './experiments/genericCache';
import type { RawExperiments } from './experiments/experimentTypes';
import { getExperimentationObject } from './experiments/screenLayoutExperiments';
import { Flag } from './flag';
import { Multivariant } from './multivariant';

const runtimeEnv = { target: EnvironmentFlag.LOCAL_MOCKS, getApiKey: () => 'client-key' as never };
const start = (storage: AppStorage, launchState: LaunchState = {}) =>
  createFeatureFlags(storage, 'NJ', launchState, runtimeEnv, createExperimentClient(runtimeEnv, 'device'));
const caching = {
  vorn_amplitude_feature_flag_caching: { value: 'on', payload: { cacheExpirySeconds: 600_000, cacheBustKey: 'a1' } },
};

/** What the experiment service would answer; a status in place of experiments is a refusal. */
const service: { shared: RawExperiments | number; region: unknown } = { shared: {}, region: {} };
const asked: string[] = [];

beforeEach(() => {
  Object.assign(service, { shared: {}, region: {} });
  asked.length = 0;
  vi.stubGlobal('fetch', async (address: string, { headers }: RequestInit) => {
    asked.push(address);
    expect(headers).toEqual({ Authorization: 'Api-Key client-key' });
    const answer = address.includes('/shared') ? service.shared : service.region;
    return typeof answer === 'number' ? new Response('', { status: answer }) : Response.json(answer);
  });
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('remote configuration wins over experiments, experiments over defaults', async () => {
  service.region = {
    zep_use_chapi: { value: 'on', payload: false },
    zep_enable_config: { value: '' },
    vorn_use_router_v2: { value: 'treatment' },
    travok_live_now_2_0: { value: '' },
    vorn_dal_score: { value: 'on', payload: { supportedCompetitions: ['NFL'] } },
    peldor_pulse_bknd_expt_blue: { value: 'blue' },
    fezza_sweep: { value: '' },
    perimeter_x: { value: 'on' },
  };
  const stateFeatureFlags = {
    '*': { TRAVOK_LIVE_NOW_2_0: { value: true, variation: 'everyone' } },
    NJ: { PERIMETER_X: { value: false, variation: 'off' } },
    PA: { ZEP_USE_CHAPI: { value: true, variation: 'pilot' } },
  };
  const { featureFlags, amplitudeExposure } = await start(createTestStorage(), { stateFeatureFlags });

  expect(globalThis.QVFeatureFlags).toBe(featureFlags);
  expect(featureFlags.get(Flag.ZEP_USE_CHAPI)).toBe(false);
  expect(featureFlags.get(Flag.ZEP_ENABLE_CONFIG)).toBe(false);
  expect(featureFlags.get(Flag.VORN_USE_ROUTER_V2)).toBe(true);
  expect(featureFlags.get(Flag.TRAVOK_LIVE_NOW_2_0)).toBe(true);
  expect(featureFlags.get(Flag.PERIMETER_X)).toBe(false);
  expect(featureFlags.get(Flag.ZEP_USE_OBP_MOCKS)).toBe(true);
  expect(featureFlags.get(Multivariant.VORN_DAL_SCORE)).toEqual({ supportedCompetitions: ['NFL'] });
  expect(featureFlags.getByFilter('PELDOR_')).toEqual({ PELDOR_PULSE_BKND_EXPT_BLUE: 'blue' });
  expect(featureFlags.flagsWithActiveVariation).toEqual({ TRAVOK_LIVE_NOW_2_0: 'everyone', PERIMETER_X: 'off' });
  expect(amplitudeExposure).toContainEqual({ flagKey: 'vorn_use_router_v2', variant: 'treatment' });
  expect(amplitudeExposure.map(({ flagKey }) => flagKey)).not.toContain('perimeter_x');
  expect(asked[1]).toMatch(/^http:\/\/127\.0\.0\.1:8080\/EXPERIMENTS\/flags\?region=NJ&deviceId=device&cache=false$/);
});

test('a null says that an experiment has no such value', async () => {
  const rule = { enabled: true, maxPayout: null };
  service.region = {
    quelts_max_payout_check: { value: 'on', payload: { betSlipVariant: { STRAIGHTS: rule } } },
    vorn_dal_score: { value: 'on', payload: { supportedCompetitions: [null, 'NFL'] } },
  };
  const { featureFlags } = await start(createTestStorage());
  expect(featureFlags.get(Multivariant.QUELTS_MAX_PAYOUT_CHECK)).toEqual({
    betSlipVariant: { STRAIGHTS: { enabled: true } },
  });
  expect(featureFlags.get(Multivariant.VORN_DAL_SCORE)).toEqual({ supportedCompetitions: ['NFL'] });
});

test('flags that were asked for ahead count once; what has failed is asked for again', async () => {
  const client = createExperimentClient(runtimeEnv, 'device');
  service.region = 500;
  await expect(client.fetchParsedAmplitudeExperiments('NJ', false)).rejects.toThrow();
  service.region = { zep_use_chapi: { value: 'on', payload: false } };
  await client.fetchParsedAmplitudeExperiments('NJ', false);
  const { featureFlags } = await createFeatureFlags(createTestStorage(), 'NJ', {}, runtimeEnv, client);
  expect(featureFlags.get(Flag.ZEP_USE_CHAPI)).toBe(false);
  expect(asked.filter((address) => address.includes('region=NJ'))).toHaveLength(2);
});

const oddAnswers = [500, null, [], { errorCode: 'UNAVAILABLE' }];
test.each(oddAnswers)('a service that answers %j leaves the defaults, and nothing of it is kept', async (region) => {
  Object.assign(service, { shared: caching, region });
  const storage = createTestStorage();
  const { featureFlags, amplitudeExposure } = await start(storage);
  expect(featureFlags.get(Flag.ZEP_USE_CHAPI)).toBe(true);
  expect(amplitudeExposure).toEqual([]);
  expect(storage.getAllKeys()).toEqual([]);
});

test('a service that never answers holds the start up for three seconds, however many requests that takes', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', (_address: string, { signal }: RequestInit) => {
    return new Promise((_resolve, reject) => signal?.addEventListener('abort', reject));
  });
  const started = vi.fn();
  void start(createTestStorage()).then(started);
  await vi.advanceTimersByTimeAsync(2999);
  expect(started).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(10);
  expect(started).toHaveBeenCalledOnce();
});

test('experiments come from storage for as long as the service allows, three days at most', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const storage = createTestStorage();
  const readFlag = async () => (await start(storage)).featureFlags.get(Flag.ZEP_USE_CHAPI);
  const heard = vi.fn();
  const stopListening = cacheEventEmitter.subscribe(createCacheKey('experiments_NJ'), heard);

  Object.assign(service, { shared: caching, region: { zep_use_chapi: { value: '' } } });
  expect(await readFlag()).toBe(false);
  expect(heard).toHaveBeenLastCalledWith({ data: service.region });

  // The stored answer serves this start; the new one, fetched meanwhile, the next.
  service.region = { zep_use_chapi: { value: 'on' } };
  expect(await readFlag()).toBe(false);
  await vi.waitFor(() => expect(heard).toHaveBeenLastCalledWith({ data: service.region }));
  const late = vi.fn();
  cacheEventEmitter.subscribe(createCacheKey('experiments_NJ'), late)();
  expect(late).toHaveBeenCalledExactlyOnceWith({ data: service.region });
  service.region = 500;
  expect(await readFlag()).toBe(true);

  service.region = { zep_use_chapi: { value: '' } };
  vi.setSystemTime(Date.now() + 259_200_000);
  expect(await readFlag()).toBe(false);

  // A new key makes the stored answer void.
  service.shared = {
    vorn_amplitude_feature_flag_caching: { payload: { cacheExpirySeconds: 60, cacheBustKey: 'b2' } },
  };
  service.region = { zep_use_chapi: { value: 'on' } };
  expect(await readFlag()).toBe(true);
  expect(storage.getAllKeys().filter((key) => key.includes('experiments_'))).toEqual([
    createCacheKey('experiments_NJ_b2'),
  ]);

  // Without permission every start asks anew.
  const unreadable = { cacheExpirySeconds: 'soon', cacheBustKey: 'b2' };
  for (const shared of [500, { vorn_amplitude_feature_flag_caching: { payload: unreadable } }]) {
    service.shared = shared;
    expect(await readFlag()).toBe(true);
    expect(asked.at(-1)).toContain('cache=false');
  }
  stopListening();
});

test('layout experiments are collected for the pages that they concern, and forgotten when they are gone', async () => {
  const storage = createTestStorage();
  service.region = {
    ddui_experimentation_flags: { value: 'on', payload: { HOME_ORDER: ['HOME'], NEW_TILES: [], OFF_HERE: ['HOME'] } },
    home_order: { value: 'b' },
    new_tiles: { value: 'on', payload: { columns: 2 } },
    off_here: { value: '' },
  };
  await start(storage);
  expect(getExperimentationObject(storage)).toEqual({
    HOME: { HOME_ORDER: 'b' },
    ALL_ROUTES: { NEW_TILES: { columns: 2 } },
  });
  service.region = {};
  await start(storage);
  expect(storage.getAllKeys()).not.toContain('experimentationFlags');
  expect(getExperimentationObject(storage)).toEqual({});
});
