import { BetStateId } from '#/store/maths/betInput';
import { getIsAnyAmountRefusedOfKinds } from '../model/selectors/betKeySelectors';
import {
  getAwaitsReward,
  getBetsHaveChangesToAccept,
  getFormattedTotalToWin,
  getHasLostReward,
  getIsWinHigherThanTotalCharge,
  getTotalFees,
  getTotalToWin,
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
  getIsAnyAmountRefused: getIsAnyAmountRefusedOfKinds(
    BetStateId.SINGLE,
    BetStateId.PARLAY,
    BetStateId.SAME_GAME,
    BetStateId.SAME_GAME_MULTIPLE,
  ),
  getTotalWagerAmount,
  getTotalFees,
  getUsedBonusBetAmount,
  getTotalToWin,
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
