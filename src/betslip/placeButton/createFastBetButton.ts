import { isLoggedIn } from '#/config/session/sessionSelectors';
import { getSelectedBetBoostedReward } from '#/rewards/model/selectedReward';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { OddsChange } from '#/store/prices/movement';
import type { RootState } from '#/store/storeTypes';
import {
  getBetMoneySelectors,
  getOddsChangeFromBetKey,
  getValidBetsFromBetKey,
} from '../model/selectors/betKeySelectors';
import { hasUnpricedSelections } from '../model/selectors/betslipSelectors';
import { isMaxPayoutExceeded } from '../model/selectors/mainSelectors';
import { fastBetByBetKey } from '../placement/betDefinitions';
import { fastBetMultipleIsDisabled } from './betButtonIsDisabled';
import { createPlaceBetButton } from './createPlaceBetButton';

/**
 * Until pricing has seen all selections, a single stands in for what they make together: the customer may well take it
 * for their parlay.
 */
const isStandIn = ({ id }: BetKey, state: RootState) =>
  id === BetStateId.SINGLE && state.betslip.selectionCount > 1 && hasUnpricedSelections(state);

/** The place-bet button for one bet alone, whatever else is on the betslip. */
export function createFastBetButton(betKey: BetKey) {
  const getValidBets = getValidBetsFromBetKey(betKey);
  const getOddsChange = getOddsChangeFromBetKey(betKey);
  const isDisabled = fastBetMultipleIsDisabled(betKey);
  return createPlaceBetButton({
    ...getBetMoneySelectors(betKey),
    getWageredBetCount: (state) => getValidBets(state).length,
    isMaxPayoutExceeded,
    getBetsHaveChangesToAccept: (state) => getOddsChange(state) !== OddsChange.NONE,
    getIsAnyBoostSelected: (state) =>
      getValidBets(state).some(({ bet }) => getSelectedBetBoostedReward(bet) !== undefined),
    isDisabled: (state) => isDisabled(state) || (isLoggedIn(state) && isStandIn(betKey, state)),
    getBetsToPlace: fastBetByBetKey(betKey),
  });
}
