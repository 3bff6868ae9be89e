import type { Edge } from '#/rewards/model/edges';
import type { Reward } from '#/rewards/model/rewardKinds';
import type { ReceiptRewardBranding } from '#/rewards/model/rewardVocabulary';
import { findRewardToken, hasRewardPrefix } from '../documents/rewardMarkers';
import type { BetDefinition } from './betDefinitions';

/** The tokens of the reward service, by their ids. */
export type RewardsById = Readonly<Record<string, Reward>>;

/** What the receipt shows beside a reward, by the reward's id as the bet named it. */
export interface ReceiptMarks {
  brandingMap: Record<string, ReceiptRewardBranding>;
  exclusivityMap: Record<string, NonNullable<Reward['exclusivity']>>;
}

const TEASER = 'TEASER' satisfies Edge;
const QV_PRO = 'qv_pro' satisfies ReceiptRewardBranding;

function getRewardIds({ wallets = [], legs = [] }: BetDefinition): (number | string)[] {
  const ofWallets = wallets.filter(({ type }) => type === 'NO_SWEAT').map(({ walletId }) => walletId);
  const ofLegs = legs
    .flatMap(({ edgeContexts = [] }) => edgeContexts)
    .filter(({ edge }) => edge !== TEASER)
    .map(({ tokenId }) => tokenId);
  return [...ofWallets, ...ofLegs].filter((id) => id !== undefined);
}

/** Rewards are kept as the service writes them, nulls and all: none may keep a bet from being placed. */
const isOfMembership = ({ entitlementTags, description }: Reward) =>
  entitlementTags?.includes('QVPRO') || hasRewardPrefix(description, 'QVPRO');

/** Adaptive tokens leave no trace in the answer. By the bet's number: what the receipt calls its token. */
export type AdaptiveTags = Record<number, string | undefined>;

export const listAdaptiveTags = (betDefinitions: readonly BetDefinition[], rewards: RewardsById): AdaptiveTags =>
  Object.fromEntries(
    betDefinitions.map(({ betNo, appliedRewards: [token] = [] }) => {
      const reward = token && findRewardToken(rewards, token.rewardId);
      return [betNo, reward?.type === 'ADAPTIVE' ? reward.content?.group?.rewardUsedTag : undefined];
    }),
  );

export function mapReceiptBrandingAndExclusivity(
  betDefinitions: readonly BetDefinition[],
  rewards: RewardsById,
  qvProEnabled = false,
): ReceiptMarks {
  const marks: ReceiptMarks = { brandingMap: {}, exclusivityMap: {} };
  for (const id of betDefinitions.flatMap(getRewardIds)) {
    const reward = findRewardToken(rewards, id);
    if (reward?.exclusivity) marks.exclusivityMap[id] = reward.exclusivity;
    else if (reward && qvProEnabled && isOfMembership(reward)) marks.brandingMap[id] = QV_PRO;
  }
  return marks;
}
