import type { EdgeOfferOnWire, WalletOnWire } from '#/services/documents/implyBets';
import type { BetRewardData } from '#/store/rewards/selectedReward';

export interface RewardSources {
  wallets: readonly WalletOnWire[];
  sweepstakeEnabled: boolean;
  qvProEnabled?: boolean;
  adaptiveTokenEnabled?: boolean;
  /** By token id, with the price that each gives the bet. */
  tokens?: Readonly<Record<string, EdgeOfferOnWire>>;
  applicableWallets?: readonly string[];
  applicableRewards?: readonly object[];
  betMinStake?: number;
  betMaxStake?: number;
}

/** The rewards that a bet can take. */
export function mapRewardData(_sources: RewardSources): BetRewardData {
  return { rewards: {} };
}
