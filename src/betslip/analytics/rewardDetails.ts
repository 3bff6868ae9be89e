import type { RewardsState } from '#/rewards/model/rewardsSlice';
import { BetStateId } from '#/store/maths/betInput';
import { isAdaptiveTokenReward, type Reward } from '#/rewards/model/rewardKinds';
import {
  type BetRewardData,
  type BetRewardType,
  getSelectedBetReward,
  rewardLists,
} from '#/rewards/model/selectedReward';

type RestrictionMappings = Partial<RewardsState['rewardRestrictionMappings']>;

/** The reward of a bet, as analytics report it. */
interface TokenDetails {
  rewardId?: string;
  rewardType?: string;
  rewardAmount?: string;
  tokenized?: 'true';
  rewardLevel?: string;
  rewardsAvailable?: string;
}

const betTypeLabels: Readonly<Record<string, string | undefined>> = {
  [BetStateId.PARLAY]: 'parlay',
  [BetStateId.SINGLE]: 'single',
  [BetStateId.ROUND_ROBIN]: 'round_robin',
  [BetStateId.SAME_GAME]: 'sgp',
  [BetStateId.TEASER]: 'teaser',
  [BetStateId.SAME_GAME_MULTIPLE]: 'sgp_plus',
};
/** The kind of bet that a reward is for, in reports. */
export const getBetTypeLabel = (betStateId: string) => betTypeLabels[betStateId];

/** Where an event names all kinds that a bet could have, they stand in this order. */
const eventLabels: Readonly<Record<BetRewardType, string>> = {
  NO_SWEAT: 'no_sweat_token',
  PROFIT_BOOST: 'profit_boost_token',
  LIVE_PROFIT_BOOST: 'live_profit_boost_token',
  BONUS_BET: 'bonus_bet',
  SWEEPSTAKE: '',
  EARLY_WIN: 'early_win_token',
  BOOST_BUILDER: 'boost_builder_token',
  ADAPTIVE: 'adaptive_token',
};
const reportedTypes = Object.keys(eventLabels) as BetRewardType[];

export const getEventLabel = (type: Reward['type'] | undefined) =>
  type && type !== 'BET_BACK' ? eventLabels[type] : '';

/** An adaptive token goes by the name of its group. */
export const getRewardTypeForAnalytics = (reward: Reward | undefined): string | undefined =>
  (isAdaptiveTokenReward(reward) && reward.content?.group?.title) || reward?.type;

/** Tokens of one kind share an id; what follows the "#" counts them. */
export const getCleanTokenId = (tokenId: string) => tokenId.replace(/#.*/s, '');

// The narrowest restriction decides.
const rewardLevels = [
  ['events', 'event'],
  ['competitions', 'competition'],
  ['markets', 'market'],
  ['eventTypes', 'sport'],
] as const;

/** What the token is restricted to. */
export function getEdgeTokenRewardLevel(tokenId: string | undefined, mappings: RestrictionMappings | undefined) {
  if (!tokenId) return 'generic';
  const id = getCleanTokenId(tokenId);
  const level = rewardLevels.find(([key]) =>
    Object.values(mappings?.[key] ?? {}).some((ids) => ids.some((restricted) => String(restricted) === id)),
  );
  return level?.[1] ?? 'generic';
}

const getRewardsAvailable = (rewardData: BetRewardData | undefined) =>
  reportedTypes.filter((type) => rewardData?.[rewardLists[type]]?.length).join(':');

function getRewardAmount(reward: Reward): string {
  switch (reward.type) {
    case 'PROFIT_BOOST':
    case 'LIVE_PROFIT_BOOST':
    case 'BOOST_BUILDER':
      return `${reward.generosity}pc`;
    case 'BONUS_BET':
      return String(reward.balance);
    case 'NO_SWEAT':
      return String(reward.restrictions?.maxStake ?? '');
    case 'SWEEPSTAKE':
      return '1';
    case 'EARLY_WIN':
    case 'BET_BACK':
    case 'ADAPTIVE':
      return '';
  }
}

/** The reward applied to the bet, and the kinds of rewards that it could have had. */
export function getTokenDetails(
  bet: { rewardData?: BetRewardData } | undefined,
  mappings: RestrictionMappings | undefined,
): TokenDetails {
  if (!bet) return {};
  const rewardsAvailable = getRewardsAvailable(bet.rewardData);
  const reward = getSelectedBetReward(bet);
  const rewardType = getRewardTypeForAnalytics(reward);
  if (!reward || !rewardType) return { rewardsAvailable };
  const rewardId = String(reward.id);
  return {
    rewardId,
    rewardType,
    rewardAmount: getRewardAmount(reward),
    tokenized: 'true',
    rewardLevel: getEdgeTokenRewardLevel(rewardId, mappings),
    rewardsAvailable,
  };
}
