import '#/shell/testAndroidShell';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { pause } from '#/services/http/pause';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { renderInApp } from '#/testing/renderInApp';
import { betslipActions } from '../model/betslipSlice';
import { ImplyBetsOrchestration } from './ImplyBetsOrchestration';

const runners = ['1', '2', '3'].map((marketId) => ({ marketId, selectionId: 7 }));

test('when one of several selections is suspended, the closed betslip asks what the others make', async () => {
  const scopes: unknown[] = [];
  const getImplyBetsData = {
    fetch(transform: (body: unknown, response: object) => unknown, _selections: unknown, scope?: string) {
      scopes.push(scope);
      return { promise: Promise.resolve(transform({}, { data: {} })), cancelToken: { cancel: vi.fn() } };
    },
  };
  const { store } = await renderInApp(<ImplyBetsOrchestration />, {
    dependencies: {
      methods: { [HostType.SIB]: { getImplyBetsData } },
      featureFlags: createTestFlags(),
      analytics: { logDev: vi.fn() },
    },
  });
  const receiveStatus = (runnerStatus: string, concerned = runners.slice(0, 1)) => {
    const markets = runners.map((runner) => ({
      marketId: runner.marketId,
      marketStatus: 'OPEN',
      runners: [{ ...runner, runnerStatus: concerned.includes(runner) ? runnerStatus : 'ACTIVE', winRunnerOdds: {} }],
    }));
    const byId = Object.fromEntries(markets.map((market) => [market.marketId, market]));
    store.dispatch(receiveMarkets({ markets: byId, marketsIdsToRemove: [] } as never, true, ReceiveMarketSource.SMP));
  };
  receiveStatus('ACTIVE');
  store.dispatch(betslipActions.addToBetslip({ newSelections: runners }));
  await expect.poll(() => scopes).toEqual(['PREVIEW']);
  receiveStatus('SUSPENDED');
  await expect.poll(() => scopes).toEqual(['PREVIEW', undefined]);
  receiveStatus('ACTIVE');
  await expect.poll(() => scopes).toEqual(['PREVIEW', undefined, 'PREVIEW']);
  // There are no others.
  receiveStatus('SUSPENDED', runners);
  await pause(50);
  expect(scopes).toHaveLength(3);
});
