import { filter, merge, type Observable } from 'rxjs';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { EffectAction } from '#/store/effects/effectActions';
import type { AppStore } from '#/store/storeTypes';
import { betslipActions } from '../model/betslipSlice';
import { makeBetSuccess$, makeFirstBetSuccess$, makeSelectionSuccess$ } from './betSuccess';
import type { BetAttempt, BetFailure, BetSuccess } from './placementActions';
import {
  makeFirstPlacedSuccess$,
  makePlacedSuccess$,
  makePlacingBetAttempt$,
  makePlacingBetFailure$,
} from './placementEvents';
import { makeReuseSelectionsAnalytic$ } from './reusedSelections';
import { makeSelectionRemoved$ } from './selectionRemoved';

/**
 * Reports what happens to bets on their way. The events of one placement come in the order of these streams. With the
 * new analytics placed bets and reused selections are reported by whoever places or adds them. Fresh experiments may
 * turn those on while the app runs, so both sides ask at each event: no bet counts twice, and none is left out.
 */
export function makeBetPlacementAnalytics$(
  store: Pick<AppStore, 'getState' | 'observe'>,
  storage: AppStorage,
  isNewBetAnalyticsOn: () => boolean,
): Observable<EffectAction> {
  const { placeBet, placeBetError, placeBetSuccess, toggleSelection, retainSelections } = betslipActions;
  const successes$ = store.observe<BetSuccess>(placeBetSuccess.type);
  const successesToReport$ = successes$.pipe(filter(() => !isNewBetAnalyticsOn()));
  const reuses$ = store.observe(retainSelections.type).pipe(filter(() => !isNewBetAnalyticsOn()));
  return merge(
    makePlacingBetAttempt$(store.observe<BetAttempt>(placeBet.type)),
    makePlacingBetFailure$(store.observe<BetFailure>(placeBetError.type)),
    makePlacedSuccess$(successes$),
    makeFirstPlacedSuccess$(successes$, storage),
    makeBetSuccess$(successesToReport$),
    makeSelectionRemoved$(store.observe<ReturnType<typeof toggleSelection>>(toggleSelection.type), store),
    makeFirstBetSuccess$(successes$, storage),
    makeSelectionSuccess$(successesToReport$),
    makeReuseSelectionsAnalytic$(reuses$, store),
  );
}
