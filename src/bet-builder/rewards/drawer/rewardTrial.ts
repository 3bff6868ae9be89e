import { BetInputField } from '#/store/maths/betInput';
import type { BetCombination } from '../../model/bets/betIds';
import { type ObpBetReward, RewardStatus } from '../../model/builderRewards';
import { formatWithThousandsAndDecimals } from '../../model/entries/amounts';
import { EntryValueUpdatedBy, getTermsOf, type ObpEntryValue, updateEntryValue } from '../../model/entries/entryValue';

interface WrittenField {
  inputField: BetInputField;
  text: string;
  updatedBy: EntryValueUpdatedBy;
}

/** What the customer tries in the drawer. The bet itself learns of it only when they keep it. */
export interface RewardTrial {
  rewardId?: string;
  /** The other amount follows from it, at the price of the moment. */
  written: WrittenField;
}

const { WAGER } = BetInputField;
const { REWARD } = EntryValueUpdatedBy;
const nothingWritten: WrittenField = { inputField: WAGER, text: '', updatedBy: REWARD };

const keepWager = ({ WAGER: { formattedValue, updatedBy } }: ObpEntryValue): WrittenField => ({
  inputField: WAGER,
  text: formattedValue,
  updatedBy,
});

export const startTrial = (rewards: readonly ObpBetReward[], entry: ObpEntryValue | undefined): RewardTrial => ({
  rewardId: rewards.find(({ status }) => status === RewardStatus.APPLIED)?.id,
  written: entry ? keepWager(entry) : nothingWritten,
});

/** What the bet would cost and win. */
export function getTrialEntry({ rewardId, written }: RewardTrial, bet: BetCombination): ObpEntryValue {
  const { decimalOdds = 1, ...terms } = getTermsOf({ ...bet, appliedRewardId: rewardId });
  return updateEntryValue({ ...written, ...terms, decimalOdds });
}

/** A wager of whole cents may win a little more than was asked for: that is what the customer then reads. */
export const settleWinnings = (trial: RewardTrial, entry: ObpEntryValue): RewardTrial =>
  entry.WAGER.decimal ? { ...trial, written: keepWager(entry) } : trial;

/** A bonus bet brings its amount along where the customer has typed none; pressed again, it takes it away. */
export function pressReward(trial: RewardTrial, reward: ObpBetReward, entry: ObpEntryValue): RewardTrial {
  // Who asks for winnings has written the wager, too.
  const isTyped = entry.WAGER.updatedBy !== REWARD;
  if (trial.rewardId === reward.id) return { written: isTyped ? trial.written : nothingWritten };
  if (reward.status === RewardStatus.DISABLED) return trial;
  const bringsWager = reward.type === 'BONUS_BET' && !(isTyped && entry.WAGER.formattedValue);
  const text = formatWithThousandsAndDecimals(String(reward.amount));
  return { rewardId: reward.id, written: bringsWager ? { ...nothingWritten, text } : keepWager(entry) };
}
