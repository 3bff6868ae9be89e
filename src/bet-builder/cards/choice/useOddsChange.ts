import { useState } from 'react';
import { calcOddsChange, OddsChange } from '#/store/prices/movement';

/** Which way the price of one choice has moved while its button is on screen. Another choice is no movement. */
export function useOddsChange(value: number | undefined, key: string | undefined): OddsChange {
  const [seen, setSeen] = useState({ value, key, oddsChange: OddsChange.NONE as OddsChange });
  if (seen.value === value && seen.key === key) return seen.oddsChange;

  const isSameChoice = key !== undefined && key === seen.key && value !== undefined && seen.value !== undefined;
  const oddsChange = isSameChoice
    ? calcOddsChange({
        prevOdds: { decimalOdds: seen.value },
        nextOdds: { decimalOdds: value },
        lastMovement: seen.oddsChange,
      })
    : seen.oddsChange;
  setSeen({ value, key, oddsChange });
  return oddsChange;
}
