/*
 * Picks out the wallets that hold a bonus bet or a sweepstake entry and turns them into rewards by
 * wallet id. A wallet must first be applicable to the bet and, if marked for members, meet an
 * enabled membership; the predicates then decide its kind, and a wallet of neither kind is
 * dropped.
 */
import { KRTWalletType } from '#/services/documents/betting';
import type { WalletId, WalletOnWire } from '#/services/documents/implyBets';
import { hasRewardPrefix, SWEEPSTAKE_AMOUNT } from '#/services/documents/rewardMarkers';
import type { Reward } from '#/rewards/model/rewardKinds';
import { Currency } from '#/store/session/sessionReducer';
import { describeReward } from './rewardLabels';

/**
 * A missing redeemable is not enough: it has to be exactly false.
 */
const holdsReward = (wallet: WalletOnWire | undefined) =>
  wallet?.type === KRTWalletType.BONUS_CASH && wallet.redeemable === false;

/**
 * Either sign of a sweepstake, the amount or the label, rules a bonus bet out, while a sweepstake
 * needs both. A wallet with just one of them is therefore neither.
 */
export const isBonusBet = (wallet: WalletOnWire | undefined) =>
  holdsReward(wallet) && wallet?.amount !== SWEEPSTAKE_AMOUNT && !hasRewardPrefix(wallet?.label, 'SWEEPSTAKE');

export const isSweepstake = (wallet: WalletOnWire | undefined) =>
  holdsReward(wallet) && wallet?.amount === SWEEPSTAKE_AMOUNT && hasRewardPrefix(wallet.label, 'SWEEPSTAKE');

export const mapWallets = (wallets: readonly WalletOnWire[]): Record<string, WalletOnWire> =>
  Object.fromEntries(wallets.map((wallet) => [wallet.walletId, wallet]));

/** The rewards among the wallets that can pay for a bet. Stakes are in dollars. */
export function walletsMapper(
  wallets: readonly WalletOnWire[] = [],
  sweepstakeEnabled: boolean,
  betMinStake = 0,
  betMaxStake = Infinity,
  applicableWallets: readonly WalletId[] = [],
  qvProEnabled = false,
  isExclusiveFrameworkOn = false,
) {
  // Ids can be numbers or text, so both sides are compared as text: 7 matches "7".
  const applicableIds = applicableWallets.map(String);
  const bonusBetRewards: Record<string, Reward> = {};
  const sweepstakeRewards: Record<string, Reward> = {};
  for (const wallet of wallets) {
    const { walletId, label, minStake = 0, expirationDate } = wallet;
    if (!applicableIds.includes(String(walletId))) continue;
    if (!qvProEnabled && hasRewardPrefix(label, 'QVPRO')) continue;
    const common = { id: walletId, numberOfTokens: 1 };
    if (isBonusBet(wallet)) {
      // The bet can't take as much as the wallet demands. Equal limits still pass: a minimum of 5
      // fits a maximum of 5.
      if (minStake > betMaxStake) continue;
      bonusBetRewards[walletId] = {
        ...common,
        ...describeReward(label, expirationDate, isExclusiveFrameworkOn),
        type: 'BONUS_BET',
        balance: wallet.amount ?? 0,
        currency: Currency.USD,
        restrictions: { minStake: Math.max(minStake, betMinStake) },
      };
    } else if (sweepstakeEnabled && isSweepstake(wallet)) {
      // Unlike a bonus bet, it keeps the wallet's own minimum stake, and the limits of the bet
      // play no part.
      sweepstakeRewards[walletId] = {
        ...common,
        ...describeReward(label, expirationDate ?? '', isExclusiveFrameworkOn),
        type: 'SWEEPSTAKE',
        restrictions: { minStake: wallet.minStake },
      };
    }
  }
  return { bonusBetRewards, sweepstakeRewards };
}
