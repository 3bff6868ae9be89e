import { EMPTY, filter, map, merge, Observable } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { ApiKey, EnvironmentFlag, HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { isWeb } from '#/config/platform/platformChecks';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { networkMonitoring } from '#/shell/device/networkMonitoring';
import { DISPATCH, type EffectAction } from '#/store/effects/effectActions';
import { inPlayCountActions } from '#/pages/model/inPlayCountSlice';
import { staticActions } from '#/store/static/staticSlice';
import type { UnknownAction } from '@reduxjs/toolkit';
import { APP_START } from '#/store/core/appStart';
import { withSecondTry } from '#/services/http/withSecondTry';
import { afterPause, apiCallToEffectAction } from '#/store/effects/apiCallToEffectAction';
import { replayOf } from '#/navigation/replay/replayOf';

type Surroundings = Pick<Dependencies, 'store' | 'methods' | 'featureFlags' | 'runtimeEnv'>;
type Effects = Observable<EffectAction | EffectAction[]>;

const MINUTE_IN_MS = 60_000;

const dispatch = (payload: UnknownAction): EffectAction => ({ type: DISPATCH, payload });

/** Without a network nothing may have come. */
const networkReturns$ = new Observable<void>((subscriber) => {
  const network = networkMonitoring.addListener(({ isConnected }) => isConnected && subscriber.next());
  return () => network.remove();
});

/**
 * The customer's region at start, when the network is back, and so long after each of these actions; nothing while there
 * is no region.
 */
function regionAfter(
  { store }: Pick<Surroundings, 'store'>,
  waits: readonly (readonly [string, number])[],
  furtherTriggers: Observable<unknown> = EMPTY,
): Observable<string> {
  const repeats = waits.map(([type, waitInMs]) => store.observe(type).pipe(afterPause(() => waitInMs)));
  return merge(store.observe(APP_START), networkReturns$, ...repeats, furtherTriggers).pipe(
    map(() => getSportsbookRegion(store.getState()) ?? ''),
    filter((region) => region !== ''),
  );
}

export const isMaintenanceModeAllowed = ({ target }: Pick<Dependencies['runtimeEnv'], 'target'>) =>
  target !== EnvironmentFlag.CERT;

const maintenanceOff = { maintenanceMode: false, casinoEnabled: false };

/** Whether the region's site is closed for maintenance. */
export function interestedMaintenanceMode$({ store, methods, featureFlags, runtimeEnv }: Surroundings): Effects {
  const { receiveMaintenanceModeOn, receiveMaintenanceModeOff } = staticActions;
  return regionAfter({ store }, [
    [receiveMaintenanceModeOn.type, MINUTE_IN_MS],
    [receiveMaintenanceModeOff.type, MINUTE_IN_MS],
  ]).pipe(
    filter(() => isMaintenanceModeAllowed(runtimeEnv)),
    apiCallToEffectAction(
      (region) =>
        methods[HostType.MAINTENANCE].getMaintenanceMode.fetch(region, runtimeEnv.getApiKey(ApiKey.QUORVEL) ?? ''),
      (document) => {
        const isBypassed = featureFlags.get(Flag.BYPASS_MAINTENANCE);
        return dispatch(receiveMaintenanceModeOn({ ...maintenanceOff, ...(isBypassed ? {} : document) }));
      },
      () => dispatch(receiveMaintenanceModeOff()),
    ),
  );
}

/** The sports, links and regions that the whole app navigates by. */
export function interestedUSStateChange$({ store, methods, runtimeEnv }: Surroundings): Effects {
  const { askForNavData, reduceNavDataSuccess, reduceNavDataError, receiveSportsbookStates } = staticActions;
  const replay = replayOf('ApplicationContext', { store, runtimeEnv });
  const waits = [
    [reduceNavDataSuccess.type, 5 * MINUTE_IN_MS],
    [reduceNavDataError.type, MINUTE_IN_MS],
  ] as const;
  const furtherTriggers = merge(store.observe(askForNavData.type), replay.timeChanges());
  return regionAfter({ store }, waits, furtherTriggers).pipe(
    filter(() => !replay.isFrozen()),
    apiCallToEffectAction(
      (region) =>
        withSecondTry(() =>
          methods[HostType.SB_API].getApplicationContext.fetch(
            runtimeEnv.getApiKey(ApiKey.QUORVEL),
            region,
            replay.getHeaders(),
          ),
        ),
      ({ states, ...navigation }) => [
        dispatch(reduceNavDataSuccess(navigation)),
        dispatch(receiveSportsbookStates(states)),
      ],
      () => dispatch(reduceNavDataError()),
    ),
  );
}

/** How many events are live now. */
export function interestedLiveEventCount$({ store, methods, featureFlags, runtimeEnv }: Surroundings): Effects {
  const { receiveInPlayCount, receiveInPlayCountError } = inPlayCountActions;
  const replay = replayOf('InPlayCounter', { store, runtimeEnv });
  const waits = [
    [receiveInPlayCount.type, 5 * MINUTE_IN_MS],
    [receiveInPlayCountError.type, 5 * MINUTE_IN_MS],
  ] as const;
  return regionAfter({ store }, waits, replay.timeChanges()).pipe(
    filter(() => !replay.isFrozen()),
    apiCallToEffectAction(
      (region) =>
        methods[HostType.SB_API].getInPlayCounter.fetch(
          runtimeEnv.getApiKey(ApiKey.QUORVEL),
          region,
          // The web's live page has no casino.
          !isWeb && featureFlags.get(Flag.ZEPHRAS_ENABLE_LIVE_CASINO_TAB),
          featureFlags.get(Flag.ZEP_ENABLE_LIVE_RACING_TAB),
          replay.getHeaders(),
        ),
      (answer) => dispatch(receiveInPlayCount(answer)),
      () => dispatch(receiveInPlayCountError()),
    ),
  );
}
