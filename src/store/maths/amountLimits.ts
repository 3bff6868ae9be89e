import { BET_MIN_STAKE_FALLBACK, BetInputValuesErrorType } from './betInput';
import { dollarFormatter } from './money';

/** In dollars. One that isn't known never fails. */
export interface StakeLimits {
  minStake?: number;
  maxStake?: number;
}

export interface AmountError {
  errorType: typeof BetInputValuesErrorType.MIN | typeof BetInputValuesErrorType.MAX;
  error: string;
}

const { MIN, MAX } = BetInputValuesErrorType;

export function checkWager(wager: number | undefined, limits: StakeLimits): AmountError | undefined {
  const { minStake = 0, maxStake = Infinity } = limits;
  const describe = (limit: 'minWager' | 'maxWager', value: number) =>
    QVLocalisedString(`generosity.betslip.validate.${limit}`, { value: dollarFormatter(value) });
  if (wager === undefined) return undefined;
  if (wager > maxStake) return { errorType: MAX, error: describe('maxWager', maxStake) };
  return wager < minStake ? { errorType: MIN, error: describe('minWager', minStake) } : undefined;
}

export function checkToWin(
  toWin: number | undefined,
  maxPayout = Infinity,
  writeLimit: (dollars: number) => string = dollarFormatter,
): AmountError | undefined {
  const describe = (limit: 'minWin' | 'maxWin', value: number) =>
    QVLocalisedString(`generosity.betslip.validate.${limit}`, { value: writeLimit(value) });
  if (toWin === undefined) return undefined;
  if (toWin > maxPayout) return { errorType: MAX, error: describe('maxWin', maxPayout) };
  return toWin < BET_MIN_STAKE_FALLBACK
    ? { errorType: MIN, error: describe('minWin', BET_MIN_STAKE_FALLBACK) }
    : undefined;
}
