import { checkToWin, checkWager } from '#/store/maths/amountLimits';
import { payWithBonusBet, workOutAmounts } from '#/store/maths/betAmounts';
import { BetInputField } from '#/store/maths/betInput';
import { formattedStringRoundingUp } from '#/store/maths/money';
import type { BetCombination } from '../bets/betIds';
import { getTermsOf } from '../bets/betTerms';
import type { ObpBetReward } from '../betRewards/builderRewards';
import { type EntryField, EntryValueUpdatedBy, type ObpEntryValue } from './entryValue';
import type { BetDecision } from './betDecision';

const { WAGER, TO_WIN } = BetInputField;
const { USER, REWARD, SIBLING_INPUT } = EntryValueUpdatedBy;

type AppliedReward = Pick<ObpBetReward, 'id' | 'type' | 'amount'>;

const formatAmount = (amount: number | undefined) => (amount === undefined ? '' : formattedStringRoundingUp(amount));

/**
 * What the customer has decided, at the price and within the limits of the moment: what the bet costs and wins, and what
 * is wrong with that. `reward` is the one that they have chosen, as long as the bet can have it. A bonus bet fills a wager
 * that they haven't written.
 */
export function applyDecision(
  bet: BetCombination,
  { amount }: BetDecision,
  reward: AppliedReward | undefined,
): ObpEntryValue | undefined {
  const written = amount ?? (reward?.type === 'BONUS_BET' ? payWithBonusBet(reward.amount) : undefined);
  if (!written?.text) return undefined;
  const { stakeLimits, maxPayout, ...terms } = getTermsOf({ ...bet, appliedRewardId: reward?.id });
  const { wager, toWin, boostedToWin, isAsWritten } = workOutAmounts(written, terms);
  const write = (field: BetInputField, decimal: number | undefined): EntryField => ({
    decimal,
    formattedValue: field === written.field && isAsWritten ? written.text : formatAmount(decimal),
    updatedBy: field !== written.field ? SIBLING_INPUT : amount ? USER : REWARD,
  });
  const winnings = boostedToWin ?? toWin;
  const toWinError = checkToWin(winnings, maxPayout, (dollars) => `$${dollars}`);
  // Nobody writes what a boost wins: the wager says what is wrong with it.
  const wagerError = checkWager(wager, stakeLimits) ?? (boostedToWin === undefined ? undefined : toWinError);
  return {
    WAGER: { ...write(WAGER, wager), error: wagerError },
    TO_WIN: {
      ...write(TO_WIN, winnings),
      error: toWinError,
      originalPrice: boostedToWin && toWin ? formatAmount(toWin) : undefined,
    },
  };
}
