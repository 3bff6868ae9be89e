import { BetFeeRow } from '#/betslip/fees/BetFeeRow';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetCombination, ObpBetKey } from '../../model/bets/betIds';
import { getEntryValueFromBetKey } from '../../model/selectors/betslipSelectors';
import { getUsedBonusBetAmountForBet } from '../../model/selectors/rewardSelectors';

/** What the region charges for a bet, and what it costs with its wager, as long as that can be placed. */
export function BetFee({ bet, betKey }: { bet: BetCombination; betKey: ObpBetKey }) {
  const wager = useStateSelector((state) => getEntryValueFromBetKey(state, betKey)?.WAGER);
  return (
    <BetFeeRow
      feeAmount={bet.betFee?.value}
      totalWagerAmount={wager?.error ? 0 : wager?.decimal}
      usedBonusBetAmount={useStateSelector((state) => getUsedBonusBetAmountForBet(state, bet))}
    />
  );
}
