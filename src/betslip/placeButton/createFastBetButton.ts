import { getSelectedBetBoostedReward } from '#/rewards/model/selectedReward';
import type { BetKey } from '#/store/maths/betInput';
import { OddsChange } from '#/store/prices/movement';
import {
  getBetMoneySelectors,
  getOddsChangeFromBetKey,
  getValidBetsFromBetKey,
} from '../model/selectors/betKeySelectors';
import { isMaxPayoutExceeded } from '../model/selectors/mainSelectors';
import { fastBetByBetKey } from '../placement/betDefinitions';
import { fastBetMultipleIsDisabled } from './betButtonIsDisabled';
import { createPlaceBetButton } from './createPlaceBetButton';

/** The place-bet button for one bet alone, whatever else is on the betslip. */
export function createFastBetButton(betKey: BetKey) {
  const getValidBets = getValidBetsFromBetKey(betKey);
  const getOddsChange = getOddsChangeFromBetKey(betKey);
  return createPlaceBetButton({
    ...getBetMoneySelectors(betKey),
    getWageredBetCount: (state) => getValidBets(state).length,
    isMaxPayoutExceeded,
    getBetsHaveChangesToAccept: (state) => getOddsChange(state) !== OddsChange.NONE,
    getIsAnyBoostSelected: (state) =>
      getValidBets(state).some(({ bet }) => getSelectedBetBoostedReward(bet) !== undefined),
    isDisabled: fastBetMultipleIsDisabled(betKey),
    getBetsToPlace: fastBetByBetKey(betKey),
  });
}
