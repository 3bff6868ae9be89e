import { useStateSelector } from '#/store/useStateSelector';
import { BetsOverList } from '../frame/BetsOverList';
import { MainBetslipFooter } from '../placeButton/MainBetslipFooter';
import { BetslipNotificationBox } from './combinedBets/BetslipNotificationBox';

/** The bets on all selections, and the button that places them. */
export const BetslipSummary = ({ onHeight }: { onHeight(height: number): void }) => (
  <BetsOverList
    bets={<BetslipNotificationBox />}
    isWritingInBets={useStateSelector(({ betslip }) => betslip.isOverlayVisible)}
    onHeight={onHeight}
  >
    <MainBetslipFooter />
  </BetsOverList>
);
