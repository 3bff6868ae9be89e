import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import axios from 'axios';
import type { ReactElement } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import type { Dependencies } from '#/app/dependencies';
import { DependencyProvider } from '#/config/dependencies/DependencyContext';
import type { FlagValues } from '#/config/flags/flagTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { useAdaptivePollingAPI } from './useAdaptivePollingAPI';
import { usePollingAPI } from './usePollingAPI';

const SHORT_DELAY_IN_MS = 20;
const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** A place that the customer can leave and come back to. */
function createPlace(initial: string) {
  let current = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => current,
    go(next: string) {
      current = next;
      for (const listener of listeners) listener();
    },
    listen(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

function createService() {
  let etag = 'first';
  const ask = vi.fn(() => {
    const source = axios.CancelToken.source();
    return { promise: Promise.resolve({ etag, text: `${etag} answer` }), cancelToken: source };
  });
  return { ask, change: (next: string) => (etag = next) };
}

const renderAt = (
  route: ReturnType<typeof createPlace>,
  element: ReactElement,
  flags: FlagValues = {},
  appState = createPlace('active'),
) => {
  const router = { router: { getState: () => ({ name: route.get() }), subscribe: route.listen } };
  const store = { getState: () => ({ appState: { status: appState.get() } }), subscribe: appState.listen };
  const dependencies = { router, store, featureFlags: createTestFlags(flags) } as unknown as Dependencies;
  return render(<DependencyProvider value={dependencies}>{element}</DependencyProvider>);
};

test.each([false, true])('polling rests while the customer is elsewhere (told by focus: %s)', async (isByFocus) => {
  const { ask } = createService();
  const place = createPlace('home');
  const app = createPlace('active');
  function Score() {
    const { data, requestCount } = usePollingAPI(ask, SHORT_DELAY_IN_MS);
    return <p>{`${data?.text} ${requestCount > 1 ? 'again' : ''}`}</p>;
  }
  const navigation = {
    isFocused: () => place.get() === 'home',
    addListener: (_type: string, listen: () => void) => place.listen(listen),
  };
  const screen = await renderAt(
    isByFocus ? createPlace('home') : place,
    <NavigationContext value={navigation as unknown as NavigationProp<ParamListBase>}>
      <Score />
    </NavigationContext>,
    { SPRAVEN_POLLING_WITH_USE_IS_FOCUSED: isByFocus },
    app,
  );
  await expect.element(screen.getByText('first answer again')).toBeVisible();

  for (const [where, elsewhere, back] of [
    [place, 'casino', 'home'],
    [app, 'background', 'active'],
  ] as const) {
    where.go(elsewhere);
    await pause(2 * SHORT_DELAY_IN_MS);
    const asked = ask.mock.calls.length;
    await pause(5 * SHORT_DELAY_IN_MS);
    expect(ask).toHaveBeenCalledTimes(asked);

    where.go(back);
    await vi.waitFor(() => expect(ask.mock.calls.length).toBeGreaterThan(asked + 1));
  }
});

test('adaptive polling hands on only what is new', async () => {
  const { ask, change } = createService();
  const received = new Set<unknown>();
  const config = { minInterval: SHORT_DELAY_IN_MS, maxInterval: 2 * SHORT_DELAY_IN_MS, incrementStep: 5 };
  function Table() {
    const { data } = useAdaptivePollingAPI(ask, config, true);
    if (data) received.add(data);
    return <p>{data?.text}</p>;
  }
  const screen = await renderAt(createPlace('home'), <Table />);
  await vi.waitFor(() => expect(ask.mock.calls.length).toBeGreaterThan(3));
  expect(received.size).toBe(1);
  change('second');
  await expect.element(screen.getByText('second answer')).toBeVisible();
  expect(received.size).toBe(2);
});
