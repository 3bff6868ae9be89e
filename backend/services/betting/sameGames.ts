import { RunnerFailureCode } from '#/services/documents/betting';
import type { BetFailureOnWire } from '#/services/documents/implyBets';
import type { Bookmaker } from '../../world/book/bookmaker.ts';
import type { BetLeg } from '../../world/book/bookTypes.ts';

export const isSameGame = ({ parts }: BetLeg) => parts.length > 1;

/** The name that selections of one event have in common. */
export const groupOf = ({ parts }: BetLeg) => `SGM-${parts[0]?.market.eventId}`;

/** Selections of one event become one leg; those that exclude each other are failures. */
export function combineSameGames(bookmaker: Bookmaker, singles: readonly BetLeg[]) {
  const legs: BetLeg[] = [];
  const failures: BetFailureOnWire[] = [];
  for (const group of new Set(singles.map(groupOf))) {
    const parts = singles.filter((single) => groupOf(single) === group).flatMap((single) => single.parts);
    const isOneMarket = new Set(parts.map(({ marketId }) => marketId)).size < parts.length;
    const leg = isOneMarket ? undefined : bookmaker.priceLeg(parts);
    if (leg) legs.push(leg);
    else {
      const failureCode = isOneMarket
        ? RunnerFailureCode.IMPOSSIBLE_SAME_MARKET_COMBINATION
        : RunnerFailureCode.INVALID_SGM_COMBINATION;
      const toFailure = ({ marketId, selectionId }: (typeof parts)[number]) => ({
        failureCode,
        failedRunner: { marketId, selectionId },
        combinationGroups: [group],
      });
      failures.push(...parts.map(toFailure));
    }
  }
  return { legs, failures };
}
