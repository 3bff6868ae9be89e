import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { getRewardBaseId } from '#/services/documents/rewardMarkers';
import type { AmountError } from '#/store/maths/amountLimits';
import { BET_MIN_STAKE_FALLBACK, type BetInputField } from '#/store/maths/betInput';
import type { BetCombination } from '../bets/betIds';
import { calculateToWager } from './calculateToWager';

/** Who has written a field. */
export const EntryValueUpdatedBy = {
  USER: 'USER',
  /** It follows from the other field. */
  SIBLING_INPUT: 'SIBLING_INPUT',
  /** A bonus bet that pays for the bet. */
  REWARD: 'REWARD',
} as const;
export type EntryValueUpdatedBy = (typeof EntryValueUpdatedBy)[keyof typeof EntryValueUpdatedBy];

export interface EntryField {
  /** In dollars. */
  decimal?: number;
  /** As the field shows it. */
  formattedValue: string;
  /** What the same stake wins without the boost. */
  originalPrice?: string;
  error?: AmountError;
  updatedBy: EntryValueUpdatedBy;
}

/** The stake of a bet and what it wins, as things stand. */
export type ObpEntryValue = Readonly<Record<BetInputField, EntryField>>;

/** The boost that is applied to a bet: of its tokens one that is left. */
export function findAppliedOffer(
  { appliedRewardId, edgeOffers = [] }: BetCombination,
  takenTokens?: ReadonlySet<string | number | undefined>,
) {
  if (appliedRewardId === undefined) return undefined;
  const offers = edgeOffers.filter(({ tokenId = '' }) => getRewardBaseId(tokenId) === appliedRewardId);
  return offers.find(({ tokenId }) => !takenTokens?.has(tokenId)) ?? offers[0];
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
