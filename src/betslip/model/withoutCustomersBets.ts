import { INITIAL_BETSLIP_STATE } from './betslipSlice';
import type { BetslipState, Selection } from './betslipTypes';
import { INITIAL_ENTRY_VALUE } from './entries/betEntryValueUpdater';

const withoutWager = (single: Selection): Selection => ({
  ...single,
  entryValue: INITIAL_ENTRY_VALUE,
  rewardData: { rewards: {} },
});

/**
 * The selections of one customer may stay for the next, but not their wagers, their word on lower odds and what became of
 * their bets. Bets of several selections come back with their next price.
 */
export function withoutCustomersBets({ beforeSuspension: _bets, ...former }: BetslipState): BetslipState {
  const { parlay, sameGameParlay, sameGameMultiples, wallets, placingBetStatus, unansweredBets, acceptLowerOdds } =
    INITIAL_BETSLIP_STATE;
  const singles = Object.entries(former.selections).map(([id, single]) => [id, withoutWager(single)]);
  return {
    ...former,
    selections: Object.fromEntries(singles),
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
