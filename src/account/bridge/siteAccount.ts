import type { AppStorage } from '#/config/storage/storageTypes';
import type { AccountBridge } from './account';

/** What stands in for the account module where there is none: only a browser needs it. */
export const siteAccount: Partial<AccountBridge> = {};

/** Says where the region's account site is, and where to keep what it hasn't heard yet. */
export function connectAccountSite(_address: string, _storage: Pick<AppStorage, 'getItem' | 'setItem'>) {}
