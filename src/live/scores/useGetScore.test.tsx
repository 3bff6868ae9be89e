import axios from 'axios';
import { useState } from 'react';
import { AppState } from 'react-native';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { ScoreAge } from './ScoreAge';
import { useGetScore } from './useGetScore';

function Score({ name, isEnabled }: { name: string; isEnabled?: boolean }) {
  const { data } = useGetScore(7, true, isEnabled);
  return <p>{`${name} ${String(data?.sportDetails?.home?.score ?? 'none')}`}</p>;
}

test('all who show a score share one answer, which is asked for again once it is old', async () => {
  let goals = 0;
  const fetch = vi.fn(() => ({
    promise: Promise.resolve({ footballDetails: { home: { score: goals++ } }, etag: String(goals) }),
    cancelToken: axios.CancelToken.source(),
  }));
  const router = { router: { getState: () => ({ name: 'live' }), subscribe: () => () => undefined } };
  const methods = { [HostType.QVX_API]: { getScore: { fetch } } };
  const { screen } = await renderInApp(
    <>
      <Score name="header" />
      <Score name="bet" />
      <Score name="off" isEnabled={false} />
    </>,
    { dependencies: { router, methods, featureFlags: createTestFlags() } },
  );
  await expect.element(screen.getByText('header 0')).toBeInTheDocument();
  await expect.element(screen.getByText('bet 0')).toBeInTheDocument();
  expect(fetch).toHaveBeenCalledTimes(1);
  await expect.element(screen.getByText('bet 1'), { timeout: 4000 }).toBeInTheDocument();
  await expect.element(screen.getByText('header 1')).toBeInTheDocument();
  await expect.element(screen.getByText('off none')).toBeInTheDocument();
});

test('a game that has ended is asked for its final score', async () => {
  let goals = 1;
  const fetch = vi.fn(() => ({
    promise: Promise.resolve({ footballDetails: { home: { score: goals } }, maxAge: 300 }),
    cancelToken: axios.CancelToken.source(),
  }));
  const router = { router: { getState: () => ({ name: 'live' }), subscribe: () => () => undefined } };
  function Game() {
    const [inPlay, setInPlay] = useState(true);
    const { data } = useGetScore(8, inPlay);
    return (
      <button
        type="button"
        onClick={() => setInPlay(false)}
      >{`score ${String(data?.sportDetails?.home?.score)}`}</button>
    );
  }
  const { screen } = await renderInApp(<Game />, {
    dependencies: {
      router,
      methods: { [HostType.QVX_API]: { getScore: { fetch } } },
      featureFlags: createTestFlags(),
    },
  });
  await expect.element(screen.getByText('score 1')).toBeInTheDocument();
  goals = 2;
  await screen.getByRole('button').click();
  await expect.element(screen.getByText('score 2')).toBeInTheDocument();
});

test('who comes back to the app gets the score of now, with one request however often it is shown', async () => {
  const changeAppState = vi.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => undefined } as never);
  const fetch = vi.fn(() => ({
    promise: Promise.resolve({ footballDetails: { home: { score: fetch.mock.calls.length } }, maxAge: 300 }),
    cancelToken: axios.CancelToken.source(),
  }));
  const router = { router: { getState: () => ({ name: 'live' }), subscribe: () => () => undefined } };
  const { screen } = await renderInApp(
    <>
      <Score name="header" />
      <Score name="bet" />
    </>,
    {
      dependencies: {
        router,
        methods: { [HostType.QVX_API]: { getScore: { fetch } } },
        featureFlags: createTestFlags({ [Flag.TRAVOK_QUERY_CACHE_OPTIMIZATIONS]: true }),
      },
    },
  );
  await expect.element(screen.getByText('bet 1')).toBeInTheDocument();
  for (const state of ['inactive', 'active', 'background', 'active'] as const)
    for (const [, listener] of changeAppState.mock.calls) listener(state);
  await expect.element(screen.getByText('bet 2')).toBeInTheDocument();
  expect(fetch).toHaveBeenCalledTimes(2);
});

test('a score that can’t be had any more says when it was the last one', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  let isDown = false;
  const fetch = () => ({
    promise: isDown ? Promise.reject(new Error('down')) : Promise.resolve({ footballDetails: { home: { score: 3 } } }),
    cancelToken: axios.CancelToken.source(),
  });
  const router = { router: { getState: () => ({ name: 'event' }), subscribe: () => () => undefined } };
  function Game() {
    const { data, queryKey } = useGetScore(9, true);
    return (
      <>
        <p>{`score ${String(data?.sportDetails?.home?.score)}`}</p>
        <ScoreAge queryKey={queryKey} inPlay />
      </>
    );
  }
  const { screen } = await renderInApp(<Game />, {
    dependencies: { router, methods: { [HostType.QVX_API]: { getScore: { fetch } } }, featureFlags: createTestFlags() },
  });
  await expect.element(screen.getByText('score 3')).toBeInTheDocument();
  const age = screen.getByText(/Last updated \d+:\d\d/);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(age.query()).toBeNull();
  isDown = true;
  await vi.advanceTimersByTimeAsync(24_000);
  await expect.element(age).toBeVisible();
  await expect.element(screen.getByText('score 3')).toBeInTheDocument();
  isDown = false;
  await vi.advanceTimersByTimeAsync(6000);
  await expect.element(age).not.toBeInTheDocument();
  vi.useRealTimers();
});
