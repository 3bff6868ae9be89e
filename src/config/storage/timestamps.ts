import { ageOf } from '#/config/dates/pastTime';
import type { StoredKey } from './storageKeys';
import type { AppStorage } from './storageTypes';

const secondsSince = (storage: AppStorage, key: string) => ageOf(Number(storage.getItem(key))) / 1000;

/** Remembers under the key that something has happened now. */
export const recordTimestamp = (storage: AppStorage, key: StoredKey) => storage.setItem(key, String(Date.now()));

export const hasThreshold = (storage: AppStorage, key: string) => storage.getItem(key) !== '';

export const isWithinThreshold = (storage: AppStorage, key: string, thresholdInSeconds: number) =>
  hasThreshold(storage, key) && secondsSince(storage, key) <= thresholdInSeconds;

/** It has never happened, or longer ago than that. */
export const isWithoutThresholdOrHasSurpassedThreshold = (
  storage: AppStorage,
  key: string,
  thresholdInSeconds: number,
) => !isWithinThreshold(storage, key, thresholdInSeconds);
