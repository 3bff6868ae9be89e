import { useState } from 'react';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { useIsLowDisplay } from '#/design-system/sportsbook/display/displaySize';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../model/betslipSlice';
import { flushAmounts } from '../wager/useAmountText';

/**
 * Whether a closed betslip shows its bet. On a low screen, such as a turned phone's, that would leave nothing of the page;
 * nor would it in a phone's browser, between the site's header and bar, where bets are only built and not placed.
 */
export function useFastBetExpander(): { isExpanded: boolean; toggle(): void } {
  const dispatch = useStoreDispatch();
  const isLow = useIsLowDisplay();
  const [isOpenForNow, setIsOpenForNow] = useState(false);
  // Who wants the panel of one betslip small wants the other's so, too.
  const isCollapsed = useStateSelector(({ betslip }) => Boolean(betslip.betslipExpanders.fastBetCollapsed));
  const needsRoom = isLow || isMobileWeb;
  return {
    isExpanded: needsRoom ? isOpenForNow : !isCollapsed,
    toggle() {
      flushAmounts();
      if (needsRoom) setIsOpenForNow(!isOpenForNow);
      else dispatch(betslipActions.toggleExpander('fastBetCollapsed'));
    },
  };
}
