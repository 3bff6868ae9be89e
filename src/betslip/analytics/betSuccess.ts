/*
 * Fans a successful placement out into analytics effects, by placed bet or by leg, for a
 * subscriber to carry out. Each payload is a function of the store, so the state is read when that
 * function is called and not when the effect is made. The result and its success action are bound
 * beforehand, which keeps the details of one placement together however late that happens.
 */
import { concatMap, type Observable } from 'rxjs';
import { EventCategories } from '#/analytics';
import type { EventPayload } from '#/analytics/analyticsTypes';
import { BET_EVENTS } from '#/analytics/bets';
import type { EventName } from '#/analytics/catalogue/eventNames';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import { type EffectAction, logEvent } from '#/store/effects/effectActions';
import type { RootState } from '#/store/storeTypes';
import { describeSelection } from '#/markets/selections/analytics/describeSelection';
import { getBetTypeFromResult, getBonusBetState, getProfitBoostState } from './placedBetLabels';
import { type BetSuccess, firstOnDevice } from './placementActions';
import { getBetslipParams } from './placementTotals';

/**
 * Stake, return and id come from the single result, module and customerRef from the placement
 * around it. A result without legs counts as 0 legs.
 */
function describePlacedBet(state: RootState, placeBetResult: PlaceBetResult, { payload }: BetSuccess) {
  return {
    eventCategory: EventCategories.BET,
    module: payload.module,
    customerRef: payload.additionalAnalytics?.customerRef ?? '',
    betType: getBetTypeFromResult(placeBetResult),
    bonusBetState: getBonusBetState({ placeBetResult, state }),
    profitBoostState: getProfitBoostState({ placeBetResult, state }),
    betId: placeBetResult.betId,
    betStake: placeBetResult.totalStake,
    betPotentialReturn: placeBetResult.totalPotentialWin,
    legCount: placeBetResult.legs?.length ?? 0,
  };
}

export const makeSuccessAnalyticsPayload =
  (result: PlaceBetResult, success: BetSuccess): EventPayload =>
  ({ store }) =>
    describePlacedBet(store.getState(), result, success);

/** One event for each placed bet. */
const betSuccessObserve = (successes$: Observable<BetSuccess>, eventName: EventName): Observable<EffectAction> =>
  successes$.pipe(
    concatMap((success) =>
      success.payload.doc.results.map((result) => logEvent(eventName, makeSuccessAnalyticsPayload(result, success))),
    ),
  );

export const makeBetSuccess$ = (successes$: Observable<BetSuccess>) =>
  betSuccessObserve(successes$, BET_EVENTS.BET_SUCCESS);

/**
 * The device filter comes after the split into results: two bets placed together as the first on a
 * device give one event, not two.
 */
export const makeFirstBetSuccess$ = (successes$: Observable<BetSuccess>, storage: AppStorage) =>
  betSuccessObserve(successes$, BET_EVENTS.FIRST_BET_SUCCESS).pipe(
    firstOnDevice(storage, BET_EVENTS.FIRST_BET_SUCCESS),
  );

/** One event for each leg of each placed bet. */
export const makeSelectionSuccess$ = (successes$: Observable<BetSuccess>): Observable<EffectAction> =>
  successes$.pipe(
    concatMap((success) => {
      const { results } = success.payload.doc;
      // Worked out once and shared by all legs. It counts bets, not legs: a lone parlay of three
      // legs has isMultiBet false, while two singles placed together have it true.
      const betslipParams = { ...getBetslipParams(success.payload), isMultiBet: results.length > 1 };
      // A result without runners adds no event. In the spread below, a later part overrides an
      // earlier one where both have the same key.
      return results.flatMap((result) =>
        (result.runners ?? []).map(({ runner }) =>
          logEvent(BET_EVENTS.SELECTION_SUCCESS, ({ store }) => ({
            ...describePlacedBet(store.getState(), result, success),
            ...describeSelection(store.getState(), runner),
            ...betslipParams,
          })),
        ),
      );
    }),
  );
