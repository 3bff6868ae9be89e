import { BetType } from '#/services/documents/betting';
import type { ImplyBetsAnswer } from '#/services/documents/implyBets';
import type { PricedSingle } from '#/store/prices/priceCases';
import { SingleBetslipDataType } from '#/store/prices/priceCases';

/** What the store keeps of a pricing answer. */
export interface BetslipDocument {
  singles: PricedSingle[];
}

const sameRunner = (first: RunnerOnWire, second: RunnerOnWire) =>
  first.marketId === second.marketId && first.selectionId === second.selectionId;

type RunnerOnWire = NonNullable<ImplyBetsAnswer['winRunnerOdds']>[number]['runner'];

/** A price for each selection, or the reason why it has none. */
export function getBetslipDocument({ betCombinations, betFailures, winRunnerOdds }: ImplyBetsAnswer): BetslipDocument {
  const straights = (betCombinations ?? []).flatMap((combination): PricedSingle[] => {
    const runner = combination.legCombinations?.[0]?.runners?.[0];
    if (combination.betType !== BetType.SINGLE || !runner) return [];
    const handicap = winRunnerOdds?.find((odds) => sameRunner(odds.runner, runner))?.runner.handicap;
    const { NormalStraightBet } = SingleBetslipDataType;
    const bet = { ...combination, legs: [{ ...runner, handicap }] };
    return [{ key: NormalStraightBet, bet, winAvgOdds: combination.winAvgOdds }];
  });
  const failures = (betFailures ?? []).flatMap((failure): PricedSingle[] => {
    const { failedRunner, failureCode, isClosed, suspended } = failure;
    if (!failedRunner) return [];
    const { FailedRunnerStatusUpdate } = SingleBetslipDataType;
    return [{ key: FailedRunnerStatusUpdate, ...failedRunner, failureCode, isClosed, suspended }];
  });
  return { singles: [...straights, ...failures] };
}
