import type { Dispatch, MiddlewareAPI, UnknownAction } from '@reduxjs/toolkit';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  clearMarketSubscriptionState,
  marketSubscriptionMiddleware,
  subscribeMarket,
  unsubscribeMarket,
} from './marketSubscriptionMiddleware';

beforeEach(() => {
  vi.useFakeTimers();
  clearMarketSubscriptionState();
});
afterEach(() => vi.useRealTimers());

type Step = [afterMs: number, change: '+' | '-', marketId: string];

/** What reaches the store until a second after the last step: "+1.1,1.2" for an increment with two markets. */
function play(steps: Step[]): string[] {
  const sent: string[] = [];
  const dispatch = ({ type, payload }: UnknownAction) =>
    sent.push(`${String(type).includes('increment') ? '+' : '-'}${String(payload)}`);
  const next = vi.fn();
  const send = marketSubscriptionMiddleware({ dispatch: dispatch as unknown as Dispatch } as MiddlewareAPI)(next);
  for (const [afterMs, change, marketId] of steps) {
    vi.advanceTimersByTime(afterMs);
    expect(send((change === '+' ? subscribeMarket : unsubscribeMarket)(marketId))).toBeUndefined();
  }
  vi.advanceTimersByTime(499);
  const early = sent.length;
  vi.advanceTimersByTime(501);
  expect(next).not.toHaveBeenCalled();
  return [`${early} early`, ...sent];
}

test.each<[string, Step[], string[]]>([
  [
    'two buttons of one market, one goes',
    [
      [0, '+', 'A'],
      [0, '+', 'A'],
      [0, '-', 'A'],
    ],
    ['0 early', '+A'],
  ],
  [
    'a button that only flashed by',
    [
      [0, '+', 'A'],
      [200, '-', 'A'],
    ],
    ['0 early', '-A'],
  ],
  [
    'a burst is one message',
    [
      [0, '+', 'A'],
      [100, '+', 'B'],
    ],
    ['0 early', '+A,B'],
  ],
  [
    'every change puts the message off',
    [
      [0, '+', 'A'],
      [400, '+', 'B'],
      [400, '+', 'C'],
    ],
    ['0 early', '+A,B,C'],
  ],
  [
    'first in, then out',
    [
      [0, '+', 'A'],
      [600, '-', 'A'],
      [0, '+', 'B'],
    ],
    ['1 early', '+A', '+B', '-A'],
  ],
  [
    'gone and back within the burst',
    [
      [0, '+', 'A'],
      [600, '-', 'A'],
      [0, '+', 'A'],
    ],
    ['1 early', '+A', '+A'],
  ],
  [
    'a withdrawal without a declaration',
    [
      [0, '-', 'A'],
      [0, '+', 'A'],
    ],
    ['0 early', '+A'],
  ],
])('%s', (_name, steps, expected) => {
  expect(play(steps)).toEqual(expected);
});
