import { dequal } from 'dequal';
import { RunnerFailureCode } from '#/services/documents/betting';
import { getTrueDecimalOddsOf, type OddsRecord } from '#/services/documents/odds';
import { getRunnerId } from '#/store/core/getRunnerId';
import { BET_MAX_STAKE_FALLBACK, BET_MIN_STAKE_FALLBACK } from '#/store/maths/betInput';
import { type PricedSingle, SingleBetslipDataType } from '#/store/prices/priceCases';
import type { BetLeg, ImpliedBet, Selection } from '../betslipTypes';
import { emptyEntryValue, INITIAL_ENTRY_VALUE } from '../entries/betEntryValueUpdater';
import { validateSelectedReward } from '../betRewards/betReward';
import { carryEntry } from './carryEntry';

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
    entryValue: INITIAL_ENTRY_VALUE,
    includeInTeaser: true,
    includeInRoundRobin: true,
    offers: undefined,
    rewardData: { rewards: {} },
  };
}

/** The price, the limits and the rewards are the answer's; what the customer did stays. */
function refreshSingle(single: Selection, { bet, winAvgOdds }: PricedStraight): Selection {
  const { selectedReward, selectedRewardLeg } = single.rewardData;
  const { rewards } = bet.rewardData;
  const refreshed: Selection = {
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
    pitcherOptions: bet.pitcherOptions,
    rewardData: { ...bet.rewardData, ...validateSelectedReward(rewards, selectedReward, selectedRewardLeg) },
  };
  if (dequal(refreshed, single)) return single;
  return { ...refreshed, entryValue: carryEntry(single, refreshed, getTrueDecimalOddsOf(winAvgOdds)) };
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
    if (refreshed !== single) changes[single.id] = refreshed;
  }
  // All bets are placed or none: one that the customer's country may not have would keep the others from being placed.
  const findBlocked = getImplyBetDataFailures(singles);
  for (const single of Object.values(selections)) {
    if (single.entryValue.WAGER?.decimal === undefined || !findBlocked(single.id)) continue;
    changes[single.id] = { ...single, entryValue: emptyEntryValue(single.entryValue) };
  }
  return Object.keys(changes).length > 0 ? { ...selections, ...changes } : selections;
}

/** Finds the refusal of a single that the customer's country may not bet on. */
export function getImplyBetDataFailures(singles: readonly PricedSingle[]) {
  const blocked = singles.flatMap((single) =>
    single.key === SingleBetslipDataType.FailedRunnerStatusUpdate &&
    single.failureCode === RunnerFailureCode.SELECTION_BLOCKED_FOR_USER_COUNTRY
      ? single
      : [],
  );
  return (marketSelectionId: string) => blocked.find((single) => getRunnerId(single) === marketSelectionId);
}
