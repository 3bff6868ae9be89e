import { createAction } from '@reduxjs/toolkit';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { RootState } from '../storeTypes';
import { selectPersistedState } from './selectPersistedState';

export const STORE_KEY = 'persistedState';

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

export function getPersistedState(storage: AppStorage): PersistedState {
  try {
    const stored: unknown = JSON.parse(storage.getItem(STORE_KEY) || '{}');
    return stored && typeof stored === 'object' && !Array.isArray(stored) ? stored : {};
  } catch {
    return {};
  }
}

/** The app often goes while a field has the cursor; after a restart none has it. */
const withoutCursor = (member: string, value: unknown) => (member === 'isFocused' ? undefined : value);

export function setPersistedState(storage: AppStorage, state: RootState) {
  storage.setItem(STORE_KEY, JSON.stringify(selectPersistedState(state), withoutCursor));
}

export const removePersistedState = (storage: AppStorage) => storage.remove(STORE_KEY);
