/*
 * Lets callers whose requests were refused during a running challenge wait, then answers them
 * together with its result. The waiters and the in-progress flag are separate state, so flushing
 * doesn't end a challenge and ending one answers nobody.
 */
import type { ChallengeResult } from '../challengeResult';

type Waiter = (result: ChallengeResult) => void;

/** One challenge at a time in a page; what is refused meanwhile waits for its result. */
export class PxResponseQueue {
  static #instance: PxResponseQueue | undefined;

  static getInstance() {
    PxResponseQueue.#instance ??= new PxResponseQueue();
    return PxResponseQueue.#instance;
  }

  #waiters: Waiter[] = [];
  #isInProgress = false;

  add(): Promise<ChallengeResult> {
    return new Promise((resolve) => this.#waiters.push(resolve));
  }

  flush(result: ChallengeResult) {
    // Kept aside because clear() puts a new list in place; a later add() then belongs to the next
    // flush.
    const waiters = this.#waiters;
    this.clear();
    for (const answer of waiters) answer(result);
  }

  clear() {
    this.#waiters = [];
  }

  isQueueEmpty = () => this.#waiters.length === 0;
  isChallengeInProgress = () => this.#isInProgress;

  startChallenge() {
    this.#isInProgress = true;
  }

  endChallenge() {
    this.#isInProgress = false;
  }
}
