import { betslipActions, betslipReducer, INITIAL_BETSLIP_STATE, withoutReceipt } from './betslipSlice';
import type { BetslipState } from './betslipTypes';

/**
 * The selections stay for a customer who has gone on with them before the log-in, and so do the amounts that they have
 * typed. What the last one decided doesn't, nor do their rewards, their word on lower odds and what became of their bets.
 * Bets of several selections come back with their next price.
 */
export function withoutCustomersBets(state: BetslipState): BetslipState {
  const marketSelectionIds = Object.keys(state.selections);
  const former = state.isVisitors
    ? withoutReceipt(state)
    : betslipReducer(state, betslipActions.removeMultipleSelections({ marketSelectionIds }));
  const { parlay, sameGameParlay, sameGameMultiples, wallets, placingBetStatus, unansweredBets, acceptLowerOdds } =
    INITIAL_BETSLIP_STATE;
  const singles = Object.entries(former.selections).map(([id, single]) => [
    id,
    { ...single, rewardData: { rewards: {} } },
  ]);
  return {
    ...former,
    selections: Object.fromEntries(singles),
    decisions: former.decisions.flatMap(({ reward: _reward, ...own }) => (own.amount?.isVisitors ? [own] : [])),
    parlay,
    roundRobin: { ...former.roundRobin, bets: {} },
    teaser: { ...former.teaser, bets: {} },
    sameGameParlay,
    sameGameMultiples,
    wallets,
    placingBetStatus,
    unansweredBets,
    acceptLowerOdds,
  };
}
