import { useEffect, useEffectEvent } from 'react';
import { networkMonitoring } from '#/shell/device/networkMonitoring';

/** Tries again what has failed as soon as the network is back: the customer need not press for it. */
export function useRetryOnline(hasFailed: boolean, onRetry: () => void) {
  const retry = useEffectEvent(onRetry);
  useEffect(() => {
    if (!hasFailed) return undefined;
    const network = networkMonitoring.addListener(({ isConnected }) => {
      if (isConnected) retry();
    });
    return () => network.remove();
  }, [hasFailed]);
}
