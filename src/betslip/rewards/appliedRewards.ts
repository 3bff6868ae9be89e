/*
 * Both exports work on one list: the bets of the betslip that carry a usable wager. A bet without
 * one therefore counts neither towards the bonus bet amount nor towards the check for a selected
 * boost.
 */
import { createGetUsedBonusBetAmount } from '#/store/rewards/betRewardSelectors';
import { getSelectedBetBoostedReward } from '#/store/rewards/selectedReward';
import type { RootState } from '#/store/storeTypes';
import type { Bet } from '../betslipTypes';

/** The bets of the main view that would be placed now. */
function getWageredBets({ selections, parlay, sameGameParlay, sameGameMultiples }: RootState['betslip']) {
  const multiples = [parlay, ...Object.values(sameGameParlay), sameGameMultiples];
  const bets: (Bet | undefined)[] = [
    ...Object.values(selections),
    ...multiples.map(({ betWithOdds }) => betWithOdds?.bet),
  ];
  // An empty array drops an entry, so one pass both filters and wraps. Dropped are a missing bet,
  // a wager without a decimal, and a wager with an error.
  return bets.flatMap((bet) => {
    const wager = bet?.entryValue.WAGER;
    return bet && wager?.decimal && wager.error === undefined ? [{ bet }] : [];
  });
}

export const getUsedBonusBetAmount = createGetUsedBonusBetAmount(getWageredBets);
export const getValidBetsHasAnyBoostSelected = (state: RootState) =>
  getWageredBets(state.betslip).some(({ bet }) => getSelectedBetBoostedReward(bet) !== undefined);
