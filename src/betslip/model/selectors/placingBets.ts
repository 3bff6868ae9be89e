import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { BetslipMode } from '../betslipTypes';
import { getSelectedTab } from '../combinedRRTeaserSlice';
import { getValidBetsFromBetKey } from './betKeySelectors';
import { getBetslipMode, getPlaceBetMessageConfig } from './betslipSelectors';
import { getFastBetKey } from './fastBetSelectors';
import { mapBetslipModeToGetValidBets } from './mapBetslipModeToGetValidBets';

/** The view that they were placed from lies below the progress view. That of the closed betslip places one bet alone. */
function getBetsBeingPlaced(state: RootState) {
  const mode = getBetslipMode(state);
  const fastBetKey = mode === BetslipMode.CLOSED ? getFastBetKey(state) : undefined;
  if (fastBetKey) return getValidBetsFromBetKey(fastBetKey)(state);
  const getBets = mapBetslipModeToGetValidBets(mode, getSelectedTab(state));
  return getBets(state.betslip, getRunnerInfos(state));
}

/** Live bets wait some seconds at the service. */
export const getPlaceBetHasLiveBet = (state: RootState): boolean =>
  getBetsBeingPlaced(state).some(({ bet }) => bet.legs.some(({ marketId }) => getMarket(state, marketId)?.inPlay));

export function getPlaceBetProgressViewHeader(state: RootState): string {
  const betCount = getBetsBeingPlaced(state).reduce((count, { bet }) => count + bet.numLines, 0);
  return QVLocalisedString(getPlaceBetMessageConfig(betCount > 1, getPlaceBetHasLiveBet(state)));
}
