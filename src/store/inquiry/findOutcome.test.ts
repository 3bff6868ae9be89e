import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { pause } from '#/services/http/pause';
import { findOutcome } from './findOutcome';
import { atPress, type Finding } from './inquiry';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const taken: Finding<string> = { type: 'Taken', answer: 'receipt' };
const refused: Finding<string> = { type: 'Refused', answer: 'no funds' };
const never = new Promise<never>(() => undefined);

/** What the service says to each request, and how many seconds after the press. */
type Answers = readonly (readonly [Finding<string>, atSecond: number] | undefined)[];

test.each<[string, silentSeconds: number, Answers, expected: Finding<string>, within: [number, number], sent: number]>([
  ['a slow service is waited for', 0, [[taken, 20]], taken, [20, 20], 1],
  ['also for its refusal', 0, [[refused, 20]], refused, [20, 20], 1],
  ['what got lost is sent again once the network is back', 10, [undefined, [taken, 0]], taken, [10, 15], 2],
  [
    'the first may have arrived, and be answered first',
    10,
    [
      [taken, 16],
      [taken, 25],
    ],
    taken,
    [16, 16],
    2,
  ],
  [
    'or be taken though the repeat is refused',
    10,
    [
      [taken, 20],
      [refused, 0],
    ],
    taken,
    [20, 20],
    2,
  ],
  [
    'the repeat may be taken though the first is refused',
    10,
    [
      [refused, 16],
      [taken, 20],
    ],
    taken,
    [20, 20],
    2,
  ],
  [
    'a refusal counts when the first is refused, too',
    10,
    [
      [refused, 16],
      [refused, 0],
    ],
    refused,
    [16, 24],
    2,
  ],
  ['or can’t be at the service any more', 10, [undefined, [refused, 0]], refused, [22, 23], 2],
  [
    'also where its connection was cut',
    0,
    [
      [{ type: 'Silence' }, 2],
      [refused, 0],
    ],
    refused,
    [22, 23],
    2,
  ],
])('%s', async (_rule, silentSeconds, answers, expected, [earliest, latest], sent) => {
  const pressedAt = Date.now();
  const getSecond = () => (Date.now() - pressedAt) / 1000;
  const send = vi.fn(() => {
    const [finding, atSecond] = answers[send.mock.calls.length - 1] ?? [];
    if (!finding) return never;
    const delayInMs = Math.max(0, (atSecond ?? 0) - getSecond()) * 1000;
    return new Promise<Finding<string>>((resolve) => setTimeout(() => resolve(finding), delayInMs));
  });
  const lookUp = async (): Promise<Finding<string>> => (getSecond() < silentSeconds ? never : { type: 'Unlisted' });
  let answeredAt = 0;
  const outcome = findOutcome({ pressedAt, send, isTakenOnce: true, lookUp, isNeeded: () => true }, atPress);
  void outcome.then(() => (answeredAt = getSecond()));
  await vi.advanceTimersByTimeAsync(40_000);
  expect(await outcome).toEqual(expected);
  expect(answeredAt).toBeGreaterThanOrEqual(earliest);
  expect(answeredAt).toBeLessThanOrEqual(latest);
  expect(send).toHaveBeenCalledTimes(sent);
});

test.each([1, 6, 8, 20])('a list that needs %s s is listened to, and what it lacks is told once', async (seconds) => {
  const pressedAt = Date.now();
  /** The request arrives late, and its answer is lost. */
  async function lookUp(): Promise<Finding<string>> {
    const isListed = Date.now() - pressedAt > 100_000;
    await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
    return isListed ? taken : { type: 'Unlisted' };
  }
  const tell = vi.fn();
  const tellMissing = vi.fn();
  const requests = { pressedAt, send: () => never, isTakenOnce: true, lookUp, isNeeded: () => true, tellMissing };
  void findOutcome(requests, atPress).then(tell);
  await vi.advanceTimersByTimeAsync(160_000);
  expect(tell).toHaveBeenCalledWith(taken);
  expect(tellMissing).toHaveBeenCalledTimes(seconds > 5 ? 1 : 0);
});

test('who asked a service that had only errors to give hears once that nothing has come of it so far', async () => {
  const tellMissing = vi.fn();
  const send = async () => ({ type: 'Silence' }) as const;
  const lookUp = async () => ({ type: 'Unlisted' }) as const;
  const isNeeded = () => true;
  void findOutcome({ pressedAt: Date.now(), send, isTakenOnce: true, lookUp, isNeeded, tellMissing }, atPress);
  await vi.advanceTimersByTimeAsync(50_000);
  expect(tellMissing).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(tellMissing).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(600_000);
  expect(tellMissing).toHaveBeenCalledOnce();
});

test.each([
  ['has been taken', { takenAfterMs: 40_000, neededForMs: 90_000 }],
  ['another customer, or an earlier press, has asked for', { takenAfterMs: 90_000, neededForMs: 35_000 }],
])('what %s isn’t said to be missing by a list that is behind', async (_case, { takenAfterMs, neededForMs }) => {
  const pressedAt = Date.now();
  const tellMissing = vi.fn();
  const send = () => pause(takenAfterMs).then(() => taken);
  const lookUp = () => pause(10_000).then((): Finding<string> => ({ type: 'Unlisted' }));
  const isNeeded = () => Date.now() - pressedAt < neededForMs;
  void findOutcome({ pressedAt, send, isTakenOnce: true, lookUp, isNeeded, tellMissing }, atPress);
  await vi.advanceTimersByTimeAsync(90_000);
  expect(tellMissing).not.toHaveBeenCalled();
});

test('what a service broke down over isn’t refused before the list must have it', async () => {
  const pressedAt = Date.now();
  const send = async (): Promise<Finding<string>> => ({ type: 'Unclear', answer: 'error 500' });
  const lookUp = async (): Promise<Finding<string>> => (Date.now() - pressedAt < 3_000 ? { type: 'Unlisted' } : taken);
  const outcome = findOutcome({ pressedAt, send, isTakenOnce: true, lookUp, isNeeded: () => true }, atPress);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await outcome).toEqual(taken);
});
