import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { appStateActions } from '#/navigation/model/appStateSlice';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';

const appStateChanges = [appStateActions.updateAppState.type];

/** Amounts that stand in a field and are not yet in the store. */
const waiting = new Set<() => void>();

/** Has the store know every amount that is on screen. Whoever places bets calls this first. */
export function flushAmounts() {
  for (const send of waiting) send();
}

/**
 * What is typed stands in the field at once. The store gets it when the customer pauses, so that nobody is told of a
 * minimum wager while they are still writing "10".
 */
export function useAmountText(value: string, onSettled: (text: string) => void, delayInMs: number) {
  const [typed, showTyped] = useState<string>();
  /** Each text is sent once: by the next screen another bet may stand where it was typed. */
  const unsent = useRef<string>(undefined);
  function setTyped(text: string) {
    unsent.current = text;
    showTyped(text);
  }
  function sendTyped() {
    const { current: text } = unsent;
    if (text === undefined) return;
    unsent.current = undefined;
    onSettled(text);
    showTyped(undefined);
  }
  const settle = useEffectEvent(sendTyped);

  // The betslip is stored when the app leaves the screen: it may not come back.
  useObserveStoreAction(appStateChanges, sendTyped);
  useEffect(() => {
    const send = () => settle();
    waiting.add(send);
    return () => {
      waiting.delete(send);
      send();
    };
  }, []);
  useEffect(() => {
    if (typed === undefined) return;
    const timer = setTimeout(() => settle(), delayInMs);
    return () => clearTimeout(timer);
  }, [typed, delayInMs]);

  return { text: typed ?? value, setTyped };
}
