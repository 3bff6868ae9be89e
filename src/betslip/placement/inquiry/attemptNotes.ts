import type { StoredKey } from '#/config/storage/storageKeys';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { Decision } from '#/store/inquiry/inquiry';
import type { WantedBets } from '../wantedBets';

/** The bets of one press. */
export interface SentBets {
  wanted: WantedBets;
}

/** Bets that were sent, until the customer knows what has become of them. */
export interface Attempt<Bets extends SentBets = SentBets> {
  /** The service takes it once. */
  customerRef: string;
  customerId: string;
  region: string | undefined;
  /** By the device's clock: when the bets were first sent. */
  pressedAt: number;
  /** The customer may have pressed again since. */
  lastPressedAt: number;
  /** Milliseconds to add to the device's clock for the service's. */
  serverTimeOffset: number;
  bets: Bets;
  /** The service's answer. It may have come late, or to an app that has ended. */
  decision?: KnownDecision;
  /** The customer has read that it isn't placed yet. No other tab says so again, nor the app's next start. */
  isToldMissing?: boolean;
}

export type KnownDecision<Answer = unknown, Refusal = Answer> = Decision<Answer, Refusal> & {
  /** What refuses one of several requests may not have come to look whether another one is taken. */
  isOfRepeat?: boolean;
};

/** For sure: no bet of the customer's is this one. */
export const isRefused = ({ decision }: Attempt) => decision?.type === 'Refused' && !decision.isOfRepeat;

/**
 * Notes on the device: an attempt outlives the app, and waits there for its customer. Another press for the same bets,
 * wherever it comes from, finds the reference there.
 */
export function createAttemptNotes<Bets extends SentBets>(storageKey: StoredKey) {
  /** Notes of former versions don't say what was wanted. */
  const isWhole = ({ bets }: Attempt<Partial<Bets> & Bets>) => bets.wanted !== undefined;
  function read(storage: AppStorage): Attempt<Bets>[] {
    try {
      const notes: unknown = JSON.parse(storage.getItem(storageKey) || '[]');
      return Array.isArray(notes) ? notes.filter(isWhole) : [];
    } catch {
      return [];
    }
  }
  function write(storage: AppStorage, notes: readonly Attempt<Bets>[]) {
    storage.setItem(storageKey, notes.length > 0 ? JSON.stringify(notes) : undefined);
  }
  const readOthers = (storage: AppStorage, customerRef: string) =>
    read(storage).filter((attempt) => attempt.customerRef !== customerRef);
  return {
    put: (storage: AppStorage, attempt: Attempt<Bets>) =>
      write(storage, [...readOthers(storage, attempt.customerRef), attempt]),
    remove: (storage: AppStorage, customerRef: string) => write(storage, readOthers(storage, customerRef)),
    listOf: (storage: AppStorage, customerId: string) =>
      read(storage).filter((attempt) => attempt.customerId === customerId),
  };
}
