import { useState } from 'react';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { useDisplayDimensions, useIsLowDisplay } from '#/design-system/sportsbook/display/displaySize';
import { useAppBannerHeight } from '#/navigation/webFrame/useHeaderHeight';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../model/betslipSlice';
import { flushAmounts } from '../wager/useAmountText';

/** Below it, the site's header and bar and an open panel leave no row of prices in sight. */
const LEAST_SITE_HEIGHT = 560;

/** A low screen, such as a turned phone's, would show nothing of the page beside an open panel. */
function useHasRoomForPage(): boolean {
  const isLow = useIsLowDisplay();
  const { height } = useDisplayDimensions();
  const appBannerHeight = useAppBannerHeight();
  return !isLow && (!isMobileWeb || height - appBannerHeight >= LEAST_SITE_HEIGHT);
}

/** Whether a closed betslip shows its bet. Where the page needs the room, only while the customer wants it. */
export function useFastBetExpander(): { isExpanded: boolean; toggle(): void } {
  const dispatch = useStoreDispatch();
  const hasRoom = useHasRoomForPage();
  const [isOpenForNow, setIsOpenForNow] = useState(false);
  // Who wants the panel of one betslip small wants the other's so, too.
  const isCollapsed = useStateSelector(({ betslip }) => Boolean(betslip.betslipExpanders.fastBetCollapsed));
  return {
    isExpanded: hasRoom ? !isCollapsed : isOpenForNow,
    toggle() {
      flushAmounts();
      if (hasRoom) dispatch(betslipActions.toggleExpander('fastBetCollapsed'));
      else setIsOpenForNow(!isOpenForNow);
    },
  };
}
