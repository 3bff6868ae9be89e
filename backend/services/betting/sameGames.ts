import { RunnerFailureCode } from '#/services/documents/betting';
import type { BetFailureOnWire } from '#/services/documents/implyBets';
import type { Bookmaker } from '../../world/book/bookmaker.ts';
import type { BetLeg, BetPart } from '../../world/book/bookTypes.ts';

export const isSameGame = ({ parts }: BetLeg) => parts.length > 1;

/** The name that selections of one event have in common. */
export const groupOf = ({ parts }: BetLeg) => `SGM-${parts[0]?.market.eventId}`;

/** Selections that exclude another one of their game; all, when only all of them together are impossible. */
function findConflicts(bookmaker: Bookmaker, parts: readonly BetPart[]): readonly BetPart[] {
  // Two players can both score; of most other markets one selection wins.
  const isOneOrOther = (first: BetPart, second: BetPart) =>
    first.marketId === second.marketId && first.market.winners !== 'any';
  const excludes = (first: BetPart, second: BetPart) =>
    first !== second && (isOneOrOther(first, second) || !bookmaker.priceLeg([first, second]));
  const conflicts = parts.filter((part) => parts.some((other) => excludes(part, other)));
  return conflicts.length === 0 && !bookmaker.priceLeg(parts) ? parts : conflicts;
}

/** Selections of one event become one leg; those that exclude each other are failures. */
export function combineSameGames(bookmaker: Bookmaker, singles: readonly BetLeg[]) {
  const legs: BetLeg[] = [];
  const failures: BetFailureOnWire[] = [];
  for (const group of new Set(singles.map(groupOf))) {
    const parts = singles.filter((single) => groupOf(single) === group).flatMap((single) => single.parts);
    const conflicts = findConflicts(bookmaker, parts);
    const combinable = parts.filter((part) => !conflicts.includes(part));
    const leg = combinable.length > 0 ? bookmaker.priceLeg(combinable) : undefined;
    if (leg) legs.push(leg);
    for (const { marketId, selectionId } of conflicts) {
      const isOneMarket = conflicts.filter((other) => other.marketId === marketId).length > 1;
      failures.push({
        failureCode: isOneMarket
          ? RunnerFailureCode.IMPOSSIBLE_SAME_MARKET_COMBINATION
          : RunnerFailureCode.INVALID_SGM_COMBINATION,
        failedRunner: { marketId, selectionId },
        combinationGroups: [group],
      });
    }
  }
  return { legs, failures };
}
