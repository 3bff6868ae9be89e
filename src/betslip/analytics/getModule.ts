import { BetModule } from '#/analytics';
import type { RootState } from '#/store/storeTypes';
import { BetslipMode } from '../model/betslipTypes';
import { getBetslipMode } from '../model/selectors/betslipSelectors';

/** While the betslip is closed, bets are made in the panel below the page. */
export const getModule = (state: RootState) =>
  getBetslipMode(state) === BetslipMode.CLOSED ? BetModule.FAST_BET : BetModule.BETSLIP;
