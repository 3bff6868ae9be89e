import { createAction } from '@reduxjs/toolkit';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { RootState } from '../storeTypes';
import { selectPersistedState } from './selectPersistedState';

export const STORE_KEY = 'persistedState';
/** What the site says of itself: much more than what a customer decides, and hardly ever new. */
const SITE_KEY = 'persistedSite';

/** What an earlier run left, as far as it is there. */
export interface PersistedState {
  static?: Partial<Pick<RootState['static'], 'teaserCompetitions' | 'states'>>;
  account?: { session?: { created?: string | null } };
  session?: Partial<Pick<RootState['session'], 'lastCustomerId'>>;
  cache?: {
    cmsContent?: Partial<Pick<RootState['cache']['cmsContent'], 'events' | 'markets'>>;
    runnerInfos?: RootState['cache']['runnerInfos'];
  };
  betslip?: Partial<RootState['betslip']>;
  savedBets?: RootState['savedBets'];
  obp?: Partial<RootState['obp']>;
}

/** What another tab of the web site has stored takes the place of this one's bets. */
export const adoptStoredBets = createAction<PersistedState>('persistedState/adoptStoredBets');

function readRecord(storage: AppStorage, key: typeof STORE_KEY | typeof SITE_KEY): object {
  try {
    const stored: unknown = JSON.parse(storage.getItem(key) || '{}');
    return stored && typeof stored === 'object' && !Array.isArray(stored) ? stored : {};
  } catch {
    return {};
  }
}

/** Earlier versions of the app kept all of it together. */
export const getPersistedState = (storage: AppStorage): PersistedState => ({
  static: readRecord(storage, SITE_KEY),
  ...readRecord(storage, STORE_KEY),
});

/** The app often goes while a field has the cursor; after a restart none has it. */
const withoutCursor = (member: string, value: unknown) => (member === 'isFocused' ? undefined : value);

export function setPersistedState(storage: AppStorage, state: RootState) {
  const { static: site, ...decided } = selectPersistedState(state);
  const siteText = JSON.stringify(site);
  if (siteText !== storage.getItem(SITE_KEY)) storage.setItem(SITE_KEY, siteText);
  storage.setItem(STORE_KEY, JSON.stringify(decided, withoutCursor));
}

export function removePersistedState(storage: AppStorage) {
  for (const key of [STORE_KEY, SITE_KEY] as const) storage.remove(key);
}
