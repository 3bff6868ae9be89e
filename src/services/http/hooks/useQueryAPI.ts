import { type NotifyOnChangeProps, type Query, useQuery, useQueryClient } from '@tanstack/react-query';
import { useId, useRef } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import type { OperationHandle } from '../httpTypes';
import { NetworkStatus } from './networkStatus';
import { useRetryFrozenRequest } from './useRetryFrozenRequest';

/** Queries whose answers belong to a customer carry it in their `meta`. */
export const META_KEY_LOGOUT = 'clearOnLogout';

type CachedQuery<Answer> = Query<Answer>;

interface QueryOptions<Answer> {
  /** Who gives the same key shares the answer. Without one nothing is shared. */
  queryKey?: string;
  request?(): OperationHandle<Answer>;
  staleTime?: number | ((query: CachedQuery<Answer>) => number);
  refetchInterval?: number | false | ((query: CachedQuery<Answer>) => number | false);
  clearOnLogout?: boolean;
  notifyOnChangeProps?: NotifyOnChangeProps;
  /** Gives the answer to keep: with the earlier one nothing is drawn again. */
  structuralSharing?(previous: Answer | undefined, latest: Answer): Answer;
}

interface QueryState {
  isSuccess: boolean;
  isFetching: boolean;
  /** While a failed request is made again, the cache has forgotten its failure, but not that there was one. */
  errorUpdateCount: number;
}

function networkStatusOf({ isSuccess, isFetching, errorUpdateCount }: QueryState): NetworkStatus {
  if (isSuccess) return NetworkStatus.Success;
  if (errorUpdateCount > 0) return NetworkStatus.Errored;
  return isFetching ? NetworkStatus.Loading : NetworkStatus.Pending;
}

/** One answer of a service, kept for all who ask for it by the same key. */
export function useQueryAPI<Answer>(options: QueryOptions<Answer>, enabled = true) {
  const queryClient = useQueryClient();
  const ownKey = useId();
  const isOptimised = useFeatureFlag(Flag.TRAVOK_QUERY_CACHE_OPTIMIZATIONS);
  const openRequest = useRef<OperationHandle<Answer>>(undefined);
  const { queryKey = ownKey, request, staleTime, refetchInterval, clearOnLogout, structuralSharing } = options;

  async function ask(): Promise<Answer> {
    if (!request) throw new Error('Network request is undefined');
    const started = request();
    if (!started.preventInFlightCancel) openRequest.current?.cancelToken.cancel();
    openRequest.current = started;
    try {
      return await started.promise;
    } catch {
      throw new Error('Network request failed');
    } finally {
      if (openRequest.current === started) openRequest.current = undefined;
    }
  }

  const query = useQuery<Answer>({
    queryKey: [queryKey],
    queryFn: ask,
    enabled,
    staleTime,
    refetchInterval,
    refetchOnWindowFocus: false,
    meta: { [META_KEY_LOGOUT]: clearOnLogout },
    ...(isOptimised && { notifyOnChangeProps: enabled ? options.notifyOnChangeProps : [] }),
    ...(isOptimised &&
      enabled &&
      structuralSharing && {
        structuralSharing: (previous: unknown, latest: unknown) =>
          structuralSharing(previous as Answer | undefined, latest as Answer),
      }),
  });
  const { data, error, refetch, isFetching } = query;
  const status = networkStatusOf(query);

  /** All who show an answer can ask at one moment: one request goes out. */
  const makeRequest = async () => {
    await refetch({ cancelRefetch: false });
  };
  const askAnew = async () => {
    // As long as there is no answer, the cache would go on waiting for the request that hangs.
    await queryClient.cancelQueries({ queryKey: [queryKey], exact: true }, { revert: false, silent: true });
    await makeRequest();
  };
  useRetryFrozenRequest({ makeRequest: askAnew, isFetching });

  return {
    data,
    error,
    status,
    isPending: status === NetworkStatus.Pending,
    isLoading: status === NetworkStatus.Loading,
    isSuccess: status === NetworkStatus.Success,
    isErrored: status === NetworkStatus.Errored,
    makeRequest,
    /** An answer that others may wait for isn't cancelled; it is here because `useAPI` has it. */
    cancelRequest: () => undefined,
  };
}
