import { Multivariant } from '#/config/flags/multivariant';
import { KRTWalletType } from './betting';
import { OperationType } from './myBetVocabulary';
import { SWEEPSTAKE_AMOUNT } from './rewardMarkers';

/** The share of one wallet in an operation, in dollars. */
export interface MyBetWallet {
  amount?: number;
  /** What can't be paid out: set for the money of a bonus bet. */
  nonRedeemableAmount?: number;
  type?: string;
}

/** One movement of money behind a bet. */
export interface OperationInfo {
  wallets: MyBetWallet[];
  operationType?: string;
}

type Operations = readonly OperationInfo[];

const valueMatchesSweepstakeTokenAmount = (value: number | undefined) => value === SWEEPSTAKE_AMOUNT;

type PayingWallet = Pick<MyBetWallet, 'type' | 'nonRedeemableAmount'>;

const isBonusCash = ({ type }: PayingWallet) => type === KRTWalletType.BONUS_CASH;

/** Bonus cash that can't be paid out is a bonus bet, the rest bonus funds. Both may have paid for the same bet. */
export const isBonusBet = (wallet: PayingWallet) => isBonusCash(wallet) && Boolean(wallet.nonRedeemableAmount);
export const isBonusFunds = (wallet: PayingWallet) => isBonusCash(wallet) && !wallet.nonRedeemableAmount;

export const getFirstBonusBet = (wallets: readonly MyBetWallet[] | undefined) => wallets?.find(isBonusBet);

const walletsOfPlacement = (operations: Operations) =>
  operations.find(({ operationType }) => operationType === OperationType.PLACEMENT)?.wallets ?? [];

/** The bonus funds in a bet. */
export const getBonusAmount = (operations: Operations): number =>
  walletsOfPlacement(operations).find(isBonusFunds)?.amount ?? 0;

/** The bonus bet in a bet. */
export const getBonusBetAmount = (operations: Operations): number =>
  getFirstBonusBet(walletsOfPlacement(operations))?.amount ?? 0;

/** Whether the bet was an entry for a sweepstake. */
export const getSweepstakeTokenUsed = (operations: Operations): boolean =>
  Boolean(QVFeatureFlags.get(Multivariant.FEZZA_SWEEP)) &&
  walletsOfPlacement(operations).some(
    (wallet) => isBonusCash(wallet) && valueMatchesSweepstakeTokenAmount(wallet.amount),
  );
