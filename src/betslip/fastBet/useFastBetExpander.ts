import { useState } from 'react';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../model/betslipSlice';
import { flushAmounts } from '../wager/useAmountText';

const LOW_BELOW = 500;

/** Whether a closed betslip shows its bet. On a low screen, such as a turned phone's, that would leave nothing of the page. */
export function useFastBetExpander(): { isExpanded: boolean; toggle(): void } {
  const dispatch = useStoreDispatch();
  const { width, height } = useDisplayDimensions();
  // A keyboard makes some windows low, too, but none of these wide.
  const isLow = height < LOW_BELOW && width > height;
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
