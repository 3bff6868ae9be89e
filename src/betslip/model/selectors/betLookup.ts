import { getSelectedBetBoostedReward } from '#/rewards/model/selectedReward';
import { getTrueDecimalOddsOf, type OddsRecord } from '#/services/documents/odds';
import { getRunnerId } from '#/store/core/getRunnerId';
import { betTypeToNumber } from '#/store/maths/betClassification';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { getTrueOddsOnShow, type RunnerInfos } from '#/store/prices/runnerInfo';
import { getRunner, getRunnerInfos, getRunnerTrueDecimalOdds } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { isSGPMultiple } from '../bets/betPredicates';
import type { Bet, BetLeg, BetslipState, BetWithOdds } from '../betslipTypes';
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

/**
 * The odds of a leg at which the button promises its bet, and at which the bet is placed. Prices move at once, but what a
 * boosted single or a round robin with same game parlays wins follows with the next pricing answer: until then they stay
 * at the odds of the last one.
 */
export function getPromisedOdds(
  { selections, roundRobin }: BetslipState,
  infos: RunnerInfos,
  bet: Bet,
  leg: BetLeg,
): OddsRecord['trueOdds'] {
  const id = getRunnerId(leg);
  const isBoostedSingle = bet.legs.length === 1 && getSelectedBetBoostedReward(bet) !== undefined;
  const ofBoost = isBoostedSingle ? selections[id]?.pricedTrueOdds : undefined;
  const ofRoundRobin = bet.numLines > 1 && isSGPMultiple(bet) ? roundRobin.pricedTrueOdds?.[id] : undefined;
  return ofRoundRobin ?? ofBoost ?? getTrueOddsOnShow(infos[id] ?? {});
}

/** What a dollar on each parlay of so many of the odds returns in all. */
function sumParlays(odds: readonly number[], size: number): number {
  const sumsBySize = odds.reduce(
    (sums, price) => [...sums, 0].map((sum, legs) => sum + (sums[legs - 1] ?? 0) * price),
    [1],
  );
  return sumsBySize[size] ?? 0;
}

/** The price of a round robin comes later than those of its selections: so what it wins moves with theirs. */
export function getRoundRobinOdds(
  betslip: BetslipState,
  infos: RunnerInfos,
  entry: BetWithOdds | undefined,
): number | undefined {
  const pricedOdds = getTrueDecimalOddsFromBet(entry);
  if (!entry || !pricedOdds || entry.bet.numLines === 1) return pricedOdds;
  // A leg that had no price is in none of the parlays.
  const legs = entry.bet.legs.flatMap((leg) => {
    const priced = getTrueDecimalOddsOf({ trueOdds: betslip.roundRobin.pricedTrueOdds?.[getRunnerId(leg)] });
    const now = getTrueDecimalOddsOf({ trueOdds: getPromisedOdds(betslip, infos, entry.bet, leg) });
    return priced ? { priced, now: now ?? priced } : [];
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
