import axios from 'axios';
import { AppState } from 'react-native';
import { expect, test, vi } from 'vitest';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { useQueryAPI } from './useQueryAPI';

/** A service whose answers come when the test says so. */
function createService() {
  const answers: { resolve(answer: string): void; reject(error: Error): void }[] = [];
  const request = () => ({
    promise: new Promise<string>((resolve, reject) => void answers.push({ resolve, reject })),
    cancelToken: axios.CancelToken.source(),
  });
  function Answer() {
    const { data, status, makeRequest } = useQueryAPI({ queryKey: 'answer', request });
    return <button type="button" onClick={() => void makeRequest()}>{`${status} ${data ?? ''}`}</button>;
  }
  return { answers, Answer };
}

test('what has failed says so until there is an answer, also while it is asked for again', async () => {
  const { answers, Answer } = createService();
  const { screen } = await renderInApp(<Answer />, { dependencies: { featureFlags: createTestFlags() } });
  await expect.element(screen.getByText('loading')).toBeVisible();
  answers[0]!.reject(new Error('down'));
  await expect.element(screen.getByText('errored')).toBeVisible();
  await screen.getByRole('button').click();
  await expect.poll(() => answers).toHaveLength(2);
  await expect.element(screen.getByText('errored')).toBeVisible();
  answers[1]!.resolve('odds');
  await expect.element(screen.getByText('success odds')).toBeVisible();
});

test('a first request that hung in the background is made again on return, once for all who wait', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  const changeAppState = vi.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => undefined } as never);
  const { answers, Answer } = createService();
  const both = [<Answer key="first" />, <Answer key="second" />];
  const { screen } = await renderInApp(<>{both}</>, {
    dependencies: { featureFlags: createTestFlags({ [Flag.TRAVOK_QUERY_CACHE_FORCE_REFETCH]: true }) },
  });
  await vi.advanceTimersByTimeAsync(12_000);
  for (const [, listener] of changeAppState.mock.calls) listener('active');
  await vi.advanceTimersByTimeAsync(10);
  expect(answers).toHaveLength(2);
  answers[1]!.resolve('odds');
  await vi.advanceTimersByTimeAsync(10);
  vi.useRealTimers();
  await expect.poll(() => screen.getByText('success odds').all()).toHaveLength(2);
});
