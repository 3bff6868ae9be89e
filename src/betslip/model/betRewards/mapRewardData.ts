/*
 * Gathers what a bet can be paid or boosted with from three sources: tokens, applicable rewards
 * and wallets. Each source has its own mapper, which filters and groups by kind; the groups are
 * then merged into one map of rewards by id, plus a list of ids for each kind that has any,
 * soonest expiry first. The feature flags are read on each call, so a change shows at the next
 * mapping.
 */
import { Flag } from '#/config/flags/flag';
import type { Reward } from '#/rewards/model/rewardKinds';
import type { BetRewardData, RewardListName } from '#/rewards/model/selectedReward';
import type { ApplicableRewardOnWire, EdgeOfferOnWire, WalletId, WalletOnWire } from '#/services/documents/implyBets';
import { applicableRewardsMapper } from './applicableRewardsMapper';
import { tokenMapper } from './tokenMapper';
import { walletsMapper } from './walletsMapper';

type RewardGroups = Record<RewardListName, Readonly<Record<string, Reward>>>;

/** What never expires comes last. */
function getExpiryTime({ expiry = '' }: Reward): number {
  const time = Date.parse(expiry);
  // Being finite, it lets two rewards without a date subtract to 0 and keep their order.
  return Number.isNaN(time) ? Number.MAX_SAFE_INTEGER : time;
}

function sortSupportedRewardsByExpiry(groups: RewardGroups): BetRewardData {
  // An empty kind gets no list, so a bet without rewards ends as just an empty rewards map.
  const filled = Object.entries(groups).filter(([, group]) => Object.keys(group).length > 0);
  const lists = filled.map(([name, group]) => {
    const entries = Object.entries(group);
    entries.sort(([, first], [, second]) => getExpiryTime(first) - getExpiryTime(second));
    return [name, entries.map(([id]) => id)] as const;
  });
  // The kinds share one map, so an id has to be unique across them: a later kind would replace the
  // reward of an earlier one.
  const rewards = Object.fromEntries(filled.flatMap(([, group]) => Object.entries(group)));
  return { rewards, ...Object.fromEntries(lists) };
}

export interface RewardSources {
  wallets: readonly WalletOnWire[];
  sweepstakeEnabled: boolean;
  qvProEnabled?: boolean;
  /** By token id, with the price that each gives the bet. */
  tokens?: Readonly<Record<string, EdgeOfferOnWire>>;
  /**
   * Left out, it counts as empty, and then no wallet becomes a reward.
   */
  applicableWallets?: readonly WalletId[];
  applicableRewards?: readonly ApplicableRewardOnWire[];
  /**
   * Without limits the wallets are measured against 0 and Infinity, which exclude none.
   */
  betMinStake?: number;
  betMaxStake?: number;
}

/** The rewards that a bet can take. */
export function mapRewardData({
  wallets,
  sweepstakeEnabled,
  tokens = {},
  qvProEnabled = false,
  applicableWallets,
  applicableRewards,
  betMinStake,
  betMaxStake,
}: RewardSources): BetRewardData {
  const adaptiveTokenEnabled = QVFeatureFlags.get(Flag.VESKO_ENABLE_ADAPTIVE_TOKEN);
  // The flag alone is not enough: without the membership the rewards keep their entitlement tags.
  const isExclusiveFrameworkOn =
    qvProEnabled && QVFeatureFlags.get(Flag.VESKO_ENABLE_EXCLUSIVE_REWARD_FRAMEWORK_QV_PRO);

  const ofTokens = tokenMapper(tokens, qvProEnabled, isExclusiveFrameworkOn);
  const { adaptiveTokenRewards } = applicableRewardsMapper(
    applicableRewards,
    qvProEnabled,
    adaptiveTokenEnabled,
    isExclusiveFrameworkOn,
  );
  const { bonusBetRewards, sweepstakeRewards } = walletsMapper(
    wallets,
    sweepstakeEnabled,
    betMinStake,
    betMaxStake,
    applicableWallets,
    qvProEnabled,
    isExclusiveFrameworkOn,
  );
  return sortSupportedRewardsByExpiry({
    profitBoosts: ofTokens.profitBoostRewards,
    liveProfitBoosts: ofTokens.liveProfitBoostRewards,
    noSweatTokens: ofTokens.noSweatTokenRewards,
    bonusBets: bonusBetRewards,
    sweepstakes: sweepstakeRewards,
    earlyWins: ofTokens.earlyWinTokenRewards,
    boostBuilders: ofTokens.boostBuilderTokenRewards,
    adaptiveTokens: adaptiveTokenRewards,
  });
}
