import { Flag } from '#/config/flags/flag';
import type { ApplicableRewardOnWire, EdgeOfferOnWire, WalletId, WalletOnWire } from '#/services/documents/implyBets';
import type { BetRewardData } from '#/rewards/model/selectedReward';
import { applicableRewardsMapper } from './applicableRewardsMapper';
import { sortSupportedRewardsByExpiry } from './sortSupportedRewardsByExpiry';
import { tokenMapper } from './tokenMapper';
import { walletsMapper } from './walletsMapper';

export interface RewardSources {
  wallets: readonly WalletOnWire[];
  sweepstakeEnabled: boolean;
  qvProEnabled?: boolean;
  /** By token id, with the price that each gives the bet. */
  tokens?: Readonly<Record<string, EdgeOfferOnWire>>;
  applicableWallets?: readonly WalletId[];
  applicableRewards?: readonly ApplicableRewardOnWire[];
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
