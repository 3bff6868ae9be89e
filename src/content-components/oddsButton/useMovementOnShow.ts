import { useEffect, useState } from 'react';
import { OddsMovement } from './oddsButtonSchema';
import { firstPrice, followPrice, type NextPrice, type ShownPrice } from './priceMovement';

const SHOWN_FOR_MS = 5600;

/** The price on show, and which way it went when it took the place of the one before. */
export function useShownPrice(price: NextPrice): ShownPrice {
  const [lastShown, setLastShown] = useState(() => firstPrice(price));
  const shown = followPrice(lastShown, price);
  if (shown !== lastShown) setLastShown(shown);
  return shown;
}

/**
 * Lets the mark of a movement fade after some seconds. Most prices go on moving the same way: their mark just stays
 * longer, which costs the page nothing.
 */
export function useFadingMark({ changes, movement }: ShownPrice) {
  const isMoving = movement !== OddsMovement.NONE;
  const [fadedChange, setFadedChange] = useState(0);
  useEffect(() => {
    if (!isMoving) return undefined;
    const timer = setTimeout(() => setFadedChange(changes), SHOWN_FOR_MS);
    return () => clearTimeout(timer);
  }, [isMoving, changes]);
  return fadedChange === changes ? fadingOut : inSight;
}

/** Which way a price has moved, for some seconds after each move. */
export function useMovementOnShow(price: NextPrice) {
  const shown = useShownPrice(price);
  return { movement: shown.movement, fade: useFadingMark(shown) };
}

const inSight = { opacity: 1 } as const;
const fadingOut = { opacity: 0, transitionProperty: 'opacity', transitionDuration: '200ms' } as const;
