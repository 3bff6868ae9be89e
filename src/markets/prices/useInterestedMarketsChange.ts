/*
 * Turns store actions that bring in markets into price requests for just those markets. The
 * payload of an observed action is cut into batches of market ids, the batches go out as one
 * request, and the answer becomes actions that are carried out, while a failed request becomes one
 * failure action. Feature flags decide which actions are observed. The component at the end draws
 * nothing and gives the hooks a place to run.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { useEffect, useRef } from 'react';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import type { OperationHandle } from '#/services/http/httpTypes';
import {
  addToBetslipMarketIds,
  extractMarketIdsFromKeys,
  extractMarketIdsFromValues,
  toggleSelectionMarketIds,
} from '#/services/prices/marketIdBatches';
import { RECEIVE_MARKETS_FAILED } from '#/store/content/contentActions';
import { carryOut } from '#/store/effects/carryOut';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { replayOf } from '#/navigation/replay/replayOf';
import { actions, PRICES_REPLAY_SOURCE } from './marketPriceStreams';

const { addMarkets, incrementMarketSubscriptions } = interestedPollingDataActions;
const { addToBetslip, toggleSelection } = betslipActions;

/** Has prices fetched. Requests run side by side, as each brings other markets; they end with the component. */
function usePriceRequests() {
  const dependencies = useDependencies();
  const { store, methods, runtimeEnv } = dependencies;
  // Kept in a ref, so that the cleanup and the handlers of each request share one set, and
  // changing it draws nothing anew.
  const running = useRef(new Set<OperationHandle>());
  const { fetchSmp } = methods[HostType.SMP].getMarketPrices;

  useEffect(() => {
    const requests = running.current;
    return () => {
      for (const { cancelToken } of requests) cancelToken.cancel();
      // Emptying the set makes both handlers below do nothing if a cancelled request still
      // settles.
      requests.clear();
    };
  }, []);

  return function fetchPrices(batches: string[][], isReplayed = true) {
    const replay = replayOf(PRICES_REPLAY_SOURCE, { store, runtimeEnv });
    // A frozen replay holds back replayed requests only; those sent with isReplayed false go out
    // regardless, without replay headers.
    if (batches.length === 0 || (isReplayed && replay.isFrozen())) return;
    const request = fetchSmp(batches, true, isReplayed ? replay.getHeaders() : undefined);
    running.current.add(request);
    request.promise.then(
      (answer) => {
        // Deleting gives true only while the request is still in the set, so an answer that comes
        // after the component has gone is dropped.
        if (running.current.delete(request)) carryOut(actions(answer), dependencies);
      },
      () => {
        if (running.current.delete(request)) store.dispatch({ type: RECEIVE_MARKETS_FAILED });
      },
    );
  };
}

const useBatchSize = () => useDependencies().methods[HostType.SMP].getMarketPrices.getPollingConfig().batchSize;

export function useInterestedMarketsSelectionChange(isEnabled: boolean) {
  const fetchPrices = usePriceRequests();
  const batchSize = useBatchSize();
  // Hooks must run on every render, so switching this off means observing an empty list of types.
  useObserveStoreAction<PayloadAction<object>>(
    isEnabled ? [toggleSelection.type, addToBetslip.type] : [],
    ({ type, payload }) => {
      // The payload is typed as a plain object, so the action type decides how ids are read from
      // it. Adding to the betslip passes false and so isn't stopped by a frozen replay.
      if (type === toggleSelection.type) fetchPrices(toggleSelectionMarketIds(payload));
      else fetchPrices(addToBetslipMarketIds(payload, batchSize), false);
    },
  );
}

export function useInterestedMarketsAddChange(isEnabled: boolean) {
  const fetchPrices = usePriceRequests();
  const batchSize = useBatchSize();
  // The two actions are told apart by payload shape: an array is read by its keys, anything else
  // by its values.
  useObserveStoreAction<ReturnType<typeof addMarkets> | ReturnType<typeof incrementMarketSubscriptions>>(
    isEnabled ? [addMarkets.type, incrementMarketSubscriptions.type] : [],
    ({ payload }) =>
      fetchPrices(
        Array.isArray(payload)
          ? extractMarketIdsFromKeys(payload, batchSize)
          : extractMarketIdsFromValues(payload, batchSize),
      ),
  );
}

/** Markets that have just come up get their prices at once, without all others being asked for again. */
export function useInterestedMarketsChange() {
  // With this flag on, both observers are off, whatever the two optimisation flags say.
  const isPolling = !useFeatureFlag(Flag.MIRTAL_USE_SUBSCRIPTION_FOR_BETSLIP_WITH_POLLING);
  const isForAdded = useFeatureFlag(Flag.VORN_INTERESTED_MARKETS_ADD_OPTIMISATION);
  const isForSelected = useFeatureFlag(Flag.VORN_INTERESTED_MARKETS_SELECTION_OPTIMISATION);
  useInterestedMarketsAddChange(isPolling && isForAdded);
  useInterestedMarketsSelectionChange(isPolling && isForSelected);
}

export function InterestedMarketsChangeOrchestration() {
  useInterestedMarketsChange();
  return null;
}
