import { useEffect, useState } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { PlaceBetButtonState } from './placeBetButtonState';

/** In ms: something new fades in where the former has faded out. */
export const useReadingTime = () => 2 * useStyleTheme().animation.default.timing.fadeOutIn;

/** What the customer can have read by now. */
export function useOnShow<Value>(value: Value): Value {
  const readingTime = useReadingTime();
  const [shown, setShown] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setShown(value), readingTime);
    return () => clearTimeout(timer);
  }, [value, readingTime]);
  return shown;
}

/** Whether bets have changed just before the finger comes down: it is to place them as they were. */
export const useAreChangesNew = (placeBetState: PlaceBetButtonState): boolean =>
  useOnShow(placeBetState) === PlaceBetButtonState.PLACE_BET &&
  placeBetState === PlaceBetButtonState.BETS_HAVE_CHANGES_TO_ACCEPT;
