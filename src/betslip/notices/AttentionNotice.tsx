import { useStateSelector } from '#/store/useStateSelector';
import { BetslipErrorType, isSameError } from '../errors/betslipErrorType';
import { getBetslipErrorText } from './AcceptOddsChanges';
import { BetslipErrorBox } from './BetslipErrorBox';

/** What keeps the bets of the view that is open from being placed. */
export function AttentionNotice() {
  const notice = useStateSelector(getBetslipErrorText, isSameError);
  return notice?.type === BetslipErrorType.Regular ? <BetslipErrorBox text={notice.copy} /> : null;
}
