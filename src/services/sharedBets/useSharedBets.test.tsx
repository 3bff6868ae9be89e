/*
 * Runs the shared-bet hooks in a real browser page with made-up operations in place of the
 * service. `renderHook` draws what a hook returns as JSON, and the tests wait for the expected
 * text, since answers arrive later than the first draw. What the text can't show, such as the
 * number of calls or the states in between, is collected in spies and arrays.
 */
import { useState } from 'react';
import { Image } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import type { Dependencies } from '#/app/dependencies';
import { DependencyProvider } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import type { FlagValues } from '#/config/flags/flagTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { settledRequest } from '../http/requests';
import type { SharedBet } from './sharedBetsMethods';
import {
  useCreateSharedBet,
  useGetSharedBet,
  useGetSharedBetAdaptivePollingConfig,
  useGetSharedBets,
} from './useSharedBets';

/** Draws what a hook gives, as text. */
function renderHook(useIt: () => unknown, operations: object = {}, flags: FlagValues = {}) {
  // Stands in for the router: it stays on one route, and unsubscribing does nothing.
  const router = { router: { getState: () => ({ name: 'home' }), subscribe: () => () => undefined } };
  const methods = { [HostType.SBS]: operations };
  const dependencies = { methods, router, featureFlags: createTestFlags(flags) } as unknown as Dependencies;
  // Hooks run only inside a component, so this one calls the hook on each draw. In an array, JSON
  // writes undefined as null, hence the `[null,1]` expected further down.
  const Screen = () => <p>{JSON.stringify(useIt())}</p>;
  return render(
    <DependencyProvider value={dependencies}>
      <Screen />
    </DependencyProvider>,
  );
}

// The expected numbers are the minimum, the maximum and the step, in the order in which the hook
// returns them. Null and missing members take the default, while a 0 is kept.
test.each([
  [undefined, [5000, 20000, 1000]],
  [{ maxIntervalMilliseconds: 30000, incrementStepMilliseconds: null }, [5000, 30000, 1000]],
  [{ minIntervalMilliseconds: 0 }, [0, 20000, 1000]],
])('the experiment %o sets the pace of polling', async (payload, expected) => {
  const flags = { PLIM_PASS_THE_LEG_ADAPTIVE_POLLING_CONFIG: payload } as FlagValues;
  const screen = await renderHook(() => Object.values(useGetSharedBetAdaptivePollingConfig()), {}, flags);
  await expect.element(screen.getByText(JSON.stringify(expected))).toBeVisible();
});

test('a shared bet is asked for by its id, and the pictures of its friends are fetched once each', async () => {
  // Throws for one address at once, without a promise, to show that the other pictures are still
  // fetched.
  const preload = vi.spyOn(Image, 'prefetch').mockImplementation((address) => {
    if (address === 'bad') throw new Error('No address');
    return Promise.resolve(true);
  });
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  // Four legs: one picture that fails, one without an address and one that occurs twice, which
  // leaves two to fetch.
  const legs = ['bad', '', 'a', 'a'].map((avatarSrc, index) => ({ id: String(index), contributedBy: { avatarSrc } }));
  const fetch = vi.fn(() => settledRequest({ id: '12', legs }));
  const operations = { getSharedBet: { fetch } };

  // A blank id and a missing one must both leave the service alone.
  await renderHook(() => [useGetSharedBet('  ').isSuccess, useGetSharedBet().isSuccess], operations);
  expect(fetch).not.toHaveBeenCalled();

  const screen = await renderHook(() => useGetSharedBet('12').data?.id, operations);
  await expect.element(screen.getByText('"12"')).toBeVisible();
  expect(preload.mock.calls.map(([address]) => address)).toEqual(['bad', 'a']);
  expect(warn).toHaveBeenCalledWith('Failed to preload avatar:', 'bad', expect.any(Error));
  // Gives `Image.prefetch` and `console.warn` back to the tests that follow.
  vi.restoreAllMocks();
});

test('another shared bet on the same screen is asked for at once', async () => {
  // Receives the state setter during the draw, so that the test can change the id from outside.
  let open: (id: string) => void = () => undefined;
  const seen: (string | undefined)[][] = [];
  const operations = { getSharedBet: { fetch: (id: string) => settledRequest({ id }) } };
  const screen = await renderHook(() => {
    const [id, setId] = useState('1');
    open = setId;
    const { data } = useGetSharedBet(id);
    // Notes every draw, including those too short for a check of the page to catch.
    seen.push([id, data?.id]);
    return data?.id;
  }, operations);
  await expect.element(screen.getByText('"1"')).toBeVisible();
  open('2');
  await expect.element(screen.getByText('"2"')).toBeVisible();
  // The text alone would not reveal a draw that showed bet 1 under the id 2; the noted pairs do.
  expect(seen).not.toContainEqual(['2', '1']);
});

test('each created bet is reported once; a failed list counts as asked', async () => {
  const created: SharedBet[] = [];
  let create: () => unknown = () => undefined;
  // Read when the request is made, so the loop below decides which id the next created bet gets.
  let nextId = 1;
  const operations = {
    createSharedBet: { fetch: () => settledRequest({ id: String(nextId) }) },
    getSharedBets: { fetch: () => ({ ...settledRequest(0), promise: Promise.reject({ status: 500 }) }) },
  };
  const screen = await renderHook(() => {
    const { createSharedBet, data } = useCreateSharedBet((bet) => created.push(bet));
    create = createSharedBet;
    return [data?.id, useGetSharedBets().requestCount];
  }, operations);
  // No bet has been created, which gives null, and the list has failed once, which still counts as
  // 1.
  await expect.element(screen.getByText('[null,1]')).toBeVisible();
  // The loop assigns the outer `nextId`. Waiting for the text makes sure that one bet has been
  // drawn before the next is created.
  for (nextId of [1, 2]) {
    create();
    await expect.element(screen.getByText(`["${nextId}",1]`)).toBeVisible();
  }
  // The screen is drawn several times per bet, and still each id was reported once.
  expect(created.map(({ id }) => id)).toEqual(['1', '2']);
});
