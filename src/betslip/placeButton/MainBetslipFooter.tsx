import { Column } from '#/design-system/sportsbook/layout/Column';
import { BetNowSource } from '../model/betNowSource';
import { AcceptOddsChanges } from '../notices/AcceptOddsChanges';
import { AttentionNotice } from '../notices/AttentionNotice';
import { BetNow } from './BetNow';
import { BetNowMSTP } from './BetNowMSTP';

/** What stands below the list of the main betslip, whatever is on it. */
export const MainBetslipFooter = () => (
  <Column>
    <AttentionNotice />
    <AcceptOddsChanges />
    <BetNow source={BetNowSource.MAIN_BETSLIP} getButton={BetNowMSTP} />
  </Column>
);
