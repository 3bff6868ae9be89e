import { BetInputField, BetInputValuesErrorType } from '#/store/maths/betInput';
import { dollarFormatter } from '#/store/maths/money';

/** In dollars. */
export interface BetLimits {
  betMinStake?: number;
  betMaxStake?: number;
  betMaxPayout?: number;
}

export interface EntryError {
  type: typeof BetInputValuesErrorType.MIN | typeof BetInputValuesErrorType.MAX;
  error: string;
}

const DEFAULT_MIN_STAKE = 0.01;
const MIN_TO_WIN = 0.01;
const { MIN, MAX } = BetInputValuesErrorType;

function checkWager(wager: number, { betMinStake = DEFAULT_MIN_STAKE, betMaxStake = Infinity }: BetLimits) {
  const describe = (type: 'minWager' | 'maxWager', limit: number) =>
    QVLocalisedString(`generosity.betslip.validate.${type}`, { value: dollarFormatter(limit) });
  if (wager < betMinStake) return { type: MIN, error: describe('minWager', betMinStake) };
  if (wager > betMaxStake) return { type: MAX, error: describe('maxWager', betMaxStake) };
  return undefined;
}

function checkToWin(toWin: number, { betMaxPayout = Infinity }: BetLimits) {
  if (toWin > betMaxPayout) {
    return { type: MAX, error: QVLocalisedString('obp.betInputs.maxWin', { value: String(betMaxPayout) }) };
  }
  return toWin < MIN_TO_WIN ? { type: MIN, error: QVLocalisedString('obp.betInputs.minWin') } : undefined;
}

export function checkErrors(
  value: number | undefined,
  limits: BetLimits,
  field: BetInputField,
): EntryError | undefined {
  if (value === undefined) return undefined;
  return field === BetInputField.WAGER ? checkWager(value, limits) : checkToWin(value, limits);
}
