/*
 * Turns single selections into teaser bets, one bet for each competition that has at least two
 * teasable parts. The parts are grouped by competition, each group is priced at the spreads in
 * TEASER_POINTS, and the caller's toCombination shapes the priced legs. The result holds the bets,
 * the failures that go with some of them, and whether a valid teaser is within reach.
 */
import { RunnerFailureCode } from '#/services/documents/betting';
import type { BetCombination, BetFailureOnWire } from '#/services/documents/implyBets';
import { Edge } from '#/rewards/model/edges';
import type { Bookmaker } from '../../world/book/bookmaker.ts';
import { canTease, TEASER_POINTS } from '../../world/book/oddsMaker.ts';
import type { BetLeg, BetPart } from '../../world/book/bookTypes.ts';

type ToCombination = (legs: BetLeg[]) => BetCombination;

/** One teaser of all these selections, with a price for each spread. */
function createTeaser(bookmaker: Bookmaker, parts: readonly BetPart[], toCombination: ToCombination) {
  const offers = TEASER_POINTS.flatMap((teaserPoints) => {
    // A part that gets no price drops out here, so the length check below discards the whole
    // spread: three parts with two priced legs give no offer at those points.
    const legs = parts.flatMap((part) => bookmaker.priceLeg([{ ...part, teaserPoints }]) ?? []);
    return legs.length === parts.length ? [{ teaserPoints, combination: toCombination(legs) }] : [];
  });
  const edgeOffers = offers.map(({ teaserPoints, combination }) => ({
    edge: Edge.TEASER,
    offset: teaserPoints,
    edgeMaxStake: combination.betMaxStake,
    edgePrice: combination.winAvgOdds,
  }));
  // The first spread that could be priced supplies the bet's own fields; the others appear in
  // edgeOffers alone. With no offers this is undefined, and listTeasers skips the group.
  return offers[0] && { ...offers[0].combination, availableEdges: [Edge.TEASER], edgeOffers };
}

/** A teaser is of one competition, whose id names it. Two selections of one game make none. */
export function listTeasers(bookmaker: Bookmaker, singles: readonly BetLeg[], toCombination: ToCombination) {
  const bets: BetCombination[] = [];
  const failures: BetFailureOnWire[] = [];
  let isPossible = false;
  const competitionOf = ({ parent }: BetPart) => String(parent?.competitionId);
  const teasable = singles.flatMap(({ parts }) => parts).filter(canTease);
  for (const combinationGroup of new Set(teasable.map(competitionOf))) {
    const parts = teasable.filter((part) => competitionOf(part) === combinationGroup);
    const teaser = parts.length > 1 ? createTeaser(bookmaker, parts, toCombination) : undefined;
    if (!teaser) continue;
    // Three parts from two games give a gameCount of 2: a teaser is possible, but not with all
    // three, so the bet goes out together with a failure.
    const gameCount = new Set(parts.map(({ market }) => market.eventId)).size;
    // Of two selections of one game the customer can leave one out.
    isPossible ||= gameCount > 1;
    if (gameCount === parts.length) {
      bets.push({ ...teaser, combinationGroup });
      continue;
    }
    // Stakes, prices and edge offers stay behind, because this combination can't be placed as it
    // stands.
    const { legCombinations, betType, numLines } = teaser;
    bets.push({ legCombinations, betType, numLines, combinationGroup, availableEdges: [Edge.TEASER] });
    failures.push({
      failureCode: RunnerFailureCode.INVALID_TEASER_COMBINATION,
      combinationGroups: [combinationGroup],
    });
  }
  return { bets, failures, isPossible };
}
