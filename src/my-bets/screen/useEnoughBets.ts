import { useEffect, useEffectEvent, useState } from 'react';

/** More than a screen of any phone shows. */
const ENOUGH_BETS = 10;

/**
 * Loads on while there is too little to look at, however few bets of a page a filter lets through. Gives what to call
 * when the customer gets to the last one.
 */
export function useEnoughBets(shownBets: number, canLoadMore: boolean, requestMoreBets: () => void) {
  const [wantedBets, setWantedBets] = useState(ENOUGH_BETS);
  const isShort = canLoadMore && shownBets < wantedBets;
  const loadOn = useEffectEvent(requestMoreBets);
  useEffect(() => {
    if (isShort) loadOn();
  }, [isShort]);
  return () => setWantedBets(shownBets + ENOUGH_BETS);
}
