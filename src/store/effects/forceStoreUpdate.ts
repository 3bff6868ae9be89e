import type { PayloadAction } from '@reduxjs/toolkit';
import { filter, map, type Observable, switchMap, timer } from 'rxjs';
import { debugActions, type ForcedChange } from '#/services/replay/debugSlice';
import { DISPATCH, type EffectAction } from './effectActions';
import type { AppStore } from '../storeTypes';

/** For measuring: a forced change that is to repeat comes again at its pace, for as long as the app runs. */
export const forceStoreUpdate$ = (store: Pick<AppStore, 'observe'>): Observable<EffectAction> =>
  store.observe<PayloadAction<ForcedChange | undefined>>(debugActions.forceStoreChange.type).pipe(
    filter(({ payload }) => payload?.repeat === true),
    switchMap((action) =>
      timer(action.payload?.everyMs ?? 0).pipe(map((): EffectAction => ({ type: DISPATCH, payload: action }))),
    ),
  );
