import { INITIAL_BETSLIP_STATE, withoutReceipt } from './betslipSlice';
import type { BetslipState } from './betslipTypes';

/**
 * The selections of one customer may stay for the next, but not what they decided about them, their rewards, their word
 * on lower odds and what became of their bets. Bets of several selections come back with their next price.
 */
export function withoutCustomersBets(state: BetslipState): BetslipState {
  const former = withoutReceipt(state);
  const {
    decisions,
    parlay,
    sameGameParlay,
    sameGameMultiples,
    wallets,
    placingBetStatus,
    unansweredBets,
    acceptLowerOdds,
  } = INITIAL_BETSLIP_STATE;
  const singles = Object.entries(former.selections).map(([id, single]) => [
    id,
    { ...single, rewardData: { rewards: {} } },
  ]);
  return {
    ...former,
    selections: Object.fromEntries(singles),
    decisions,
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
