import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { type BetInputField, BetInputValuesErrorType, type EntryFieldValue } from '#/store/maths/betInput';
import { dollarFormatter } from '#/store/maths/money';
import { calculateToWinFrom } from '#/store/maths/toWin';
import { isBoostRewardWithOdds } from '#/rewards/model/rewardKinds';
import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import type { Bet } from '../betslipTypes';

type ValidatedBet = Pick<
  Bet,
  'entryValue' | 'numLines' | 'rewardData' | 'betMinStake' | 'betMaxStake' | 'betMaxPayout'
>;

const MIN_TO_WIN = 0.01;

/** The limits that the selected reward sets, and what the bet wins with it. */
export function getRewardValidationDataForBetSlipInput(bet: ValidatedBet) {
  const { WAGER: wager, TO_WIN: toWin } = bet.entryValue;
  const reward = getSelectedBetReward(bet);
  const isBoosted = isBoostRewardWithOdds(reward) && Boolean(wager?.decimal) && wager?.error === undefined;
  return {
    rewardMinStake: reward?.restrictions?.minStake,
    rewardMaxStake: reward?.restrictions?.maxStake,
    rewardBoostedToWin: isBoosted
      ? calculateToWinFrom(wager?.decimal ?? 0, getTrueDecimalOddsOf(reward.odds) ?? 1, bet.numLines)
      : toWin?.decimal,
  };
}

/** A limit that isn't known never fails. */
const isOutside = (value: number | undefined, min = -Infinity, max = Infinity) =>
  value !== undefined && (Number.isNaN(value) || value > max || value < min);

export function getError(
  wager: EntryFieldValue | undefined,
  { betMaxPayout = Infinity }: ValidatedBet,
  maxStake = Infinity,
  minStake = -Infinity,
  toWin = NaN,
): { errorText: string; errorType: BetInputValuesErrorType } {
  const { MAX, MIN, INVALID } = BetInputValuesErrorType;
  const invalid = { errorText: QVLocalisedString('generosity.betslip.validate.invalid'), errorType: INVALID };
  if (!wager) return invalid;
  const stake = wager.decimal ?? NaN;
  const valued = (amount: number) => ({ value: dollarFormatter(amount) });
  if (stake > maxStake) {
    return { errorText: QVLocalisedString('generosity.betslip.validate.maxWager', valued(maxStake)), errorType: MAX };
  }
  if (stake < minStake) {
    return { errorText: QVLocalisedString('generosity.betslip.validate.minWager', valued(minStake)), errorType: MIN };
  }
  if (toWin > betMaxPayout) {
    return { errorText: QVLocalisedString('generosity.betslip.validate.maxWin', valued(betMaxPayout)), errorType: MAX };
  }
  if (toWin < MIN_TO_WIN) {
    return { errorText: QVLocalisedString('generosity.betslip.validate.minWin', valued(MIN_TO_WIN)), errorType: MIN };
  }
  return invalid;
}

export function clearError<Validated extends ValidatedBet>(bet: Validated, field: BetInputField): Validated {
  const { error: _error, errorType: _errorType, ...value } = bet.entryValue[field] ?? {};
  return { ...bet, entryValue: { ...bet.entryValue, [field]: value } };
}

/** Whatever is wrong with stake or winnings stands at the field that changed: there the customer looks. */
export function validateBetInput<Validated extends ValidatedBet>(bet: Validated, field: BetInputField): Validated {
  const { rewardMinStake, rewardMaxStake, rewardBoostedToWin } = getRewardValidationDataForBetSlipInput(bet);
  const minStake = rewardMinStake ?? bet.betMinStake;
  const maxStake = rewardMaxStake ?? bet.betMaxStake;
  const wager = bet.entryValue.WAGER;

  const isValid =
    !isOutside(wager?.decimal, minStake, maxStake) && !isOutside(rewardBoostedToWin, MIN_TO_WIN, bet.betMaxPayout);
  if (isValid) return bet.entryValue[field]?.errorType ? clearError(bet, field) : bet;

  const { errorText, errorType } = getError(wager, bet, maxStake, minStake, rewardBoostedToWin);
  const value: EntryFieldValue = { ...bet.entryValue[field], error: errorText, errorType };
  return { ...bet, entryValue: { ...bet.entryValue, [field]: value } };
}
