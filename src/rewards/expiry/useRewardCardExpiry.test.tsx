import { afterEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { useRewardCardExpiry } from './useRewardCardExpiry';

function Expiry({ of: expiry }: { of: string }) {
  const { expiryString, isExpiringSoon, isExpired } = useRewardCardExpiry(expiry) ?? {};
  return <p>{[expiryString ?? 'never', isExpiringSoon && 'soon', isExpired && 'over'].filter(Boolean).join(', ')}</p>;
}

afterEach(() => vi.useRealTimers());

test('a reward names its last day, then counts down by itself until it is over', async () => {
  vi.useFakeTimers({ now: new Date(2025, 2, 6, 12), toFake: ['Date', 'setTimeout', 'clearTimeout'] });
  const { getByRole } = await render(<Expiry of={new Date(2025, 2, 7, 13).toISOString()} />);
  const text = getByRole('paragraph');
  await expect.element(text).toHaveTextContent('expires: 03/07/2025');
  const steps = [
    [90, /^23H \d\dM, soon$/],
    [23 * 60, /^\d\dM \d\dS, soon$/],
    [60, /^00M 00S, over$/],
  ] as const;
  for (const [minutes, expected] of steps) {
    await vi.advanceTimersByTimeAsync(minutes * 60_000);
    await expect.element(text).toHaveTextContent(expected);
  }
});

test('a reward without an end has none to show', async () => {
  const { getByRole } = await render(<Expiry of="" />);
  await expect.element(getByRole('paragraph')).toHaveTextContent('never');
});
