/*
 * Returns a single's key as it is now, and holds any other key, or none, at its last settled value
 * while bets are priced.
 */
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getFastBetKey } from '../model/selectors/fastBetSelectors';
import { useSettledValue } from './useSettledValue';

/** The bet that the closed betslip shows. */
export function useFastBetStateKey() {
  const currentKey = useStateSelector(getFastBetKey);
  const settledKey = useSettledValue(currentKey);
  return currentKey?.id === BetStateId.SINGLE ? currentKey : settledKey;
}
