import { BehaviorSubject, filter, firstValueFrom } from 'rxjs';

const isBlocked$ = new BehaviorSubject(false);

/** Up while a challenge is under way: a web view that wants to close waits for it. */
export const setInPxBlock = (isBlocked: boolean) => isBlocked$.next(isBlocked);
export const getPxBlocked = () => isBlocked$.value;
export const pxStatusChanged = () => firstValueFrom(isBlocked$.pipe(filter((isBlocked) => !isBlocked)));
