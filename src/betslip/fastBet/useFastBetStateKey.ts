import { useState } from 'react';
import { BetStateId } from '#/store/maths/betInput';
import { getRequestingBets } from '../model/selectors/betslipSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { getFastBetKey } from '../model/selectors/fastBetSelectors';

/** The bet that the closed betslip shows. While it is priced anew it stays what it was, or the bar would flicker. */
export function useFastBetStateKey() {
  const isPricing = useStateSelector(getRequestingBets);
  const currentKey = useStateSelector(getFastBetKey);
  const [settledKey, setSettledKey] = useState(currentKey);
  if (!isPricing && settledKey !== currentKey) setSettledKey(currentKey);
  return isPricing && currentKey?.id !== BetStateId.SINGLE ? settledKey : currentKey;
}
