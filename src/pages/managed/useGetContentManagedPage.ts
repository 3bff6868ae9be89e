import { useEffect, useEffectEvent, useRef } from 'react';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useReplayedPolling } from '#/navigation/replay/useReplayedPolling';
import type { ContentManagedPage } from '#/services/documents/pages/contentManagedPage';
import type { QueryParameters } from '#/services/http/addresses';
import { withSecondTry } from '#/services/http/withSecondTry';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';

const PAGE_POLLING_INTERVAL = 60_000;

/**
 * Keeps a page's document current while the page is in front, and stores each new one. `isStored` tells whether the
 * store has the page: a link from outside empties it, and the same document comes only once.
 */
export function useGetContentManagedPage(
  params: QueryParameters,
  storeAction: (document: ContentManagedPage) => UnknownAction,
  isStored: boolean,
) {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const region = useStateSelector(getSportsbookRegion);
  const { data, error, isLoading, isSuccess, isErrored, makeManualRequest } = useReplayedPolling(
    'ContentManagedPage',
    (headers) =>
      withSecondTry(() =>
        methods[HostType.SB_API].getContentManagedPage.fetch(
          runtimeEnv.getApiKey(ApiKey.QUORVEL),
          region,
          params,
          headers,
        ),
      ),
    PAGE_POLLING_INTERVAL,
  );
  const store = useEffectEvent((document: ContentManagedPage) => void dispatch(storeAction(document)));
  const latest = useRef<ContentManagedPage>(undefined);
  useEffect(() => {
    if (!data || (isStored && data === latest.current)) return;
    latest.current = data;
    store(data);
  }, [data, isStored]);
  return { data, error, isLoading, isSuccess, isErrored, retry: makeManualRequest };
}
