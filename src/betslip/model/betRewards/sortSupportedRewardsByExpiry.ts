/*
 * Merges rewards grouped by kind into one map by id, and adds for each kind that isn't empty a
 * list of its ids, soonest expiry first.
 */
import type { Reward } from '#/rewards/model/rewardKinds';
import type { BetRewardData, RewardListName } from '#/rewards/model/selectedReward';

/**
 * Kinds may be left out.
 */
type RewardGroups = Partial<Record<RewardListName, Readonly<Record<string, Reward>>>>;

/** What never expires comes last. */
function getExpiryTime({ expiry = '' }: Reward): number {
  const time = Date.parse(expiry);
  return Number.isNaN(time) ? Number.MAX_SAFE_INTEGER : time;
}

export function sortSupportedRewardsByExpiry(groups: RewardGroups): BetRewardData {
  const filled = Object.entries(groups).filter(([, group]) => Object.keys(group).length > 0);
  const lists = filled.map(([name, group]) => {
    const entries = Object.entries(group);
    // Sorts a fresh array, so the group itself stays as it was; equal times keep their order.
    entries.sort(([, first], [, second]) => getExpiryTime(first) - getExpiryTime(second));
    return [name, entries.map(([id]) => id)] as const;
  });
  const rewards = Object.fromEntries(filled.flatMap(([, group]) => Object.entries(group)));
  return { rewards, ...Object.fromEntries(lists) };
}
