/*
 * Checks the storage mirror against a device store held in memory. Reads answer from the mirror at
 * once, while writes reach the device in the background and their failures end in the log without
 * undoing the change. Since no promise of a write is handed back, tests call `settle` before they
 * look at its outcome on the device or in the log.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createStorage } from './createStorage';
import { getGeneratedDeviceId } from './generatedDeviceId';
import type { DeviceStore, StorageChange } from './storageTypes';

/**
 * Starts with one stored theme. `overrides` replaces single methods so that a test can make just
 * those fail, and `kept` shows what the device holds.
 */
function createDeviceStore(overrides: Partial<DeviceStore> = {}) {
  const kept = new Map<string, string | null>([['theme', 'DARK']]);
  const store: DeviceStore = {
    getAllKeys: async () => [...kept.keys()],
    multiGet: async (keys) => keys.map((key) => [key, kept.get(key) ?? null]),
    setItem: async (key, value) => void kept.set(key, value),
    removeItem: async (key) => void kept.delete(key),
    ...overrides,
  };
  return { store, kept };
}

/**
 * A timer fires after the pending promise callbacks, so the in-memory writes and their catch
 * handlers have run by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
afterEach(() => vi.restoreAllMocks());

test('answers from memory at once, writes through to the device and tells of every change', async () => {
  const { store, kept } = createDeviceStore();
  const storage = await createStorage(store);
  const changes: StorageChange[] = [];
  storage.observe$.subscribe((change) => changes.push(change));

  expect(storage.getItem('theme')).toBe('DARK');
  expect(storage.getItem('neverWritten')).toBe('');

  storage.setItem('theme', 'LIGHT');
  // Empty text is a value and no removal: the key stays in `getAllKeys`, although `getItem`
  // answers as it does for a missing key.
  storage.setItem('searchHistory', '');
  expect(storage.getItem('theme')).toBe('LIGHT');
  expect(storage.getAllKeys()).toEqual(['theme', 'searchHistory']);

  // Null takes the path of `remove`, so the change that is told carries no `value`.
  storage.setItem('theme', null);
  storage.remove('searchHistory');
  expect(storage.getItem('theme')).toBe('');
  expect(storage.getAllKeys()).toEqual([]);
  expect(changes).toEqual([
    { key: 'theme', value: 'LIGHT' },
    { key: 'searchHistory', value: '' },
    { key: 'theme' },
    { key: 'searchHistory' },
  ]);
  await settle();
  expect(kept.size).toBe(0);
});

test('a device store that cannot be read gives an empty storage that works', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const failure = new Error('No disk');
  const storage = await createStorage(createDeviceStore({ getAllKeys: () => Promise.reject(failure) }).store);
  expect(log).toHaveBeenCalledWith('Error initialising synced storage:', failure);
  storage.setItem('theme', 'LIGHT');
  expect(storage.getItem('theme')).toBe('LIGHT');
});

// The error's wording picks the log text: a message that contains "Failed to write" gets the first
// pair, another one such as "Quota" the second.
test.each([
  ['Failed to write to disk', 'Failed to set item theme in storage:', 'Failed to remove item theme from storage:'],
  ['Quota', 'Failed to set key: theme', 'Failed to remove key: theme'],
])('a device failure "%s" is logged and keeps the change', async (message, setMessage, removeMessage) => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const refuse = () => Promise.reject(new Error(message));
  const storage = await createStorage(createDeviceStore({ setItem: refuse, removeItem: refuse }).store);
  storage.setItem('theme', 'LIGHT');
  await settle();
  expect(storage.getItem('theme')).toBe('LIGHT');
  storage.remove('theme');
  await settle();
  expect(storage.getItem('theme')).toBe('');
  expect(log.mock.calls.map(([text]) => text)).toEqual([setMessage, removeMessage]);
});

test('the device id is made once and lasts until its key goes', async () => {
  // Holds the time suffix still, so that two ids can differ only in their random part.
  vi.spyOn(Date, 'now').mockReturnValue(1_700_000_000_000);
  const storage = await createStorage(createDeviceStore().store);
  const id = getGeneratedDeviceId(storage);
  // The fourth group begins with 8, 9, a or b because that digit is computed as `digit % 4 + 8`:
  // 13 gives 1 + 8 = 9.
  expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}-1700000000000$/);
  expect(getGeneratedDeviceId(storage)).toBe(id);
  storage.remove('qvGeneratedDeviceIdCookie');
  expect(getGeneratedDeviceId(storage)).not.toBe(id);
});
