import { dequal } from 'dequal';
import type { OddsRecord } from '#/services/documents/odds';
import { getRunnerId } from '#/store/core/getRunnerId';
import { BET_MAX_STAKE_FALLBACK, BET_MIN_STAKE_FALLBACK } from '#/store/maths/betInput';
import { type PricedSingle, SingleBetslipDataType } from '#/store/prices/priceCases';
import type { BetLeg, ImpliedBet, Selection } from '../betslipTypes';

/** What the pricing service says of a single that can be bet on. */
export interface PricedStraight {
  bet: Omit<ImpliedBet, 'legCombinations'> & { legs: BetLeg[] };
  winAvgOdds?: OddsRecord;
}

/** What a pricing answer says of a selection: its price, or why it has none. */
export type BetslipSingle =
  | (PricedStraight & { key: typeof SingleBetslipDataType.NormalStraightBet })
  | Extract<PricedSingle, { key: typeof SingleBetslipDataType.FailedRunnerStatusUpdate }>;

type RunnerDetails = Pick<Selection, 'id' | 'name' | 'nameAbbr' | 'logo' | 'source'> & { runner: BetLeg };

/** A single before its first price. */
export function getDefaultRunnerDetails({ runner, ...details }: RunnerDetails): Selection {
  return {
    ...details,
    legs: [runner],
    betType: 'SINGLE',
    numLines: 1,
    betMinStake: BET_MIN_STAKE_FALLBACK,
    betMaxStake: BET_MAX_STAKE_FALLBACK,
    betMaxPayout: 1_000_000,
    entryValue: { WAGER: {}, TO_WIN: {} },
    includeInTeaser: true,
    includeInRoundRobin: true,
    offers: undefined,
    rewardData: { rewards: {} },
  };
}

/** The price, the limits and the rewards are the answer's. */
function refreshSingle(single: Selection, { bet, winAvgOdds }: PricedStraight): Selection {
  const { selectedReward, selectedRewardLeg, isRewardLost } = single.rewardData;
  return {
    ...single,
    legs: bet.legs,
    betMinStake: bet.betMinStake ?? single.betMinStake,
    betMaxStake: bet.betMaxStake ?? single.betMaxStake,
    betMaxPayout: bet.betMaxPayout ?? single.betMaxPayout,
    betFee: bet.betFee,
    betReference: bet.betReference,
    hasCashout: bet.hasCashout,
    features: bet.features,
    offers: bet.edgeOffers,
    pricedTrueOdds: winAvgOdds?.trueOdds,
    pitcherOptions: bet.pitcherOptions,
    rewardData: { ...bet.rewardData, selectedReward, selectedRewardLeg, isRewardLost },
  };
}

/** The singles after a pricing answer, the very same map when it says nothing new. */
export function refreshSingles(
  selections: Record<string, Selection>,
  singles: readonly BetslipSingle[],
): Record<string, Selection> {
  const changes: Record<string, Selection> = {};
  for (const priced of singles) {
    if (priced.key !== SingleBetslipDataType.NormalStraightBet) continue;
    const [leg] = priced.bet.legs;
    const single = leg && selections[getRunnerId(leg)];
    if (!single) continue;
    const refreshed = refreshSingle(single, priced);
    if (!dequal(refreshed, single)) changes[single.id] = refreshed;
  }
  return Object.keys(changes).length > 0 ? { ...selections, ...changes } : selections;
}
