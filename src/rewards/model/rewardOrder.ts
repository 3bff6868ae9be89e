import { createSelector } from '@reduxjs/toolkit';
import { getRewardBaseId } from '#/services/documents/rewardMarkers';
import { selectAllRewardTokens } from './betRewardSelectors';
import { hasEntitlementTags } from './edges';
import { EntitlementTag, isGenerosityXSellWallet, type Reward, type RewardOrXSellWallet } from './rewardKinds';

const expiryOf = ({ expiry }: Reward) => (expiry ? Date.parse(expiry) : Infinity);

/** What ends first stands first. */
export const orderRewardTokens = (rewards: readonly Reward[]) =>
  rewards.toSorted((first, second) => {
    const [one, other] = [expiryOf(first), expiryOf(second)];
    return one === other ? 0 : one - other;
  });

export const isQvProReward = ({ entitlementTags }: Pick<Reward, 'entitlementTags'>) =>
  hasEntitlementTags(entitlementTags, [EntitlementTag.QVPRO]);
const isExclusive = (reward: Reward) => isQvProReward(reward) || Boolean(reward.exclusivity);

/** Bonus money for other products is for everybody. */
export const isRewardOrXSellQvPro = (reward: RewardOrXSellWallet) =>
  !isGenerosityXSellWallet(reward) && isQvProReward(reward);

/** The customer's rewards as they are listed. While there is a membership, what is for its members stands first. */
export const selectSortedRewardTokens = createSelector(
  [selectAllRewardTokens, (_state: object, hasMembership: boolean) => hasMembership],
  (rewards, hasMembership) =>
    hasMembership
      ? [
          ...orderRewardTokens(rewards.filter(isExclusive)),
          ...orderRewardTokens(rewards.filter((reward) => !isExclusive(reward))),
        ]
      : orderRewardTokens(rewards),
);

export const withRewardIds = (rewards: readonly Reward[], ids: readonly (number | string)[]) => {
  const wanted = new Set(ids.map(getRewardBaseId));
  return rewards.filter(({ id }) => wanted.has(getRewardBaseId(id)));
};
