import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { afterEach, expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { cacheEventEmitter } from '#/config/flags/experiments/genericCache';
import { renderInApp } from '#/testing/renderInApp';
import { UseClearUserQueriesOrchestration } from './useClearUserQueries';
import { FeatureFlagsOrchestration } from './useUpdateFeatureFlagsForRouteChange';

afterEach(() => {
  vi.restoreAllMocks();
});

const pause = () => new Promise((resolve) => setTimeout(resolve, 30));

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
