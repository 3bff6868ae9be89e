import { useEffect, useState } from 'react';
import type { Dependencies } from '#/app/dependencies';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useWhenShown } from '#/config/rendering/useWhenShown';
import { useAPI } from '#/services/http/hooks/useAPI';
import { withSecondTry } from '#/services/http/withSecondTry';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { dataDrivenUiControllerSliceActions } from '../model/dataDrivenUiControllerSlice';
import { type PersonalizationKeys, PersonalizationKeysLoadingState } from '../model/personalizationSlice';
import { PageContentRoutes } from './screenState/pageVocabulary';
import type { DataDrivenUiItem } from './screenState/screenStateTypes';

/** A page as the gateway lays it out. */
export interface PageContentDocument {
  content: readonly DataDrivenUiItem[];
  /** Placed over the page, not in its list. */
  positionedContent?: readonly DataDrivenUiItem[];
  displayTitle?: string;
  etag?: string;
}

interface ContentRequest {
  endpoint: PageContentRoutes;
  enabled?: boolean;
  dataDrivenUiKey: string;
  shouldClearState?: boolean;
  personalizationKeys?: PersonalizationKeys;
  personalizationLoadingState?: PersonalizationKeysLoadingState;
  queryParams?: Readonly<Record<string, string>>;
}

/** The odds of a game may come without a layout: then the app lists them. A sport or league without content has no page. */
type PageAnswer = PageContentDocument | { content?: undefined };
const mayLackContent: readonly PageContentRoutes[] = [
  PageContentRoutes.EVENTPAGE,
  PageContentRoutes.SPORTPAGE,
  PageContentRoutes.CUSTOM_CMS_PAGE,
];

type PageRequest = Pick<ContentRequest, 'endpoint' | 'personalizationKeys' | 'queryParams'>;

/** Asks for a page, at once or ahead of who will show it. */
export function askForPage(
  ask: Dependencies['methods'][typeof HostType.GATEWAY_BASE_URL]['getDataDrivenContent']['fetch'],
  { endpoint, personalizationKeys: keys, queryParams }: PageRequest,
) {
  const token = JSON.stringify({ contextKeys: { popNavHash: keys?.contextKeys.popNavHash ?? '' } });
  const needs = { [mayLackContent.includes(endpoint) ? 'content?' : 'content']: [] as const };
  return ask<PageAnswer>(endpoint, token, queryParams, needs);
}

/** Asks for the document of a page, once it is known for whom. */
export function useGetDataDrivenContent({
  endpoint,
  enabled = true,
  dataDrivenUiKey,
  shouldClearState,
  personalizationKeys,
  personalizationLoadingState,
  queryParams,
}: ContentRequest) {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const { data, error, isErrored, isLoading, isSuccess, makeRequest, cancelRequest, setData } = useAPI<PageAnswer>();
  const [attempt, setAttempt] = useState(0);

  function load() {
    if (shouldClearState) dispatch(dataDrivenUiControllerSliceActions.clearDataDrivenSharedState({ dataDrivenUiKey }));
    const { getDataDrivenContent } = methods[HostType.GATEWAY_BASE_URL];
    const page = { endpoint, personalizationKeys, queryParams };
    void makeRequest(() => withSecondTry(() => askForPage(getDataDrivenContent.fetch, page)));
  }

  // Before the next effect: it must not cancel the request that follows a change of `enabled`.
  useEffect(() => cancelRequest, [enabled, cancelRequest]);
  const request = [
    endpoint,
    personalizationKeys?.contextKeys.popNavHash,
    personalizationLoadingState,
    shouldClearState,
    enabled,
    attempt,
  ].join(' ');
  useWhenShown(request, (isBack) => {
    // What was laid out for the last customer isn't the next one's.
    if (!enabled) setData(undefined);
    else if (personalizationLoadingState === PersonalizationKeysLoadingState.LOADING) cancelRequest();
    else if (!isBack || !isSuccess) load();
  });

  return { data, error, isErrored, isLoading, isSuccess, retry: () => setAttempt((last) => last + 1) };
}
