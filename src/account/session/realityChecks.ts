/*
 * Turns changes in the store into calls on the native reality check module, each paired with an
 * action for the effects stream. Four streams watch the user, the token, the region and the login
 * status; they begin to work only when the returned observable is subscribed to. That subscription
 * also sends the API address and listens for the shell's request to open the settings.
 */
import { distinctUntilChanged, filter, map, merge, Observable, tap, withLatestFrom } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { RouteNames } from '#/config/routes/routeNames';
import { getLoginStatus, getSessionAuthToken, getSportsbookRegion, getUserId } from '#/config/session/sessionSelectors';
import { realityCheckBridge } from '#/shell/coreModules/realityCheckBridge';
import { safeNativeEventEmitter } from '#/shell/bridge/safeNativeEventEmitter';
import { DISPATCH, type EffectAction } from '#/store/effects/effectActions';
import { APP_START } from '#/store/core/appStart';

/** Tells the action stream of a call. The payload holds the session's token: it must never be logged. */
const marker = (type: string, payload?: { userId: string; authToken: string }): EffectAction => ({
  type: DISPATCH,
  payload: payload ? { type, payload } : { type },
});

/**
 * An empty string counts as not set, just like undefined.
 */
const isSet = (value: string | undefined): value is string => Boolean(value);

/**
 * Keeps the shell's reminders of the time spent informed of who plays and where; opens their settings when the customer
 * asks. A shell without the module is told nothing.
 */
export function realityChecksAperture({
  store,
  router,
  accountApiUrl,
}: Pick<Dependencies, 'store' | 'router'> & { accountApiUrl: string }): Observable<EffectAction> {
  // If the bridge is undefined the calls below are skipped, but the marker actions still go out.
  const bridge = realityCheckBridge();

  const token$ = store.observe(getSessionAuthToken).pipe(distinctUntilChanged());
  const userIdNow = () => getUserId(store.getState()) ?? '';

  // Only a change of user triggers this; the token is merely looked up, so it must be in the store
  // before the user id. Repeats are dropped before empty values are, so user 7, nobody, user 7
  // makes two logins.
  const logins$ = store.observe(getUserId).pipe(
    distinctUntilChanged(),
    filter(isSet),
    withLatestFrom(token$),
    filter((login): login is [string, string] => isSet(login[1])),
    tap(([userId, token]) => bridge?.userLoggedIn(userId, token)),
    map(([userId, authToken]) => marker('REALITY_CHECKS_USER_LOGGED_IN', { userId, authToken })),
  );
  // A token that arrives while no user is known is not sent as an update; the login carries it
  // instead.
  const tokens$ = token$.pipe(
    filter(isSet),
    filter(() => userIdNow() !== ''),
    tap((token) => bridge?.updateAuthToken(token)),
    map((authToken) => marker('REALITY_CHECKS_AUTH_TOKEN_UPDATED', { userId: userIdNow(), authToken })),
  );
  // The region is read at app start and on each change. Here empty values are dropped before
  // repeats, so NJ, nothing, NJ is told once.
  const regions$ = merge(
    store.observe(APP_START).pipe(map(() => getSportsbookRegion(store.getState()))),
    store.observe(getSportsbookRegion),
  ).pipe(
    filter(isSet),
    distinctUntilChanged(),
    tap((region) => bridge?.updateStateCode(region)),
    map(() => getSessionAuthToken(store.getState()) ?? ''),
    map((authToken) => marker('REALITY_CHECKS_SPORTSBOOK_REGION_UPDATED', { userId: userIdNow(), authToken })),
  );
  const logouts$ = store.observe(getLoginStatus).pipe(
    distinctUntilChanged(),
    filter((status) => status === 'LOGGED_OUT'),
    tap(() => bridge?.userLoggedOut()),
    map(() => marker('REALITY_CHECKS_AUTH_TOKEN_UPDATED')),
  );

  const effects$ = merge(logins$, tokens$, regions$, logouts$);
  return new Observable((subscriber) => {
    // The address goes first, since the streams may emit as soon as they are subscribed to.
    bridge?.updateAPIUrl(accountApiUrl);
    const settings = safeNativeEventEmitter(bridge).addListener('REALITY-CHECKS-SHOW-EDIT', () =>
      router.router.navigate(RouteNames.REALITY_CHECK),
    );
    // Tied to the subscriber, the streams stop when it unsubscribes; the function returned below
    // removes the native listener.
    subscriber.add(effects$.subscribe(subscriber));
    return () => settings.remove();
  });
}
