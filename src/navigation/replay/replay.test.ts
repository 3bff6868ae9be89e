import { beforeEach, expect, it, vi } from 'vitest';
import { EnvironmentFlag } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { debugActions, debugReducer } from '#/services/replay/debugSlice';
import { getFreezeForReplay, isFrozen, ReplayState } from '#/services/replay/replayFreeze';
import { getReplayBatchId } from '#/services/replay/replayHeaders';
import type { RootState } from '#/store/storeTypes';
import { goTo } from '#/testing/goTo';
import { getReplayHeadersForAperture } from './pageReplayHeaders';

const showPage = (name: string, path: string, params = {}) => goTo(name, params, { path });

const useReplay = (isOn: boolean) => vi.stubGlobal('QVFeatureFlags', createTestFlags({ USE_REPLAY: isOn }));

const initial = debugReducer(undefined, { type: 'start' });
const playBack = debugActions.setReplayTimestamp({ replayTimestamp: { sourceName: 'Score', timestamp: 1700 } });
const headersOf = (source: string, debug = debugReducer(initial, playBack), tab?: string) =>
  getReplayHeadersForAperture(source, { debug } as RootState, EnvironmentFlag.QA, tab);

beforeEach(() => useReplay(true));

it('plays back one data source and holds the others', () => {
  const { replayTimestamp } = debugReducer(initial, playBack);
  expect(getFreezeForReplay('Score', replayTimestamp)).toBe(ReplayState.RELEASED);
  expect(isFrozen(getFreezeForReplay('MarketPrices', replayTimestamp))).toBe(true);
  expect(getFreezeForReplay('MarketPrices', undefined)).toBe(ReplayState.IDLE);
});

it('names the page, its tab and, for the source alone, the time', () => {
  showPage('event', '/event/7', { tab: 'popular' });
  expect(headersOf('Score')).toMatchObject({
    'x-sbk-replay-route': 'event',
    'x-sbk-replay-path': '/event/7/popular',
    'x-sbk-replay-seek': '1700',
  });
  expect(headersOf('Status', undefined, 'sgp')).toMatchObject({ 'x-sbk-replay-path': '/event/7/sgp' });
  expect(headersOf('Status')).not.toHaveProperty('x-sbk-replay');
  showPage('nowhere', '/nowhere');
  expect(headersOf('Score')).toBeUndefined();
});

it('changes nothing unless it is switched on', () => {
  showPage('event', '/event/7');
  useReplay(false);
  expect(debugReducer(initial, playBack)).toBe(initial);
  expect(headersOf('Score')).toBeUndefined();
});

it('finds a batch again by its members', () => {
  expect(getReplayBatchId('734.1,734.2')).toMatch(/^[\da-f]{8}-[\da-f]{4}-5[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(getReplayBatchId('734.1,734.2')).toBe(getReplayBatchId('734.1,734.2'));
  expect(getReplayBatchId('734.1,734.2')).not.toBe(getReplayBatchId('734.2,734.1'));
});
