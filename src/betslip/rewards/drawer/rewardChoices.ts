/*
 * Lists what can be picked in sections, where an early win counts once for each leg it can be for.
 * Grouping comes first and the split into legs second, so the choices of one reward stay next to
 * each other in its section.
 */
import { getRunnerId } from '#/store/core/getRunnerId';
import type { RewardItem } from '#/rewards/model/betRewardSelectors';
import type { BetLeg } from '../../model/betslipTypes';

export interface RewardChoice {
  key: string;
  reward: RewardItem;
  /** Of an early win: it is for one leg of the bet. */
  leg?: BetLeg;
  isChosen: boolean;
}

export interface RewardSection {
  key: string;
  choices: RewardChoice[];
}

function listChoices(reward: RewardItem): RewardChoice[] {
  const legs = reward.type === 'EARLY_WIN' ? reward.eligibleRunners : undefined;
  // An early win without eligible legs still gives one choice, with no leg attached.
  if (!legs?.length) return [{ key: String(reward.id), reward, isChosen: reward.isSelected }];
  return legs.map((leg) => {
    const runnerId = getRunnerId(leg);
    // The reward being selected isn't enough: with two legs and the second one selected, just the
    // second is marked.
    const isChosen = reward.isSelected && reward.selectedRunnerId === runnerId;
    return { key: `${reward.id}-${runnerId}`, reward, leg, isChosen };
  });
}

/** The rewards by kind, adaptive tokens by their group and before all others. */
export function getMappedSections(rewardsByType: Partial<Record<string, RewardItem[]>>): RewardSection[] {
  const groups = new Map<string, RewardItem[]>();
  const { ADAPTIVE = [], ...others } = rewardsByType;
  for (const token of ADAPTIVE) {
    const title = (token.type === 'ADAPTIVE' && token.content?.group?.title) || '';
    groups.set(title, [...(groups.get(title) ?? []), token]);
  }
  return [...groups, ...Object.entries(others)].flatMap(([key, rewards]) =>
    rewards?.length ? [{ key, choices: rewards.flatMap(listChoices) }] : [],
  );
}
