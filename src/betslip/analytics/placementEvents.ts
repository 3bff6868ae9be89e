import { concatMap, map, type Observable, tap } from 'rxjs';
import { EventCategories, EventNames } from '#/analytics';
import type { EventParameters } from '#/analytics/analyticsTypes';
import { getUserId } from '#/config/session/sessionSelectors';
import type { AppStorage } from '#/config/storage/storageTypes';
import { hapticFeedback } from '#/shell/device/haptics';
import { getIsMarketInPlay } from '#/store/content/marketSelectors';
import { type EffectAction, logEvent } from '#/store/effects/effectActions';
import type { RootState } from '#/store/storeTypes';
import { type BetAttempt, type BetFailure, type BetSuccess, firstOnDevice } from './placementActions';
import { getBetslipParams } from './placementTotals';

type Placement = Pick<BetAttempt['payload'], 'betDefinitions' | 'module' | 'additionalAnalytics'>;

/** What attempts and failures have in common. Whoever places the bets may say it better. */
export function makeSharedPlaceBetAnalyticPayload(state: RootState, placement: Placement): EventParameters {
  const { betDefinitions = [], module, additionalAnalytics } = placement;
  const marketId = betDefinitions[0]?.legs?.[0]?.betRunners?.[0]?.runner.marketId;
  return {
    eventCategory: EventCategories.BET,
    betCount: betDefinitions.length,
    betSlipId: getUserId(state),
    module,
    inPlay: marketId === undefined ? undefined : getIsMarketInPlay(state, marketId),
    ...additionalAnalytics,
  };
}

export const makePlacingBetAttempt$ = (attempts$: Observable<BetAttempt>): Observable<EffectAction> =>
  attempts$.pipe(
    concatMap(({ payload }) => [
      logEvent(EventNames.PLACED_ATTEMPT, ({ store }) => makeSharedPlaceBetAnalyticPayload(store.getState(), payload)),
      ...(payload.betDefinitions ?? [])
        .filter(({ winExpectedOdds }) => !winExpectedOdds?.trueOdds)
        .map(({ legs }) => logEvent(EventNames.PLACE_BET_LEG_GENERATOR_ERROR, { legs })),
    ]),
  );

export const makePlacingBetFailure$ = (failures$: Observable<BetFailure>): Observable<EffectAction> =>
  failures$.pipe(
    map(({ payload }) =>
      logEvent(EventNames.PLACED_FAILED, ({ store }) => ({
        eventLabel: payload.code,
        ...makeSharedPlaceBetAnalyticPayload(store.getState(), payload),
      })),
    ),
  );

/** All bets of one placement together. */
export const makeBetSuccessAnalyticsPayload = (placement: BetSuccess['payload']): EventParameters => ({
  eventCategory: EventCategories.BET,
  module: placement.module,
  ...getBetslipParams(placement),
  ...placement.additionalAnalytics,
});

export const makePlacedSuccess$ = (successes$: Observable<BetSuccess>): Observable<EffectAction> =>
  successes$.pipe(
    map(({ payload }) => logEvent(EventNames.PLACED_SUCCESS, () => makeBetSuccessAnalyticsPayload(payload))),
    tap(() => hapticFeedback('notificationSuccess')),
  );

export const makeFirstPlacedSuccess$ = (
  successes$: Observable<BetSuccess>,
  storage: AppStorage,
): Observable<EffectAction> =>
  successes$.pipe(
    map(({ payload }) => logEvent(EventNames.FIRST_PLACED_SUCCESS, () => makeBetSuccessAnalyticsPayload(payload))),
    firstOnDevice(storage, EventNames.FIRST_PLACED_SUCCESS),
  );
