import { filter, map, type Observable, throttleTime } from 'rxjs';
import { type EffectAction, REDUX } from '#/store/effects/effectActions';
import { accountActions } from '../../model/accountSlice';

/** The shortest time between two extensions of the session, in milliseconds. */
export const THROTTLE_TIME = 2000;

/** Touches on the live visualisation never reach the app's own screens, yet the customer is there. */
export default function dataVizActivityStream(events$: Observable<{ name: string }>): Observable<EffectAction> {
  return events$.pipe(
    filter(({ name }) => name === 'dataVizClicked'),
    throttleTime(THROTTLE_TIME),
    map(() => ({ type: REDUX, payload: accountActions.sessionExtension() })),
  );
}
