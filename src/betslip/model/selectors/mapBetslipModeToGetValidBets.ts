import { BetslipMode } from '../betslipTypes';
import { TabKeys } from '../combinedRRTeaserSlice';
import type { ValidBetsSelector } from './createMoneySelectors';
import { getValidBets } from './mainBets';
import { getValidRoundRobinBets } from './roundRobinSelectors';
import { getValidTeaserBets } from './teaserSelectors';

/** The bets that the place-bet button of a view places. */
export function mapBetslipModeToGetValidBets(mode: BetslipMode, selectedTab?: string): ValidBetsSelector {
  const isCombined = mode === BetslipMode.COMBINED_RR_TEASERS;
  if (mode === BetslipMode.ROUND_ROBIN || (isCombined && selectedTab === TabKeys.ROUND_ROBIN)) {
    return getValidRoundRobinBets;
  }
  return mode === BetslipMode.TEASERS || (isCombined && selectedTab === TabKeys.TEASERS)
    ? getValidTeaserBets
    : getValidBets;
}
