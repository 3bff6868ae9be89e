import { mirrorStorage } from './createStorage';

/** For tests: a storage that starts with these entries and keeps nothing on any device. */
export function createTestStorage(entries: Record<string, string> = {}) {
  const isDone = async () => undefined;
  return mirrorStorage(new Map(Object.entries(entries)), { setItem: isDone, removeItem: isDone });
}
