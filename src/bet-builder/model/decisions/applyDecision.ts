import { getNumberFromText } from '#/store/maths/amountText';
import { BetInputField, type DecidedAmount } from '#/store/maths/betInput';
import type { BetCombination } from '../bets/betIds';
import type { ObpBetReward } from '../builderRewards';
import {
  type Amount,
  calculateToWager,
  calculateToWin,
  formatInputField,
  formatWithThousandsAndDecimals,
} from '../entries/amounts';
import { checkErrors } from '../entries/checkErrors';
import { EntryValueUpdatedBy, getTermsOf, type ObpEntryValue } from '../entries/entryValue';
import type { BetDecision } from './betDecision';

const { WAGER, TO_WIN } = BetInputField;
const { USER, REWARD, SIBLING_INPUT } = EntryValueUpdatedBy;

type AppliedReward = Pick<ObpBetReward, 'id' | 'type' | 'amount'>;

/** A bonus bet fills a wager that the customer hasn't written. */
const payWith = (reward: AppliedReward | undefined): DecidedAmount | undefined =>
  reward?.type === 'BONUS_BET'
    ? { field: WAGER, text: formatWithThousandsAndDecimals(String(reward.amount)) }
    : undefined;

/**
 * What the customer has decided, at the price and within the limits of the moment: what the bet costs and wins, and what
 * is wrong with that. `reward` is the one that they have chosen, as long as the bet can have it.
 */
export function applyDecision(
  bet: BetCombination,
  { amount }: BetDecision,
  reward: AppliedReward | undefined,
): ObpEntryValue | undefined {
  const written = amount ?? payWith(reward);
  if (!written?.text) return undefined;
  const { betLimits, decimalOdds, boostedTrueOdds } = getTermsOf({ ...bet, appliedRewardId: reward?.id });
  const { field: writtenField, text } = written;
  const typed = getNumberFromText(text);
  const wager = writtenField === WAGER ? typed : written.wager;
  const follows: Record<BetInputField, Amount> = {
    WAGER: wager === undefined ? { formattedValue: '' } : formatInputField(wager),
    TO_WIN: decimalOdds ? calculateToWin(decimalOdds, wager, boostedTrueOdds) : { formattedValue: '' },
  };
  // At another price, or boosted, the wager wins something else than was asked for.
  const staysAsTyped =
    writtenField === WAGER ||
    (!boostedTrueOdds && (!decimalOdds || calculateToWager(decimalOdds, typed).decimal === wager));
  const write = (field: BetInputField) => ({
    ...follows[field],
    ...(field === writtenField && staysAsTyped && { formattedValue: text }),
    error: checkErrors(follows[field].decimal, betLimits, field),
    updatedBy: field === writtenField ? (amount ? USER : REWARD) : SIBLING_INPUT,
  });
  return { WAGER: write(WAGER), TO_WIN: write(TO_WIN) };
}
