import type { Observable } from 'rxjs';
import type { StoredKey } from './storageKeys';

/** Synchronous key-value storage over a mirror of the device's store. */
export interface AppStorage {
  /** The empty text for a missing key. */
  getItem(key: string): string;
  /** Null or undefined removes the key. */
  setItem(key: StoredKey, value: string | null | undefined): void;
  remove(key: string): void;
  getAllKeys(): string[];
  observe$: Observable<StorageChange>;
}

export interface StorageChange {
  key: string;
  /** Absent when the key was removed. */
  value?: string;
  /** Of the web site. */
  isOfOtherTab?: boolean;
}

/** The platform's own store, which answers later. */
export interface DeviceStore {
  getAllKeys(): Promise<readonly string[]>;
  multiGet(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export interface AppCookies {
  set(url: string, name: string, value: string, domain: string, path: string): void;
}
