import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { getPlaceBetMessageConfig } from './betslipSelectors';
import { getValidBets } from './mainBets';

const getBetsBeingPlaced = (state: RootState) => getValidBets(state.betslip, getRunnerInfos(state));

/** Live bets wait some seconds at the service. */
export const getPlaceBetHasLiveBet = (state: RootState): boolean =>
  getBetsBeingPlaced(state).some(({ bet }) => bet.legs.some(({ marketId }) => getMarket(state, marketId)?.inPlay));

export const getPlaceBetProgressViewHeader = (state: RootState): string =>
  QVLocalisedString(getPlaceBetMessageConfig(getBetsBeingPlaced(state).length > 1, getPlaceBetHasLiveBet(state)));
