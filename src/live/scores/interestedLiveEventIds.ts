import { distinctUntilChanged, map, merge, type Observable, switchMap } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { getNetworkStatus, isInBackground } from '#/config/session/sessionSelectors';
import { replayOf } from '#/navigation/replay/replayOf';
import { inBatches } from '#/services/http/requests';
import { askTogether } from '#/store/effects/askTogether';
import { DISPATCH, type EffectAction } from '#/store/effects/effectActions';
import { createGetInterestedPollingDataEventIds } from '#/store/polling/pollingSelectors';
import type { RootState } from '#/store/storeTypes';
import { topLevelLiveStatsActions } from '../model/liveStatsSlice';

const { receiveLiveStats, receiveLiveStatsFailure } = topLevelLiveStatsActions;

const noEvents: readonly number[] = [];
const PAUSE_IN_MS = 10_000;
const MAX_EVENTS_PER_REQUEST = 50;

/** Keeps the scores of the live events on screen current. */
export function interestedLiveEventIdsChanges$({
  store,
  methods,
  runtimeEnv,
}: Pick<Dependencies, 'store' | 'methods' | 'runtimeEnv'>): Observable<EffectAction | EffectAction[]> {
  const replay = replayOf('LiveStats', { store, runtimeEnv });
  const getEventIds = createGetInterestedPollingDataEventIds();
  const ask = async (eventIds: readonly number[]): Promise<EffectAction | EffectAction[]> => {
    if (replay.isFrozen()) return [];
    try {
      const batches = inBatches(eventIds, MAX_EVENTS_PER_REQUEST);
      const apiKey = runtimeEnv.getApiKey(ApiKey.QUORVEL);
      const request = methods[HostType.IPS].getLiveStats.fetch(apiKey, batches, replay.getHeaders());
      return { type: DISPATCH, payload: receiveLiveStats(await request.promise) };
    } catch {
      return { type: DISPATCH, payload: receiveLiveStatsFailure() };
    }
  };

  const getWanted = (state: RootState) =>
    state.liveStats.enabled && !isInBackground(state) ? getEventIds(state) : noEvents;
  const wanted$ = store.observe(getWanted).pipe(
    // Most changes of the store are about something else.
    distinctUntilChanged(),
    map((eventIds) => [...new Set(eventIds)]),
  );
  // Who returns to the app, or gets the network back, sees the scores of now.
  return merge(store.observe(getNetworkStatus).pipe(distinctUntilChanged()), replay.timeChanges()).pipe(
    switchMap(() => wanted$.pipe(askTogether({ ask, getPauseInMs: () => PAUSE_IN_MS }))),
  );
}
