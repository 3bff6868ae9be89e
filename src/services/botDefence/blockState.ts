import { BehaviorSubject, filter, firstValueFrom, map } from 'rxjs';

const isBlocked$ = new BehaviorSubject(false);

/** Up while a challenge is under way: a web view that wants to close waits for it. */
export const setInPxBlock = (isBlocked: boolean) => isBlocked$.next(isBlocked);
export const getPxBlocked = () => isBlocked$.value;
export const pxStatusChanged = () => firstValueFrom(isBlocked$.pipe(filter((isBlocked) => !isBlocked)));

const isCaptchaShown$ = new BehaviorSubject(false);

/** Whether the app itself draws a challenge, for the screens beneath it. */
export const showCaptcha = (isShown: boolean) => isCaptchaShown$.next(isShown);
export const getCaptchaStatus = () => isCaptchaShown$.value;
/** The state of now, then each one that is set. */
export const captchaStatusChange = () => isCaptchaShown$.pipe(map((isShown) => ({ showCaptcha: isShown })));
