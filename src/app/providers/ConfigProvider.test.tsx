/*
 * Drives ConfigProvider with a hand-operated service and a tiny store, and reads the outcome from
 * a banner on the screen. A test changes the region, waits for the request that follows, then
 * answers or fails it itself, which lets it choose the order in which answers arrive. The requests
 * array records each fetch with its region, branch and cancellation, so tests address requests by
 * position.
 */
import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import axios from 'axios';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import type { Dependencies } from '#/app/dependencies';
import { DependencyProvider } from '#/config/dependencies/DependencyContext';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import type { StaticConfig, StaticConfigOperation } from '#/config/staticConfig/staticConfigTypes';
import { ConfigProvider } from './ConfigProvider';

/**
 * Makes the context visible as text: an image name when a document is there, a fixed sentence when
 * config.static is missing.
 */
function Banner() {
  const { config } = useConfig();
  return <Text>{config.static ? `Banner ${config.static.allSportsBanner?.imageUrl}` : 'No configuration'}</Text>;
}

/**
 * Each fetch adds an entry whose answer and fail settle that fetch's own promise. Cancelling only
 * marks the entry and leaves the promise open, so a test can still answer a cancelled request and
 * see that it has no effect.
 */
function createService() {
  const requests: {
    region: string;
    branch: string;
    isCancelled: boolean;
    answer(document?: StaticConfig): void;
    fail(error?: object): void;
  }[] = [];
  const fetch: StaticConfigOperation['fetch'] = (region, branch) => {
    const cancelToken = axios.CancelToken.source();
    const promise = new Promise<StaticConfig | undefined>((resolve, reject) => {
      const fail = (error: object = new Error('503')) => reject(error);
      const request = { region, branch, isCancelled: false, answer: resolve, fail };
      void cancelToken.token.promise.then(() => (request.isCancelled = true));
      requests.push(request);
    });
    return { promise, cancelToken };
  };
  return { requests, fetch };
}

async function show(isEnabled: boolean) {
  const initialState = { sportsbookRegion: 'NJ' };
  // The action type itself is the new region: "PA" matches two capitals and replaces the region,
  // while Redux's own initial action doesn't match and keeps NJ.
  const session = (state = initialState, { type }: UnknownAction) =>
    /^[A-Z]{2}$/.test(type) ? { sportsbookRegion: type } : state;
  const store = configureStore({ reducer: { session } });
  const { requests, fetch } = createService();
  const dependencies = {
    featureFlags: createTestFlags({ ZEP_ENABLE_CONFIG: isEnabled }),
    storage: createTestStorage({ CONFIG_BRANCH_NAME: 'new-footer' }),
    methods: { CONFIG: { getStaticConfig: { fetch } } },
  } as unknown as Dependencies;
  const screen = await render(
    <DependencyProvider value={dependencies}>
      <Provider store={store}>
        <ConfigProvider>
          <Banner />
        </ConfigProvider>
      </Provider>
    </DependencyProvider>,
  );
  return { screen, requests, moveTo: (region: string) => store.dispatch({ type: region }) };
}

test('reads the configuration of the region, from the stored branch, and keeps it until the next one has come', async () => {
  const { screen, requests, moveTo } = await show(true);
  await expect.element(screen.getByText('No configuration')).toBeVisible();
  expect(requests).toMatchObject([{ region: 'NJ', branch: 'new-footer' }]);

  moveTo('PA');
  await vi.waitFor(() => expect(requests).toMatchObject([{ isCancelled: true }, { region: 'PA', isCancelled: false }]));
  // The cancelled NJ request is answered too, yet the banner must show only Pennsylvania's
  // picture.
  requests[0]?.answer({ allSportsBanner: { imageUrl: 'nj.png' } });
  requests[1]?.answer({ allSportsBanner: { imageUrl: 'pa.png' } });
  await expect.element(screen.getByText('Banner pa.png')).toBeVisible();

  moveTo('OH');
  await vi.waitFor(() => expect(requests).toHaveLength(3));
  // An ordinary failure leaves the previous region's banner in place and leads to a fourth
  // request, again for OH.
  requests[2]?.fail();
  await expect.element(screen.getByText('Banner pa.png')).toBeVisible();

  // The wait for the retry may take up to three seconds, longer than the one second that waitFor
  // allows by default.
  await vi.waitFor(() => expect(requests).toMatchObject([{}, {}, {}, { region: 'OH' }]), { timeout: 3_000 });
  requests[3]?.answer({ allSportsBanner: { imageUrl: 'oh.png' } });
  await expect.element(screen.getByText('Banner oh.png')).toBeVisible();

  moveTo('IL');
  await vi.waitFor(() => expect(requests).toHaveLength(5));
  // An empty document counts as no configuration, so it clears the Ohio banner where a failure
  // would have kept it.
  requests[4]?.answer({});
  await expect.element(screen.getByText('No configuration')).toBeVisible();
});

test('a region that nothing is written for has no configuration', async () => {
  const { screen, requests, moveTo } = await show(true);
  await vi.waitFor(() => expect(requests).toHaveLength(1));
  requests[0]?.answer({ allSportsBanner: { imageUrl: 'nj.png' } });
  await expect.element(screen.getByText('Banner nj.png')).toBeVisible();
  moveTo('PA');
  await vi.waitFor(() => expect(requests).toHaveLength(2));
  // Unlike the plain error in the test above, a 404 is a final answer: the New Jersey banner goes.
  requests[1]?.fail({ status: 404 });
  await expect.element(screen.getByText('No configuration')).toBeVisible();
});

test('asks for nothing while the flag is off', async () => {
  const { screen, requests } = await show(false);
  await expect.element(screen.getByText('No configuration')).toBeVisible();
  // The fake records a fetch as soon as it is made, so an empty array shows that none was started.
  expect(requests).toEqual([]);
});
