import { BetNowSource } from '../model/betNowSource';
import { BetNow } from './BetNow';
import { BetNowMSTP } from './BetNowMSTP';

/** What stands below the list of the main betslip, whatever is on it. */
export const MainBetslipFooter = () => <BetNow source={BetNowSource.MAIN_BETSLIP} getButton={BetNowMSTP} />;
