import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import type { RewardUsed } from '#/services/betting/rewardUsed';
import { BetModifier } from '#/services/documents/betting';
import type { OddsDisplayType } from '#/store/maths/displayOdds';
import { isSameRunner } from '../bets/runners';
import { buildOddsDetails } from './oddsDetails';
import { type Receipt, Row, type StraightSimpleRow, type TeaserSimpleRow } from './receiptModel';
import { isBoostedRewardUsedInBetReceipt } from './rewardsUsed';

type Leg = NonNullable<PlaceBetResult['legs']>[number];

export const getLegRunner = (leg: Leg | undefined) => leg?.leg.betRunners?.[0]?.runner;
export const getSelectedPitcher = (leg: Leg | undefined) => leg?.leg.options?.[0]?.name;
/** Of a teaser: the points by which its lines have moved. */
export const getLegEdgeContext = (leg: Leg | undefined) => leg?.leg.edgeContexts?.[0];

/** Marks the leg that an early-win token was for. */
export function getBetLegRewardIconBetReceipt(
  marketId: string | undefined,
  selectionId: number | undefined,
  rewardUsed: RewardUsed | undefined,
): 'EARLY_WIN' | undefined {
  const runner = rewardUsed?.type === 'EARLY_WIN' ? rewardUsed.betReceiptRunner : undefined;
  return runner && isSameRunner(runner, { marketId, selectionId }) ? 'EARLY_WIN' : undefined;
}

interface StraightSimple extends Pick<StraightSimpleRow, 'placeBetSelectedPitcher' | 'rewardUsed' | 'legRewardUsed'> {
  leg: Leg | undefined;
  placeBetResult: PlaceBetResult;
  currentOddsDisplayType: OddsDisplayType | undefined;
  /** Decides which price is shown; none without it. */
  type?: Receipt | Row;
}

export function betRowStraightSimpleGenerator({
  leg,
  placeBetResult,
  currentOddsDisplayType,
  type,
  rewardUsed,
  ...marks
}: StraightSimple): StraightSimpleRow {
  const isBoosted = isBoostedRewardUsedInBetReceipt(rewardUsed);
  return {
    type: Row.StraightSimple,
    runner: getLegRunner(leg),
    oddsDetails: buildOddsDetails(placeBetResult, currentOddsDisplayType, type, isBoosted),
    rewardUsed,
    ...marks,
  };
}

/** The legs of the one bet that was placed. Its money stands above them. */
export function buildBetRowSingleParlayOrTeaser(
  placeBetResult: PlaceBetResult,
  currentOddsDisplayType: OddsDisplayType | undefined,
): (StraightSimpleRow | TeaserSimpleRow)[] {
  const { legs = [], betModifiers, rewardUsed } = placeBetResult;
  if (betModifiers?.includes(BetModifier.TEASER)) {
    return legs.map((leg) => ({
      type: Row.TeaserSimple,
      runner: getLegRunner(leg),
      edgeContext: getLegEdgeContext(leg),
    }));
  }
  return legs.map((leg) => {
    const { marketId, selectionId } = getLegRunner(leg) ?? {};
    return betRowStraightSimpleGenerator({
      leg,
      placeBetResult,
      placeBetSelectedPitcher: getSelectedPitcher(leg),
      currentOddsDisplayType,
      legRewardUsed: getBetLegRewardIconBetReceipt(marketId, selectionId, rewardUsed),
    });
  });
}
