import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { BetslipErrorBox } from '../notices/BetslipErrorBox';
import { BetslipErrorType, isSameError } from '../errors/betslipErrorType';
import { getBetslipErrorTextMain } from '../errors/betslipErrorText';
import { BetNowSource } from '../model/betNowSource';
import { AcceptOddsChanges } from '../notices/AcceptOddsChanges';
import { BetNow } from './BetNow';
import { BetNowMSTP } from './BetNowMSTP';

/** What stands below the list of the main betslip, whatever is on it. */
export function MainBetslipFooter() {
  const notice = useStateSelector(getBetslipErrorTextMain, isSameError);
  return (
    <Column>
      {notice?.type === BetslipErrorType.Regular && <BetslipErrorBox text={notice.copy} />}
      <AcceptOddsChanges />
      <BetNow source={BetNowSource.MAIN_BETSLIP} getButton={BetNowMSTP} />
    </Column>
  );
}
