import { useEffect, useState } from 'react';
import { OddsMovement } from './oddsButtonSchema';
import { firstPrice, followPrice } from './priceMovement';

const SHOWN_FOR_MS = 5600;

/**
 * Which way a price has moved, for some seconds after each move; then the mark of it fades. Most prices go on moving the
 * same way: their mark just stays longer, which costs the page nothing.
 */
export function useMovementOnShow(price: Parameters<typeof followPrice>[1]) {
  const [lastShown, setLastShown] = useState(() => firstPrice(price));
  const shown = followPrice(lastShown, price);
  if (shown !== lastShown) setLastShown(shown);
  const { changes, movement } = shown;
  const isMoving = movement !== OddsMovement.NONE;

  const [fadedChange, setFadedChange] = useState(0);
  useEffect(() => {
    if (!isMoving) return undefined;
    const timer = setTimeout(() => setFadedChange(changes), SHOWN_FOR_MS);
    return () => clearTimeout(timer);
  }, [isMoving, changes]);
  return { movement, fade: fadedChange === changes ? fadingOut : inSight };
}

const inSight = { opacity: 1 } as const;
const fadingOut = { opacity: 0, transitionProperty: 'opacity', transitionDuration: '200ms' } as const;
