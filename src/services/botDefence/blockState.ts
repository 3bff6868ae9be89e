import { BehaviorSubject, filter, firstValueFrom, map } from 'rxjs';

const isBlocked$ = new BehaviorSubject(false);

/** Up while a challenge is under way: a web view that wants to close waits for it. */
export const setInPxBlock = (isBlocked: boolean) => isBlocked$.next(isBlocked);
export const getPxBlocked = () => isBlocked$.value;
export const pxStatusChanged = () => firstValueFrom(isBlocked$.pipe(filter((isBlocked) => !isBlocked)));

const isCaptchaShown$ = new BehaviorSubject(false);

/** For challenges to come that the app draws itself: they say so here, and the screens beneath them follow it. */
export const showCaptcha = (isShown: boolean) => isCaptchaShown$.next(isShown);
export const getCaptchaStatus = () => isCaptchaShown$.value;
/** The state of now, then each one that is set. */
export const captchaStatusChange = () => isCaptchaShown$.pipe(map((isShown) => ({ showCaptcha: isShown })));
