import type { AppStorage } from '#/config/storage/storageTypes';

const STORAGE_KEY = 'betslip/seenReceipts';
/** More than anybody places while one bet is without an answer. */
const KEPT_RECEIPTS = 100;

/** Numbers of the customer's latest receipts: a bet without an answer is none of these. */
export function readSeenReceipts(storage: AppStorage): readonly unknown[] {
  try {
    const receipts: unknown = JSON.parse(storage.getItem(STORAGE_KEY) || '[]');
    return Array.isArray(receipts) ? receipts : [];
  } catch {
    return [];
  }
}

export const addSeenReceipts = (storage: AppStorage, receipts: readonly (string | undefined)[]) =>
  storage.setItem(STORAGE_KEY, JSON.stringify([...receipts, ...readSeenReceipts(storage)].slice(0, KEPT_RECEIPTS)));
