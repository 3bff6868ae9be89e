import { expect, test } from 'vitest';
import { generateRemainingTime, incrementValue } from './jackpots';

test('a jackpot grows by cents, and says how long it can still be won', () => {
  expect([0.1, 1.99].map((value) => incrementValue(value))).toEqual([0.11, 2]);
  const startsAt = new Date(2026, 2, 7, 9, 5).getTime();
  const leftAfter = (seconds: number) =>
    generateRemainingTime({ now: startsAt, startsAt, endsAt: startsAt + seconds * 1000 }, false);
  expect([59, 2_700, 5_400, 7_200, 90_000].map(leftAfter)).toEqual([
    '0m left',
    '45m left',
    '1h 30m left',
    '2h 0m left',
    '25h 0m left',
  ]);
  expect(generateRemainingTime({ now: 0, startsAt, endsAt: 0 }, true)).toBe('Starts at 9:05');
});
