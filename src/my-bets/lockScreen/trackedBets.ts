import { StorageKey } from '#/config/storage/storageKeys';
import type { AppStorage } from '#/config/storage/storageTypes';

/** What the device remembers of a bet that it follows. */
interface TrackedBet {
  eventId: number;
  /** Another customer's bets don't count. */
  userId: string;
  /** Milliseconds since 1970: by then the phone has taken it off the screen. */
  endsAt: number;
}
type TrackedBets = Record<string, TrackedBet>;

function readAll(storage: AppStorage): TrackedBets {
  try {
    const stored: unknown = JSON.parse(storage.getItem(StorageKey.MULTIPLE_BET_TRACKING_BET_IDS) || '{}');
    // Earlier versions kept a list of ids.
    return typeof stored === 'object' && stored !== null && !Array.isArray(stored) ? (stored as TrackedBets) : {};
  } catch {
    return {};
  }
}

const write = (storage: AppStorage, bets: TrackedBets) =>
  storage.setItem(StorageKey.MULTIPLE_BET_TRACKING_BET_IDS, JSON.stringify(bets));

/** The bets of this customer, by id, the one that has been followed longest first. */
export const readTrackedBets = (storage: AppStorage, userId: string): [betId: string, bet: TrackedBet][] =>
  Object.entries(readAll(storage)).filter(([, bet]) => bet.userId === userId && bet.endsAt > Date.now());

export const rememberTrackedBet = (storage: AppStorage, betId: string, bet: TrackedBet) =>
  write(storage, { ...readAll(storage), [betId]: bet });

export function forgetTrackedBet(storage: AppStorage, betId: string) {
  const { [betId]: _forgotten, ...others } = readAll(storage);
  write(storage, others);
}
