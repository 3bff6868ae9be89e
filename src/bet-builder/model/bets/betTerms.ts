import { Decimal } from 'decimal.js';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { getRewardBaseId } from '#/services/documents/rewardMarkers';
import { BET_MIN_STAKE_FALLBACK } from '#/store/maths/betInput';
import type { BetCombination } from './betIds';

/** The boost that is applied to a bet: of its tokens one that is left. */
export function findAppliedOffer(
  { appliedRewardId, edgeOffers = [] }: BetCombination,
  takenTokens?: ReadonlySet<string | number | undefined>,
) {
  if (appliedRewardId === undefined) return undefined;
  const offers = edgeOffers.filter(({ tokenId = '' }) => getRewardBaseId(tokenId) === appliedRewardId);
  return offers.find(({ tokenId }) => !takenTokens?.has(tokenId)) ?? offers[0];
}

/** Rounding may miss the stake that people would type: of 1.19 and 1.20 that win the same, it is 1.20. */
function calculateToWager(toWin: number, decimalOdds: number): number {
  const profit = new Decimal(decimalOdds).minus(1);
  const wager = new Decimal(toWin).div(profit).toDecimalPlaces(2, Decimal.ROUND_HALF_UP);
  const lastDigit = wager.toFixed(2).slice(-1);
  const rounder = lastDigit === '9' ? wager.plus(0.01) : lastDigit === '1' ? wager.minus(0.01) : wager;
  const winsTheSame = rounder.times(profit).toDecimalPlaces(2, Decimal.ROUND_HALF_UP).equals(toWin);
  return (winsTheSame ? rounder : wager).toNumber();
}

/** What a bet allows and pays, with the boost that is applied to it. */
export function getTermsOf(bet: BetCombination) {
  const { betMinStake = BET_MIN_STAKE_FALLBACK, betMaxStake = Infinity, betMaxPayout } = bet;
  const edgeOffer = findAppliedOffer(bet);
  return {
    // The narrower limit holds.
    stakeLimits: { minStake: betMinStake, maxStake: Math.min(betMaxStake, edgeOffer?.edgeMaxStake ?? Infinity) },
    maxPayout: betMaxPayout,
    decimalOdds: getTrueDecimalOddsOf(bet.winAvgOdds),
    boostedOdds: getTrueDecimalOddsOf(edgeOffer?.edgePrice),
    findWager: calculateToWager,
  };
}
