import { Column } from '#/design-system/sportsbook/layout/Column';
import { BetNowSource } from '../model/betNowSource';
import { AcceptOddsChanges } from '../notices/AcceptOddsChanges';
import { BetslipNotice } from '../notices/BetslipNotice';
import { BetNow } from './BetNow';
import { BetNowMSTP } from './BetNowMSTP';

/** What stands below the list of the main betslip, whatever is on it. */
export const MainBetslipFooter = () => (
  <Column>
    <BetslipNotice />
    <AcceptOddsChanges />
    <BetNow source={BetNowSource.MAIN_BETSLIP} getButton={BetNowMSTP} />
  </Column>
);
