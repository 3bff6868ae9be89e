import { getTrueDecimalOddsOf, type OddsRecord } from '#/services/documents/odds';
import { getRunnerId } from '#/store/core/getRunnerId';
import { betTypeToNumber } from '#/store/maths/betClassification';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { getTrueOddsOnShow, type RunnerInfos } from '#/store/prices/runnerInfo';
import { getRunner, getRunnerInfos, getRunnerTrueDecimalOdds } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { isSGPMultiple } from '../bets/betPredicates';
import type { Bet, BetslipState, BetWithOdds } from '../betslipTypes';
import { getSameGameParlayBet, getTeaserWithOdds, resolveEntry } from '../entries/betEntries';

/** The bet that the key names on the betslip. */
export const getBetFromBetKey =
  (betKey: BetKey) =>
  ({ betslip }: RootState): Bet | undefined =>
    resolveEntry(betslip, betKey);

function getSingleWithOdds(marketSelectionId: string, state: RootState): BetWithOdds | undefined {
  const bet = state.betslip.selections[marketSelectionId];
  const runner = getRunner(marketSelectionId)(state);
  const trueOdds = runner && getTrueOddsOnShow(runner);
  if (!bet || !trueOdds) return undefined;
  const { decimalDisplayOdds, oddsChange } = runner;
  return { bet, oddsChange, winAvgOdds: { trueOdds, decimalDisplayOdds } };
}

/** With its price, for the bets that the betslip shows with one. */
export const getBetWithOddsFromBetKey =
  (betKey: BetKey) =>
  (state: RootState): BetWithOdds | undefined => {
    const { betslip } = state;
    switch (betKey.id) {
      case BetStateId.SINGLE:
        return getSingleWithOdds(betKey.marketSelectionId, state);
      case BetStateId.PARLAY:
        return betslip.parlay.betWithOdds;
      case BetStateId.SAME_GAME:
        return getSameGameParlayBet(betslip, betKey.eventId);
      case BetStateId.SAME_GAME_MULTIPLE:
        return betslip.sameGameMultiples.betWithOdds;
      case BetStateId.ROUND_ROBIN:
        return betslip.roundRobin.bets[betKey.betType];
      default:
        return undefined;
    }
  };

export const getTrueDecimalOddsFromBet = (bet: BetWithOdds | undefined) => getTrueDecimalOddsOf(bet?.winAvgOdds);

/** The price of a teaser at the spread that the customer has chosen. */
export function getTeaserOdds({ betslip }: RootState, groupId: number): OddsRecord | undefined {
  const { chosenOffer, winAvgOdds } = getTeaserWithOdds(betslip, groupId) ?? {};
  return chosenOffer?.edgePrice ?? winAvgOdds;
}

/** What a dollar on each parlay of so many of the odds returns in all. */
function sumParlays(odds: readonly number[], size: number): number {
  const sumsBySize = odds.reduce(
    (sums, price) => [...sums, 0].map((sum, legs) => sum + (sums[legs - 1] ?? 0) * price),
    [1],
  );
  return sumsBySize[size] ?? 0;
}

/**
 * A round robin is placed at the prices that its selections have at the moment. Its own comes later: so what it wins moves
 * with theirs.
 */
export function getRoundRobinOdds(
  { roundRobin: { pricedTrueOdds = {} } }: BetslipState,
  infos: RunnerInfos,
  entry: BetWithOdds | undefined,
): number | undefined {
  const pricedOdds = getTrueDecimalOddsFromBet(entry);
  if (!entry || !pricedOdds || entry.bet.numLines === 1 || isSGPMultiple(entry.bet)) return pricedOdds;
  // A leg that had no price is in none of the parlays.
  const legs = entry.bet.legs.flatMap((leg) => {
    const marketSelectionId = getRunnerId(leg);
    const priced = getTrueDecimalOddsOf({ trueOdds: pricedTrueOdds[marketSelectionId] });
    return priced ? { priced, now: getRunnerTrueDecimalOdds(infos, { marketSelectionId }) ?? priced } : [];
  });
  const size = betTypeToNumber(entry.bet.betType);
  const former = sumParlays(
    legs.map(({ priced }) => priced),
    size,
  );
  const now = sumParlays(
    legs.map((leg) => leg.now),
    size,
  );
  return former > 0 ? pricedOdds * (now / former) : pricedOdds;
}

export function getTrueDecimalOdds(state: RootState, betKey: BetKey): number | undefined {
  if (betKey.id === BetStateId.SINGLE) return getRunnerTrueDecimalOdds(getRunnerInfos(state), betKey);
  if (betKey.id === BetStateId.TEASER) return getTrueDecimalOddsOf(getTeaserOdds(state, betKey.groupId));
  const entry = getBetWithOddsFromBetKey(betKey)(state);
  return betKey.id === BetStateId.ROUND_ROBIN
    ? getRoundRobinOdds(state.betslip, getRunnerInfos(state), entry)
    : getTrueDecimalOddsFromBet(entry);
}
