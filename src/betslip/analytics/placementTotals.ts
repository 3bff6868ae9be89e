import { sumOf, toCents } from '#/analytics/bets/betSummaries';
import type { PlaceBetDocument } from '#/services/betting/placeBetDocument';
import { getUsedBonusBetBalance } from '../model/receipts/rewardsUsed';

interface Placement {
  doc: Pick<PlaceBetDocument, 'results'>;
}

export const calculateTotalBetAmount = ({ doc }: Placement) =>
  toCents(sumOf(doc.results.map(({ totalStake = 0 }) => totalStake)));

export const calculateTotalPotentialWin = ({ doc }: Placement) =>
  toCents(sumOf(doc.results.map(({ totalPotentialWin = 0 }) => totalPotentialWin)));

/** What a dollar on these bets pays if all of them win; nothing without a stake. A bonus bet's own is left out of the win. */
export function calculateTotalOdds(placement: Placement): number | undefined {
  const betAmount = calculateTotalBetAmount(placement);
  const bonusBets = sumOf(placement.doc.results.map(({ rewardUsed }) => getUsedBonusBetBalance(rewardUsed)));
  return betAmount > 0 ? toCents((calculateTotalPotentialWin(placement) + bonusBets) / betAmount) : undefined;
}

export const getBetslipParams = (placement: Placement) => ({
  numberOfBets: placement.doc.results.length,
  totalBetAmount: calculateTotalBetAmount(placement),
  totalOdds: calculateTotalOdds(placement),
  totalPotentialReturn: calculateTotalPotentialWin(placement),
});
