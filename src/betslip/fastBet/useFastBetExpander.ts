import { useState } from 'react';
import { useIsLowDisplay } from '#/design-system/sportsbook/display/displaySize';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../model/betslipSlice';
import { flushAmounts } from '../wager/useAmountText';

/** Whether a closed betslip shows its bet. On a low screen, such as a turned phone's, that would leave nothing of the page. */
export function useFastBetExpander(): { isExpanded: boolean; toggle(): void } {
  const dispatch = useStoreDispatch();
  const isLow = useIsLowDisplay();
  const [isOpenOnLow, setIsOpenOnLow] = useState(false);
  // Who wants the panel of one betslip small wants the other's so, too.
  const isCollapsed = useStateSelector(({ betslip }) => Boolean(betslip.betslipExpanders.fastBetCollapsed));
  return {
    isExpanded: isLow ? isOpenOnLow : !isCollapsed,
    toggle() {
      flushAmounts();
      if (isLow) setIsOpenOnLow(!isOpenOnLow);
      else dispatch(betslipActions.toggleExpander('fastBetCollapsed'));
    },
  };
}
