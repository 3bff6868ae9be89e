import { BetType } from '#/services/documents/betting';
import { SingleBetslipDataType } from '#/store/prices/priceCases';
import { isSameRunner } from '../bets/runners';
import type { BetslipSingle } from '../bets/singles';
import type { GeneratedDocument } from './generateDocument';

/** A price for each selection, or the reason why it has none. */
export function generateSingles({ betCombinations, betFailures, winRunnerOdds }: GeneratedDocument): BetslipSingle[] {
  const straights = betCombinations.flatMap(({ legCombinations, ...bet }): BetslipSingle[] => {
    const runner = legCombinations?.[0]?.runners?.[0];
    if (bet.betType !== BetType.SINGLE || !runner) return [];
    const handicap = winRunnerOdds.find((priced) => isSameRunner(priced.runner, runner))?.runner.handicap;
    const { NormalStraightBet } = SingleBetslipDataType;
    return [{ key: NormalStraightBet, bet: { ...bet, legs: [{ ...runner, handicap }] }, winAvgOdds: bet.winAvgOdds }];
  });
  const failures = betFailures.flatMap(({ failedRunner, failureCode, isClosed, suspended }): BetslipSingle[] => {
    if (!failedRunner) return [];
    const { FailedRunnerStatusUpdate } = SingleBetslipDataType;
    return [{ key: FailedRunnerStatusUpdate, ...failedRunner, failureCode, isClosed, suspended }];
  });
  return [...straights, ...failures];
}
