import { merge, type Observable } from 'rxjs';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { EffectAction } from '#/store/effects/effectActions';
import type { AppStore } from '#/store/storeTypes';
import { betslipActions } from '../betslipSlice';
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

/** Reports what happens to bets on their way. The events of one placement come in the order of these streams. */
export function makeBetPlacementAnalytics$(
  store: Pick<AppStore, 'getState' | 'observe'>,
  storage: AppStorage,
  isNewBetAnalyticsOn: boolean,
): Observable<EffectAction> {
  const { placeBet, placeBetError, placeBetSuccess, toggleSelection, retainSelections } = betslipActions;
  const successes$ = store.observe<BetSuccess>(placeBetSuccess.type);
  return merge(
    makePlacingBetAttempt$(store.observe<BetAttempt>(placeBet.type)),
    makePlacingBetFailure$(store.observe<BetFailure>(placeBetError.type)),
    makePlacedSuccess$(successes$),
    makeFirstPlacedSuccess$(successes$, storage),
    makeBetSuccess$(successes$, isNewBetAnalyticsOn),
    makeSelectionRemoved$(store.observe<ReturnType<typeof toggleSelection>>(toggleSelection.type), store),
    makeFirstBetSuccess$(successes$, storage),
    makeSelectionSuccess$(successes$, isNewBetAnalyticsOn),
    makeReuseSelectionsAnalytic$(store.observe(retainSelections.type), store, isNewBetAnalyticsOn),
  );
}
