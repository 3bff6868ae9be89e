import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { getSelectedTab } from '../combinedRRTeaserSlice';
import { getBetslipMode, getPlaceBetMessageConfig } from './betslipSelectors';
import { mapBetslipModeToGetValidBets } from './mapBetslipModeToGetValidBets';

/** The view that they were placed from lies below the progress view. */
function getBetsBeingPlaced(state: RootState) {
  const getBets = mapBetslipModeToGetValidBets(getBetslipMode(state), getSelectedTab(state));
  return getBets(state.betslip, getRunnerInfos(state));
}

/** Live bets wait some seconds at the service. */
export const getPlaceBetHasLiveBet = (state: RootState): boolean =>
  getBetsBeingPlaced(state).some(({ bet }) => bet.legs.some(({ marketId }) => getMarket(state, marketId)?.inPlay));

export function getPlaceBetProgressViewHeader(state: RootState): string {
  const betCount = getBetsBeingPlaced(state).reduce((count, { bet }) => count + bet.numLines, 0);
  return QVLocalisedString(getPlaceBetMessageConfig(betCount > 1, getPlaceBetHasLiveBet(state)));
}
