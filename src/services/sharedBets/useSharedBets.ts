/*
 * Gives screens the shared bets in two ways: asked for on demand through `useAPI`, or polled
 * through `useAdaptivePollingAPI` at a pace that a feature flag can set. The polling hooks share
 * `useSharedBetPolling`, which takes the id and the request to repeat. The list and the polling
 * hooks cancel their request when the screen goes away. The hooks return the state of the request,
 * and some add a function that starts it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { preloadImages } from '#/shell/preloadImage';
import { useAdaptivePollingAPI } from '../http/hooks/useAdaptivePollingAPI';
import { useAPI } from '../http/hooks/useAPI';
import type { AdaptivePollingConfig } from '../http/hooks/adaptivePolling';
import type { OperationHandle } from '../http/httpTypes';
import type { SharedBet, SharedBetLeg, SharedBetListEntry } from './sharedBetsMethods';

const useSharedBetOperations = () => useDependencies().methods[HostType.SBS];

/** Asks when first shown and again on demand. */
export function useGetSharedBets() {
  const { getSharedBets } = useSharedBetOperations();
  const { data, error, isSuccess, isLoading, isErrored, isPending, makeRequest, cancelRequest } =
    useAPI<SharedBetListEntry[]>();
  const [requestCount, setRequestCount] = useState(0);

  const countRequest = () => setRequestCount((count) => count + 1);
  // The count goes up when the request has ended, not when it starts, so 0 means that none has
  // come back yet. A failed request counts as well.
  const makeManualRequest = () => makeRequest(() => getSharedBets.fetch()).then(countRequest);
  // An effect event calls the latest version of the function without being a dependency, so the
  // effect can keep its empty list and ask once per mount.
  const askOnce = useEffectEvent(makeManualRequest);
  const cancel = useEffectEvent(cancelRequest);
  useEffect(() => {
    void askOnce();
    return () => cancel();
  }, []);

  // Pending counts as loading as well, so a view may rely on `isLoading` alone.
  return {
    data,
    error,
    isSuccess,
    isLoading: isLoading || isPending,
    isErrored,
    isPending,
    requestCount,
    makeManualRequest,
  };
}

/** How often a shared bet is asked for: less and less while nobody changes it. */
export function useGetSharedBetAdaptivePollingConfig(): AdaptivePollingConfig {
  const payload = useFeatureFlag(Multivariant.PLIM_PASS_THE_LEG_ADAPTIVE_POLLING_CONFIG) || {};
  // A payload with just a minimum of 0 gives 0, 20000 and 1000 milliseconds, because `??` keeps
  // the 0.
  return {
    minInterval: payload.minIntervalMilliseconds ?? 5_000,
    maxInterval: payload.maxIntervalMilliseconds ?? 20_000,
    incrementStep: payload.incrementStepMilliseconds ?? 1_000,
  };
}

/**
 * Missing addresses and repeated ones are passed on as they are; `preloadImages` sorts them out.
 * Nobody waits for the pictures.
 */
function preloadAvatars(legs: readonly SharedBetLeg[] = []) {
  const addresses = legs.map(({ contributedBy }) => contributedBy?.avatarSrc);
  void preloadImages(addresses, 'avatar');
}

/** Polls while there is an id to ask for. */
function useSharedBetPolling<Result>(betId = '', fetch: (id: string) => OperationHandle<Result>) {
  // The third argument stops the polling while the id is blank. The fourth ties the data to the
  // bet, so that a change of id does not show the former bet under the new one.
  const { data, error, isSuccess, isLoading, isErrored, isPending, cancelRequest } = useAdaptivePollingAPI(
    () => fetch(betId),
    useGetSharedBetAdaptivePollingConfig(),
    betId.trim() !== '',
    betId,
  );
  const cancel = useEffectEvent(cancelRequest);
  // Cancels when the screen goes away, not between draws.
  useEffect(() => () => cancel(), []);
  return { data, error, isSuccess, isLoading: isLoading || isPending, isErrored, isPending };
}

/** Whoever keeps the answers elsewhere, too, brings a request that does so. */
export function useGetSharedBet(betId?: string, fetch?: (id: string) => OperationHandle<SharedBet>) {
  const { getSharedBet } = useSharedBetOperations();
  const sharedBet = useSharedBetPolling(betId, fetch ?? getSharedBet.fetch);
  const legs = sharedBet.data?.legs;
  // Depends on the list of legs and not on `sharedBet`, which is a new object on each draw;
  // otherwise every draw would preload again.
  useEffect(() => preloadAvatars(legs), [legs]);
  return sharedBet;
}

/** How far a group build is, kept fresh. */
export const useGetSharedBetSummaryPoll = (betId?: string) =>
  useSharedBetPolling(betId, useSharedBetOperations().getSharedBetSummary.fetch);

export function useGetSharedBetSummary() {
  const { getSharedBetSummary } = useSharedBetOperations();
  const { data, error, isSuccess, isLoading, isErrored, isPending, makeRequest } = useAPI<SharedBetListEntry>();
  // The id comes with the call, so one hook can ask for the summaries of different bets in turn.
  // Nothing is asked for until then.
  const getSharedBetSummaryCallback = (betId: string) => makeRequest(() => getSharedBetSummary.fetch(betId));
  return { getSharedBetSummaryCallback, data, error, isSuccess, isLoading, isErrored, isPending };
}

/** Tells of each bet that was created once, however often the screen is drawn. */
export function useCreateSharedBet(onCreated?: (sharedBet: SharedBet) => void) {
  const operations = useSharedBetOperations();
  const { data, error, isErrored, isSuccess, isLoading, makeRequest } = useAPI<SharedBet>();
  // A ref keeps its value between draws, and writing to it does not cause another one.
  const reportedId = useRef<string>(undefined);

  useEffect(() => {
    // The effect runs again whenever `onCreated` is a new function, so the id decides whether a
    // bet is news: 1 and then 2 are both reported, a second run for 1 is not.
    if (!isSuccess || !data?.id || !onCreated || reportedId.current === data.id) return;
    // Set before the callback runs, so that a draw which the callback causes finds the bet already
    // reported.
    reportedId.current = data.id;
    onCreated(data);
  }, [isSuccess, data, onCreated]);

  const createSharedBet = () => makeRequest(() => operations.createSharedBet.fetch());
  return { createSharedBet, data, error, isErrored, isSuccess, isLoading };
}
