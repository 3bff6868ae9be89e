/*
 * Turns rewards filed by kind into a flat list of sections, leaving out kinds with nothing in
 * them.
 */
import type { RewardItem } from '#/rewards/model/betRewardSelectors';

interface RewardSection {
  key: string;
  data: [RewardItem, ...RewardItem[]];
}

/** The rewards by kind, adaptive tokens by their group and before all others. */
export function getMappedSections(rewardsByType: Partial<Record<string, RewardItem[]>>): RewardSection[] {
  const { ADAPTIVE = [], ...others } = rewardsByType;
  const groups = new Map<string, RewardItem[]>();
  for (const token of ADAPTIVE) {
    const title = (token.type === 'ADAPTIVE' && token.content?.group?.title) || '';
    // A map keeps the order of first insertion, so tokens of groups A, B, A give section A with
    // two tokens, then B.
    groups.set(title, [...(groups.get(title) ?? []), token]);
  }
  return [...groups, ...Object.entries(others)].flatMap(([key, rewards]): RewardSection[] => {
    const [first, ...rest] = rewards ?? [];
    return first ? [{ key, data: [first, ...rest] }] : [];
  });
}
