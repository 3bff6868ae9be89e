import { useStateSelector } from '#/store/useStateSelector';
import { getNumberOfSelectionsInBetslip } from '../model/selectors/betslipSelectors';
import { FastBet } from './FastBet';

/** What stands above the tabs while there is something on the betslip. */
export function QuickActionContainer() {
  const hasSelections = useStateSelector(getNumberOfSelectionsInBetslip) > 0;
  return hasSelections ? <FastBet /> : null;
}
