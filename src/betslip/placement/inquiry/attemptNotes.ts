import type { StoredKey } from '#/config/storage/storageKeys';
import type { AppStorage } from '#/config/storage/storageTypes';

/** Bets that were sent, until the customer knows what has become of them. */
export interface Attempt<Bets> {
  /** The service takes it once. */
  customerRef: string;
  customerId: string;
  region: string | undefined;
  /** By the device's clock. */
  pressedAt: number;
  /** Milliseconds to add to the device's clock for the service's. */
  serverTimeOffset: number;
  bets: Bets;
}

/** Notes on the device: an attempt outlives the app, and waits there for its customer. */
export function createAttemptNotes<Bets>(storageKey: StoredKey) {
  function read(storage: AppStorage): Attempt<Bets>[] {
    try {
      const notes: unknown = JSON.parse(storage.getItem(storageKey) || '[]');
      return Array.isArray(notes) ? notes : [];
    } catch {
      return [];
    }
  }
  function write(storage: AppStorage, notes: readonly Attempt<Bets>[]) {
    storage.setItem(storageKey, notes.length > 0 ? JSON.stringify(notes) : undefined);
  }
  return {
    add: (storage: AppStorage, attempt: Attempt<Bets>) => write(storage, [...read(storage), attempt]),
    remove: (storage: AppStorage, customerRef: string) =>
      write(
        storage,
        read(storage).filter((attempt) => attempt.customerRef !== customerRef),
      ),
    listOf: (storage: AppStorage, customerId: string) =>
      read(storage).filter((attempt) => attempt.customerId === customerId),
  };
}
