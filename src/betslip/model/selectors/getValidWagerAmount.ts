import { RunnerStatus } from '#/services/documents/betting';
import betValidator from '#/store/maths/betInput';
import type { Bet } from '../betslipTypes';

/** The wager in dollars, if the bet could be placed with it. */
export const getValidWagerAmount = (bet: Bet): number =>
  betValidator.canPlaceBet(bet, RunnerStatus.ACTIVE) ? (bet.entryValue.WAGER?.decimal ?? 0) : 0;
