/*
 * Turns the store's live events into a loop of requests whose outcomes come out as actions for the
 * store. A selector gives the event ids, the pipeline lets only a changed list through, and
 * switchMap keeps one loop running: ask, emit success or failure, pause, ask again. With no
 * events, or with live statistics disabled, nothing is asked for.
 */
import { dequal } from 'dequal';
import {
  catchError,
  defer,
  distinctUntilChanged,
  EMPTY,
  map,
  type Observable,
  of,
  repeat,
  switchMap,
  timer,
} from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { inBatches } from '#/services/http/requests';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { DISPATCH, type EffectAction } from '#/store/effects/effectActions';
import { createGetInterestedPollingDataEventIds } from '#/store/polling/pollingSelectors';
import { topLevelLiveStatsActions } from '../model/liveStatsSlice';

const { receiveLiveStats, receiveLiveStatsFailure } = topLevelLiveStatsActions;

/**
 * Counted from the end of a request, because repeat starts its timer on completion. A slow answer
 * delays the next request instead of overlapping it.
 */
const PAUSE_IN_MS = 10_000;
const MAX_EVENTS_PER_REQUEST = 50;

/** Keeps the scores of the live events on screen current. Another set of events is asked for at once. */
export function interestedLiveEventIdsChanges$({
  store,
  methods,
  runtimeEnv,
}: Pick<Dependencies, 'store' | 'methods' | 'runtimeEnv'>): Observable<EffectAction> {
  const getEventIds = createGetInterestedPollingDataEventIds();
  const askFor = async (eventIds: readonly number[]): Promise<EffectAction> => {
    const batches = inBatches(eventIds, MAX_EVENTS_PER_REQUEST);
    const request = methods[HostType.IPS].getLiveStats.fetch(runtimeEnv.getApiKey(ApiKey.QUORVEL), batches);
    return { type: DISPATCH, payload: receiveLiveStats(await withTimeLimit(request)) };
  };
  // Emitted by a catch inside the loop, so the usual pause and another try follow. An error that
  // got past it would end the whole stream.
  const failed: EffectAction = { type: DISPATCH, payload: receiveLiveStatsFailure() };

  // Ids [7, 7, 9] become [7, 9], and dequal then holds back arrays that are new but equal, such as
  // the [] made while disabled. Order counts: [9, 7] starts a new loop, and a late answer to the
  // old one is dropped.
  return store
    .observe((state) => (state.liveStats.enabled ? getEventIds(state) : []))
    .pipe(
      // Most changes of the store are about something else.
      distinctUntilChanged(),
      map((eventIds) => [...new Set(eventIds)]),
      distinctUntilChanged(dequal),
      switchMap((eventIds) =>
        eventIds.length === 0
          ? EMPTY
          : defer(() => askFor(eventIds)).pipe(
              catchError(() => of(failed)),
              repeat({ delay: () => timer(PAUSE_IN_MS) }),
            ),
      ),
    );
}
