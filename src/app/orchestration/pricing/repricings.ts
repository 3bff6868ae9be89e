import { EMPTY, map, merge, type Observable, of, scan, switchMap, takeUntil, timer } from 'rxjs';
import { betslipActions } from '#/betslip/betslipSlice';
import type { AppStore } from '#/store/storeTypes';

const FIRST_PAUSE_IN_MS = 1_000;
const LONGEST_PAUSE_IN_MS = 30_000;

const { forceCheckOddsStraights, placeBetError, retainSelections } = betslipActions;
const { implyBetsDataRequested, implyBetsDataReceived, implyBetsDataError } = betslipActions;

/** Each reason for new prices that isn't a change of the betslip itself. */
export function repricings$({ observe }: Pick<AppStore, 'observe'>): Observable<unknown> {
  const occasions = [forceCheckOddsStraights, placeBetError, retainSelections].map(({ type }) => observe(type));
  const failuresInARow$ = merge(
    observe(implyBetsDataReceived.type).pipe(map(() => false)),
    observe(implyBetsDataError.type).pipe(map(() => true)),
  ).pipe(scan((count, hasFailed) => (hasFailed ? count + 1 : 0), 0));
  return merge(...occasions, failuresInARow$.pipe(switchMap((count) => retryAfter(count, observe))));
}

/** The first failure may be a chance one; a service that is down gets ever longer pauses. */
function retryAfter(failuresInARow: number, observe: AppStore['observe']): Observable<unknown> {
  if (failuresInARow === 0) return EMPTY;
  if (failuresInARow === 1) return of(undefined);
  const pauseInMs = Math.min(FIRST_PAUSE_IN_MS * 2 ** (failuresInARow - 2), LONGEST_PAUSE_IN_MS);
  // Somebody else's request takes the place of the one that is waiting.
  return timer(pauseInMs).pipe(takeUntil(observe(implyBetsDataRequested.type)));
}
