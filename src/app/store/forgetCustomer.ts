import type { Middleware, Reducer, UnknownAction } from '@reduxjs/toolkit';
import { accountActions } from '#/account/model/accountSlice';
import { Owner } from '#/config/session/owner';
import { findStoredKeyOwner } from '#/config/storage/storageKeys';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { RootState } from '#/store/storeTypes';
import { cacheOwners, sessionOwners, sliceOwners, type SliceOwners } from './sliceOwners';

/** Whose things go with this action, if anybody's. However a session ends, it ends with `logout`. */
function findLeavingOwner({ session }: Pick<RootState, 'session'>, action: unknown): Owner | undefined {
  if (accountActions.logout.match(action)) return Owner.SESSION;
  if (!accountActions.setUserDetails.match(action)) return undefined;
  return session.lastCustomerId && session.lastCustomerId !== action.payload.userId ? Owner.CUSTOMER : undefined;
}

/** A slice that goes whole is left out: its reducer begins anew. */
function forget<State extends object>(state: State, owners: SliceOwners<State>, leaving: Owner): State {
  const next: Partial<State> = { ...state };
  for (const slice of Object.keys(owners) as (keyof State)[]) {
    const entry = owners[slice];
    const [owner, remains] = typeof entry === 'string' ? [entry] : entry;
    if (owner === leaving) next[slice] = remains?.(state[slice]);
  }
  return next as State;
}

/** What is a customer's goes with them: for this the slices themselves need no reducer. */
export const forgetsCustomer =
  <Preloaded>(reducer: Reducer<RootState, UnknownAction, Preloaded>): typeof reducer =>
  (state, action) => {
    // Before the first action has made it whole, there is nothing to forget.
    if (state === undefined || !('session' in (state as object))) return reducer(state, action);
    const { cache, session, ...slices } = state as RootState;
    const leaving = findLeavingOwner({ session }, action);
    if (!leaving) return reducer(state, action);
    const left: RootState = {
      ...forget(slices, sliceOwners, leaving),
      cache: forget(cache, cacheOwners, leaving),
      session: forget(session, sessionOwners, leaving),
    };
    return reducer(left, action);
  };

/** The same for what lies on the device. */
export const createStorageForgetsCustomer =
  (storage: AppStorage): Middleware<object, RootState> =>
  ({ getState }) =>
  (next) =>
  (action) => {
    const leaving = findLeavingOwner(getState(), action);
    if (leaving) {
      for (const key of storage.getAllKeys()) if (findStoredKeyOwner(key) === leaving) storage.remove(key);
    }
    return next(action);
  };
