import { useState } from 'react';
import { useStateSelector } from '#/store/useStateSelector';
import { getRequestingBets } from '../model/selectors/betslipSelectors';

/** What follows from the bets' price stays what it was while they are priced anew, or the panel would flicker. */
export function useSettledValue<Value>(value: Value): Value {
  const isPricing = useStateSelector(getRequestingBets);
  const [settled, setSettled] = useState({ value });
  if (!isPricing && settled.value !== value) setSettled({ value });
  return isPricing ? settled.value : value;
}
