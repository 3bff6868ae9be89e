import { BetInputField, type EntryValue } from '#/store/maths/betInput';
import type { Bet } from '../betslipTypes';
import { betEntryValueUpdater, emptyEntryValue } from '../entries/betEntryValueUpdater';
import { getBonusBetBalance, hasLostBonusBet, isWrittenByBonusBet } from '../betRewards/betReward';

/** At a new price the wager stays, the winnings follow, and both are checked against the new limits. */
export function carryEntry(previous: Bet, bet: Bet, decimalOdds: number | undefined): EntryValue {
  const { entryValue } = previous;
  if (hasLostBonusBet(previous, bet.rewardData)) return emptyEntryValue(entryValue);
  const inputField = entryValue.WAGER ? BetInputField.WAGER : BetInputField.TO_WIN;
  // Another bet may have used a part of the bonus bet: the rest of its wager would cost the customer's own money.
  const balance = isWrittenByBonusBet(entryValue) ? getBonusBetBalance(bet) : undefined;
  const text = balance === undefined || balance === entryValue.WAGER?.decimal ? undefined : String(balance);
  return betEntryValueUpdater({ ...bet, entryValue }, { inputField, decimalOdds, text }).entryValue;
}
