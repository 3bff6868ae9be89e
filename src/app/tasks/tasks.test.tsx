import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { NativeModules } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { QuickActionMode } from '#/betslip/model/betslipTypes';
import { HostType } from '#/config/environment/hostTypes';
import { cacheEventEmitter } from '#/config/flags/experiments/genericCache';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { updateGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { GlobalRouterState } from '#/navigation/router/routerTypes';
import { ObpOrchestration } from '#/bet-builder/betslip/useObpFastBet';
import { BetPlacementFailureOrchestration } from '#/account/geolocation/useBetPlacementFailure';
import { UseClearUserQueriesOrchestration } from './useClearUserQueries';
import { MonitorNetworkStatusOrchestration } from './useMonitorNetworkStatus';
import { SendNativeSMPNetworkDetailsOrchestration } from '#/markets/prices/useNativePricing';
import { FeatureFlagsOrchestration } from './useUpdateFeatureFlagsForRouteChange';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const pause = () => new Promise((resolve) => setTimeout(resolve, 30));

test('two failed checks in a row mean offline; one alone means nothing', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const refuse = () => Promise.reject(new Error('no network'));
  const hang = () => new Promise<never>(() => undefined);
  const agree = () => Promise.resolve();
  const outcomes = [refuse, agree, hang, agree, refuse, refuse, hang, agree];
  const fetch = () => ({ promise: outcomes.shift()?.(), cancelToken: { cancel: vi.fn() } });
  const { store } = await renderInApp(<MonitorNetworkStatusOrchestration />, {
    dependencies: {
      methods: { [HostType.STATUS]: { getNetworkStatusCheck: { fetch } } },
      featureFlags: createTestFlags(),
    },
  });
  const statuses: unknown[] = [];
  store.subscribe(() => statuses.push(store.getState().appState.networkStatus));
  while (outcomes.length > 0) await vi.advanceTimersByTimeAsync(1_000);
  await vi.advanceTimersByTimeAsync(100);
  expect(statuses).toEqual(
    ['ONLINE', 'ONLINE', 'OFFLINE', 'OFFLINE', 'ONLINE'].map((status) =>
      expect.stringMatching(new RegExp(status, 'i')),
    ),
  );
});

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

test('the fast bet is the bet builder’s on its pages, and leaves other screens’ modes alone', async () => {
  const show = (name: string, params = {}) => updateGlobalRouterState({ route: { name, params } } as GlobalRouterState);
  show(RouteNames.HOME);
  const { store } = await renderInApp(<ObpOrchestration />, {
    dependencies: { featureFlags: createTestFlags({ [Flag.ZEP_ENABLE_KELVORA_TAB]: true }) },
  });
  const mode = () => store.getState().betslip.quickActionMode;
  store.dispatch(betslipActions.setQuickActionMode(QuickActionMode.BAB));
  show(RouteNames.KELVORA);
  await pause();
  expect(mode()).toBe(QuickActionMode.BAB);
  show('event', { eventName: 'bears-at-lions-33891', obpExperience: 'nfl' });
  await expect.poll(mode).toBe(QuickActionMode.OBP_FAST_BET);
  show(RouteNames.HOME);
  await expect.poll(mode).toBe(QuickActionMode.FAST_BET);
  // The search remembers the mode that it was opened in.
  store.dispatch(betslipActions.setQuickActionMode(QuickActionMode.OBP_FAST_BET));
  await expect.poll(mode).toBe(QuickActionMode.FAST_BET);
});

test('a customer’s answers leave the query cache with the customer', async () => {
  const client = new QueryClient();
  client.setQueryData(['odds'], 1);
  client.getQueryCache().build(client, { queryKey: ['my bets'], meta: { clearOnLogout: true } });
  const { store } = await renderInApp(
    <QueryClientProvider client={client}>
      <UseClearUserQueriesOrchestration />
    </QueryClientProvider>,
  );
  const keys = () =>
    client
      .getQueryCache()
      .getAll()
      .map(({ queryKey }) => queryKey[0]);
  store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  await pause();
  expect(keys()).toEqual(['odds', 'my bets']);
  store.dispatch(accountActions.logout());
  await expect.poll(keys).toEqual(['odds']);
});

test('fresh experiments apply once, at a change of route, and never over what operations have configured', async () => {
  let store = (_event: { data: unknown }) => undefined as void;
  vi.spyOn(cacheEventEmitter, 'subscribe').mockImplementation((_key, listener) => {
    store = listener;
    return () => undefined;
  });
  let changeRoute = () => undefined as void;
  const router = { router: { subscribe: (listener: () => void) => ((changeRoute = listener), () => undefined) } };
  const setAll = vi.fn();
  const featureFlags = { setAll, flagsWithActiveVariation: { USE_REPLAY: 'on' } };
  await renderInApp(<FeatureFlagsOrchestration />, { dependencies: { router, featureFlags, region: 'nj' } });

  changeRoute();
  const caching = (applyOnRouteChange: boolean) => ({ payload: { applyOnRouteChange } });
  store({ data: { fezza_velmora: { value: 'on' }, vorn_amplitude_feature_flag_caching: caching(false) } });
  changeRoute();
  expect(setAll).not.toHaveBeenCalled();
  const data = { fezza_velmora: { value: 'on' }, use_replay: {}, vorn_amplitude_feature_flag_caching: caching(true) };
  store({ data });
  changeRoute();
  changeRoute();
  expect(setAll).toHaveBeenCalledExactlyOnceWith({
    FEZZA_VELMORA: true,
    VORN_AMPLITUDE_FEATURE_FLAG_CACHING: { applyOnRouteChange: true },
  });
});

test('the shell learns where prices come from; a shell that fails doesn’t stop the app', async () => {
  const updateSMPDetails = vi.fn();
  const report = vi.spyOn(console, 'error').mockReturnValue();
  Object.assign(NativeModules, { NativePricingModule: { updateSMPDetails } });
  const values = {
    [Flag.SDUI_NATIVE_PRICING]: true,
    [Flag.VORN_ENABLE_STRAIGHTS_PARLAYS_DIFF_PRICING]: true,
    VORN_STRAIGHTS_PARLAYS_DIFF_PRICING_COHORTS: { cohortName: 'b' },
  };
  const dependencies = { featureFlags: createTestFlags(values), runtimeEnv: { getHost: () => 'https://smp' } };
  await renderInApp(<SendNativeSMPNetworkDetailsOrchestration />, { dependencies });
  const address = 'https://smp/api/sports/fixedodds/readonly/v1/getMarketPrices';
  await expect.poll(() => updateSMPDetails.mock.calls).toEqual([[address, { 'x-ccs': 'Yg==' }]]);

  updateSMPDetails.mockImplementation(() => {
    throw new Error('broken');
  });
  await renderInApp(<SendNativeSMPNetworkDetailsOrchestration />, { dependencies });
  await expect.poll(() => report.mock.calls[0]?.[0]).toBe('Failed to update SMP details:');
});
