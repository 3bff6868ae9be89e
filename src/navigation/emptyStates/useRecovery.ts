import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { isWeb } from '#/config/platform/platformChecks';
import { getNetworkStatus } from '#/config/session/sessionSelectors';
import { useRetryOnline } from '../frame/useRetryOnline';
import { ConnectionStatus } from '../model/appStateSlice';
import { useStateSelector } from '#/store/useStateSelector';

/**
 * Has what failed, or came empty, tried again: a while after each failure, and at once when the customer or the network
 * comes back. A page may stand there for days.
 */
export function useRecovery(hasFailed: boolean, retry: () => void, delayInMs: number) {
  const isFocused = useIsFocused();
  const isOffline = useStateSelector(getNetworkStatus) === ConnectionStatus.OFFLINE;
  // On the web the store only knows that a service doesn't answer: the one that is asked here may be back.
  const canRecover = hasFailed && isFocused && (isWeb || !isOffline);
  const wasFailed = useRef(false);
  const tryAgain = useEffectEvent(() => retry());
  useEffect(() => {
    const hasJustFailed = hasFailed && !wasFailed.current;
    wasFailed.current = hasFailed;
    if (!canRecover) return undefined;
    let timer = setTimeout(goOn, hasJustFailed ? delayInMs : 0);
    function goOn() {
      timer = setTimeout(goOn, delayInMs);
      tryAgain();
    }
    return () => clearTimeout(timer);
  }, [canRecover, hasFailed, delayInMs]);
  // An app that has started without a network heard of no loss: it takes itself for online all the time.
  useRetryOnline(canRecover, retry);
}
