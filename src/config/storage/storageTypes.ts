import type { Observable } from 'rxjs';

/** Synchronous key-value storage over a mirror of the device's store. */
export interface AppStorage {
  /** The empty text for a missing key. */
  getItem(key: string): string;
  /** Null or undefined removes the key. */
  setItem(key: string, value: string | null | undefined): void;
  remove(key: string): void;
  getAllKeys(): string[];
  observe$: Observable<StorageChange>;
}

export interface StorageChange {
  key: string;
  value: string;
}

export interface AppCookies {
  set(url: string, name: string, value: string, domain: string, path: string): void;
}
