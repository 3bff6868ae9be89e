/*
 * Runs the hook inside a small component in the app's test frame and reads what it shows as one
 * line of text. The first test drives a fake clock through the stages of a reward, the second runs
 * on real time and moves the service's clock instead.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { setServerTime } from '#/store/session/sessionActions';
import { renderInApp } from '#/testing/renderInApp';
import { useRewardCardExpiry } from './useRewardCardExpiry';

function Expiry({ of: expiry }: { of: string }) {
  // The hook returns undefined for an expiry that is no date, hence the empty object.
  const { expiryString, isExpiringSoon, isExpired } = useRewardCardExpiry(expiry) ?? {};
  return <p>{[expiryString ?? 'never', isExpiringSoon && 'soon', isExpired && 'over'].filter(Boolean).join(', ')}</p>;
}

afterEach(() => vi.useRealTimers());

test('a reward names its last day, then counts down by itself until it is over', async () => {
  const end = new Date(2025, 2, 7, 13).getTime();
  vi.useFakeTimers({ now: new Date(2025, 2, 6, 12), toFake: ['Date', 'setTimeout', 'clearTimeout'] });
  const { screen } = await renderInApp(<Expiry of={new Date(end).toISOString()} />);
  const text = screen.getByRole('paragraph');
  await expect.element(text).toHaveTextContent('expires: 03/07/2025');
  // Minutes left, minutes to wait, text expected. Setting the time fires no timer, so the text
  // changes only when the pending one runs out: from 25 hours, a wait of 60 minutes brings 24H
  // 00M.
  const steps = [
    [25 * 60, 60, '24H 00M, soon'],
    [31, 1, '30M 00S, soon'],
    [0, 1, '00M 00S, over'],
  ] as const;
  for (const [minutesLeft, wait, expected] of steps) {
    vi.setSystemTime(end - minutesLeft * 60_000);
    await vi.advanceTimersByTimeAsync(wait * 60_000);
    await expect.element(text).toHaveTextContent(expected);
  }
});

test('on a phone whose clock is wrong a reward ends when the service says so', async () => {
  const { screen, store } = await renderInApp(<Expiry of={new Date(Date.now() - 3_600_000).toISOString()} />);
  await expect.element(screen.getByRole('paragraph')).toHaveTextContent('00M 00S, over');
  store.dispatch(setServerTime(new Date(Date.now() - 3 * 3_600_000).toISOString()));
  // Real time passes between the two readings of the clock, so the two hours may already have lost
  // a minute.
  await expect.element(screen.getByRole('paragraph')).toHaveTextContent(/^(02H 00M|01H 59M), soon$/);
});

test('a reward without an end has none to show', async () => {
  const { screen } = await renderInApp(<Expiry of="" />);
  await expect.element(screen.getByRole('paragraph')).toHaveTextContent('never');
});
