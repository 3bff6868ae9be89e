import {
  catchError,
  defer,
  exhaustMap,
  map,
  mergeMap,
  type Observable,
  of,
  type OperatorFunction,
  switchMap,
  timer,
} from 'rxjs';
import type { OperationHandle } from '#/services/http/httpTypes';
import type { EffectAction } from './effectActions';

/**
 * Each value starts a request; what it brings, or its failure, becomes effects. A failure never ends the stream: most
 * loops are kept going by the very action that tells of it.
 */
export function apiCallToEffectAction<Trigger, Answer>(
  request: (trigger: Trigger) => OperationHandle<Answer>,
  onSuccess: (answer: Answer) => EffectAction | EffectAction[],
  onFailure: (failure: unknown) => EffectAction,
  /** Answers of overlapping requests all count: each carries other things. Otherwise the latest request does. */
  keepsOverlapping = false,
): OperatorFunction<Trigger, EffectAction | EffectAction[]> {
  const ask = (trigger: Trigger) =>
    defer(() => request(trigger).promise).pipe(
      map(onSuccess),
      catchError((failure: unknown) => of(onFailure(failure))),
    );
  return keepsOverlapping ? mergeMap(ask) : switchMap(ask);
}

/**
 * Passes a value on so long after it has come. Those that come meanwhile neither get a turn of their own nor put it off.
 * The length is asked for each time the wait begins.
 */
export const afterPause =
  <Value>(getDurationInMs: () => number) =>
  (source: Observable<Value>): Observable<Value> =>
    source.pipe(exhaustMap((value) => timer(getDurationInMs()).pipe(map(() => value))));
