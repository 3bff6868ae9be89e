import {
  getAwaitsReward,
  getBetsHaveChangesToAccept,
  getFormattedTotalToWin,
  getHasLostReward,
  getIsWinHigherThanTotalCharge,
  getTotalFees,
  getTotalWagerAmount,
  getUsedBonusBetAmount,
  getValidBetsHasAnyBoostSelected,
  getWageredBetCount,
  isInsufficientFunds,
  isMaxPayoutExceeded,
} from '../model/selectors/mainSelectors';
import { main } from '../placement/betDefinitions';
import { straightsAreDisabled } from './betButtonIsDisabled';
import { createPlaceBetButton } from './createPlaceBetButton';

/** The place-bet button of the main betslip. */
export const BetNowMSTP = createPlaceBetButton({
  getWageredBetCount,
  getTotalWagerAmount,
  getTotalFees,
  getUsedBonusBetAmount,
  getFormattedTotalToWin,
  isInsufficientFunds,
  isMaxPayoutExceeded,
  getBetsHaveChangesToAccept,
  getHasLostReward,
  getAwaitsReward,
  getIsWinHigherThanTotalCharge,
  getIsAnyBoostSelected: getValidBetsHasAnyBoostSelected,
  isDisabled: straightsAreDisabled,
  getBetsToPlace: main,
});
