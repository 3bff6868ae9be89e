/*
 * Gathers the app's background streams into one stream of effects. `AppStreams` subscribes to it,
 * hands each emission to `carryOut` and unsubscribes when the container changes or the component
 * goes. The streams are built from the container on each call, and each is wrapped in `runsAlone`
 * before they are merged.
 */
import { catchError, EMPTY, merge, type Observable, retry, tap } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { betslipAnalytics$ } from '#/betslip/analytics/betslipAnalytics';
import { makeBetPlacementAnalytics$ } from '#/betslip/analytics/betPlacementAnalytics';
import { betslipModeListener$ } from '#/betslip/streams/betslipModeListener';
import { listedPitcherChange$ } from '#/betslip/streams/listedPitcherChange';
import { clearClosedSelections$, clearExpiredSelections$ } from '#/betslip/deletion/selectionCleanUp';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { interestedLiveEventIdsChanges$ } from '#/live/scores/interestedLiveEventIds';
import { routerStoreChangeAnalyticLogging$ } from '#/navigation/router/routerStoreChangeAnalyticLogging';
import type { EffectAction } from '#/store/effects/effectActions';
import { walletRequestor$ } from '#/account/wallets/walletRequestor';
import { cashoutEligibiltyBetslipChange$, cashoutEligibiltyMarketsChange$ } from '#/my-bets/cashOut/cashOutEligibility';
import { interestedMarketsChanges$ } from '#/markets/prices/interestedMarketsChanges';
import { forceStoreUpdate$ } from '#/store/effects/forceStoreUpdate';
import { realityChecksAperture } from '#/account/session/realityChecks';
import { interestedLiveEventCount$, interestedMaintenanceMode$, interestedUSStateChange$ } from './siteStreams';

/**
 * A stream may emit a single effect or a list of them, and `merge` passes either on as it is, so
 * whoever subscribes has to cope with both.
 */
type AppStream = Observable<EffectAction | EffectAction[]>;

/**
 * One that breaks leaves the others running and starts anew. One that breaks each time, say over a module of an older
 * shell, ends.
 */
const runsAlone = (stream: AppStream): AppStream =>
  stream.pipe(
    tap({ error: (error: unknown) => console.error('A stream of the app has broken:', error) }),
    retry({ count: 3, delay: 1_000, resetOnSuccess: true }),
    catchError(() => EMPTY),
  );

/** All that keeps the store up to date while the app runs, whatever is on screen. */
export function appAperture(dependencies: Dependencies): AppStream {
  const { store, storage, featureFlags, router, runtimeEnv } = dependencies;
  // Read once per call: a flag that changes later has no effect on a running aperture.
  // `ZEP_ENABLE_NEW_BET_ANALYTICS` is handed on as a function instead, so it can be read when
  // needed.
  const cashoutEligibility$ = featureFlags.get(Flag.CASHOUT_ELIGIBILITY_ONLY_ON_BETSLIP)
    ? cashoutEligibiltyBetslipChange$
    : cashoutEligibiltyMarketsChange$;
  // Each change of the store reaches them in this order.
  const streams = [
    forceStoreUpdate$(store),
    interestedMarketsChanges$(dependencies),
    interestedLiveEventIdsChanges$(dependencies),
    cashoutEligibility$(dependencies),
    clearExpiredSelections$(store),
    clearClosedSelections$(store),
    routerStoreChangeAnalyticLogging$(store, featureFlags),
    interestedMaintenanceMode$(dependencies),
    interestedUSStateChange$(dependencies),
    interestedLiveEventCount$(dependencies),
    listedPitcherChange$(store),
    makeBetPlacementAnalytics$(store, storage, () => featureFlags.get(Flag.ZEP_ENABLE_NEW_BET_ANALYTICS)),
    betslipModeListener$(store),
    realityChecksAperture({ store, router, accountApiUrl: runtimeEnv.getHost(HostType.ACCOUNT_API) }),
    betslipAnalytics$(store),
    walletRequestor$(store, router.router),
  ];
  // `merge` subscribes in the order of the array. The wrapping has to come first, because an error
  // that reached `merge` would end all the streams. With three retries a second apart, the fourth
  // failure in a row completes that stream quietly, while a value in between starts the count
  // again.
  return merge(...streams.map(runsAlone));
}
