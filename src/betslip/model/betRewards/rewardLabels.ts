import {
  ALL_REWARD_DESCRIPTION_PREFIXES,
  hasRewardPrefix,
  type RewardPrefix,
} from '#/services/documents/rewardMarkers';
import { EntitlementTag, type RewardExclusivity } from '#/rewards/model/rewardKinds';

/** The longest goes first, so that none leaves half of another behind. */
export const removeIndicators = (text: string, ...indicators: readonly string[]) =>
  indicators
    .toSorted((first, second) => second.length - first.length)
    .reduce((rest, indicator) => rest.replace(indicator, ''), text);

const exclusiveGroups: readonly (RewardPrefix & keyof typeof EntitlementTag)[] = ['QVPRO', 'VIP', 'VELMORA'];

export function determineExclusivityContent(label: string | undefined): RewardExclusivity | undefined {
  const group = exclusiveGroups.find((prefix) => hasRewardPrefix(label, prefix));
  return group && { tag: EntitlementTag[group] };
}

/** The exclusivity content takes the place of the tags. */
export function determineEntitlementTags(
  label: string | undefined,
  isExclusiveFrameworkOn: boolean,
): EntitlementTag[] | undefined {
  if (isExclusiveFrameworkOn) return undefined;
  return hasRewardPrefix(label, 'QVPRO') ? [EntitlementTag.QVPRO] : [];
}

/** What the label says of a reward of any kind. Those of the paid membership last as long as it does. */
export function describeReward(label = '', expirationDate: string | undefined, isExclusiveFrameworkOn: boolean) {
  const exclusivity = determineExclusivityContent(label);
  return {
    description: removeIndicators(label, ...ALL_REWARD_DESCRIPTION_PREFIXES),
    expiry: exclusivity?.tag === EntitlementTag.QVPRO ? undefined : expirationDate,
    entitlementTags: determineEntitlementTags(label, isExclusiveFrameworkOn),
    exclusivity,
  };
}
