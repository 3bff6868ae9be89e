import { getBetsTitle, type WantedBets } from '#/betslip/placement/wantedBets';
import type { RootState } from '#/store/storeTypes';
import { type BetToPlace, getChoicesFromBetCombination } from '../model/selectors/betslipSelectors';

/** The same for the same bet, whatever its price and stake, and in whatever order its legs were selected. */
function nameBet(state: RootState, { bet }: BetToPlace): string {
  const choiceIds = getChoicesFromBetCombination(state, bet).map(({ id }) => id);
  return [bet.betType, ...choiceIds.sort()].join();
}

export const getWagersKey = (state: RootState, bets: readonly BetToPlace[]) =>
  bets
    .map((entry) => [nameBet(state, entry), entry.entryValue.WAGER.decimal, entry.bet.appliedRewardId].join())
    .join(' & ');

/** The wager is that of all bets together, in dollars. */
export function describeChoiceBets(state: RootState, bets: readonly BetToPlace[], totalWager: number): WantedBets {
  const choices = new Set(bets.flatMap(({ bet }) => getChoicesFromBetCombination(state, bet)));
  return {
    key: getWagersKey(state, bets),
    names: bets.map((entry) => nameBet(state, entry)),
    title: getBetsTitle(totalWager, [...choices], (some) => some.map(({ description }) => description).join(', ')),
  };
}
