/*
 * Asks for an event's table config, once or at an interval, and hands the answers to a callback
 * instead of returning them. The interval and the polling switch are state, which startPolling and
 * stopPolling change from outside.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import type { BoxScoreConfig } from '#/services/documents/live/boxScore';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { useMaxAgeDelay } from '../../scores/useMaxAgeDelay';

/**
 * Which tables the league's box score has. Without an interval it is asked for once. Every answer is told, also one that
 * says nothing new.
 */
export function useGetBoxScoreConfig(
  eventId: number | undefined,
  onConfig: (config: BoxScoreConfig) => void,
  pollingInterval?: number,
) {
  const { methods } = useDependencies();
  const [intervalInMs, setIntervalInMs] = useState(pollingInterval ?? 0);
  const [isPolling, setIsPolling] = useState(pollingInterval !== undefined);
  const { data, isSuccess, isLoading, isErrored, requestCount, makeManualRequest, cancelRequest } = usePollingAPI(
    () => methods[HostType.QVX_API].getBoxScoreConfig.fetch(eventId ?? ''),
    intervalInMs,
    isPolling && Boolean(eventId),
  );
  useMaxAgeDelay(setIntervalInMs, data, intervalInMs, isPolling);

  // Reads the latest onConfig, so a caller may pass a new function on each render without being
  // told the same answer twice.
  const tell = useEffectEvent(onConfig);
  // The effect doesn't read requestCount, but without it in the dependencies an answer with the
  // same data would not be told.
  useEffect(() => {
    if (isSuccess && data) tell(data);
  }, [isSuccess, data, requestCount]);

  const askOnce = useEffectEvent(() => {
    if (pollingInterval === undefined && eventId) void makeManualRequest();
  });
  useEffect(() => {
    askOnce();
    // Another event or an unmount cancels the request that is still under way.
    return cancelRequest;
  }, [eventId, cancelRequest]);

  function startPolling(interval = pollingInterval) {
    if (interval === undefined) return;
    setIntervalInMs(interval);
    setIsPolling(true);
  }
  function stopPolling() {
    cancelRequest();
    setIsPolling(false);
  }
  return { makeManualRequest, startPolling, stopPolling, isLoading, isErrored };
}
