import { Flag } from '#/config/flags/flag';
import { BetTypeShort } from './betting';
import { getBonusBetAmount, getSweepstakeTokenUsed, type OperationInfo } from './betOperations';
import { MyBetResult } from './myBetVocabulary';

/** The reward that a placed bet used. Amounts are in dollars. */
export interface AppliedReward {
  type: string;
  balance?: number;
  /** Of a boost, in percent. */
  generosity?: number;
  bonusBetBalancePayout?: number;
  /** Of a reward that the service draws itself. */
  iconUrl?: string;
  rewardUsedTag?: string;
  /** Of an early win: the lead that wins the leg. */
  offset?: number;
  myBetLegNumber?: number;
  hasTokenLegTriggered?: boolean;
  betIsSettled?: boolean;
  betResult?: string;
}

export interface BetFeatures {
  betBackReward?: { tokenPayout?: number } | null;
  moneyBackReward?: object | null;
  earlyWinReward?: { offset?: number; legNumber?: number; hasTokenLegTriggered?: boolean } | null;
  priceBoost?: { boostType?: string; generosityPercentage?: number } | null;
}

interface RewardedBet {
  features?: BetFeatures | null;
  rewardUsed?: AppliedReward | null;
  operationInfo?: Partial<OperationInfo>[] | null;
  betType?: string;
  result?: string;
  isSettled?: boolean;
}

function getRewardFromFeatures(
  { betBackReward, moneyBackReward, earlyWinReward, priceBoost }: BetFeatures,
  betResult: string | undefined,
  betIsSettled: boolean | undefined,
): AppliedReward | undefined {
  if (betBackReward) return { type: 'BET_BACK', bonusBetBalancePayout: betBackReward.tokenPayout };
  if (moneyBackReward) return { type: 'NO_SWEAT', balance: 0 };
  if (earlyWinReward) {
    const { offset, legNumber, hasTokenLegTriggered } = earlyWinReward;
    return { type: 'EARLY_WIN', offset, myBetLegNumber: legNumber, hasTokenLegTriggered, betIsSettled, betResult };
  }
  if (!priceBoost) return undefined;
  const type = priceBoost.boostType === 'BOOST_BUILDER' ? 'BOOST_BUILDER' : 'PROFIT_BOOST';
  return { type, generosity: priceBoost.generosityPercentage ?? 0 };
}

function getRewardFromOperationInfo(
  operationInfo: readonly Partial<OperationInfo>[],
  betType: string | undefined,
): AppliedReward | undefined {
  const operations = operationInfo.map((operation) => ({ ...operation, wallets: operation.wallets ?? [] }));
  if (betType === BetTypeShort.SGL && getSweepstakeTokenUsed(operations)) return { type: 'SWEEPSTAKE' };
  const balance = getBonusBetAmount(operations);
  return balance ? { type: 'BONUS_BET', balance } : undefined;
}

/** Features speak for themselves, also when they name no reward; only without them do the wallets tell. */
export function getAppliedReward(bet: RewardedBet): AppliedReward | undefined {
  const { features, rewardUsed, operationInfo, betType, result, isSettled } = bet;
  if (QVFeatureFlags.get(Flag.VESKO_ENABLE_MY_BETS_SERVICE_REWARD_MAPPING)) return rewardUsed ?? undefined;
  if (features) return getRewardFromFeatures(features, result, isSettled);
  return operationInfo?.length ? getRewardFromOperationInfo(operationInfo, betType) : undefined;
}

/** The leg was won as soon as its team led by enough, and the bet with it. */
export const betWonViaEarlyWinToken = (appliedReward: AppliedReward | undefined, result: string | undefined): boolean =>
  appliedReward?.type === 'EARLY_WIN' && appliedReward.hasTokenLegTriggered === true && result === MyBetResult.WON;
