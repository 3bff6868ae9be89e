import type { RewardExclusivity, RewardType } from '#/rewards/model/rewardKinds';
import type { ReceiptRewardBranding } from '#/rewards/model/rewardVocabulary';
import { isBonusBet, isBonusFunds } from '../documents/betOperations';
import { SWEEPSTAKE_AMOUNT } from '../documents/rewardMarkers';
import type { BetRunner, EdgeContext } from './betDefinitions';
import type { PlaceBetResult } from './placeBetDocument';
import type { ReceiptMarks } from './receiptBranding';

/** The reward that a placed bet used. */
export interface RewardUsed {
  type: RewardType | 'BONUS_FUNDS';
  /** Of a bonus bet, in dollars. */
  balance?: number;
  /** Of a boost, in percent. */
  generosity?: number;
  /** The leg that the reward belongs to. */
  betReceiptRunner?: BetRunner['runner'];
  branding?: ReceiptRewardBranding;
  exclusivity?: RewardExclusivity;
  /** An adaptive token brings its own words. */
  rewardUsedTag?: string;
}

/** Of the others the wallets tell that have paid; adaptive tokens leave no trace. */
type TypeOnLegs = Exclude<RewardType, 'BONUS_BET' | 'SWEEPSTAKE' | 'ADAPTIVE' | 'BET_BACK'>;
const edgesOfTypes: Readonly<Record<TypeOnLegs, EdgeContext['edge']>> = {
  PROFIT_BOOST: 'PRICE_BOOST',
  LIVE_PROFIT_BOOST: 'LIVE_PRICE_BOOST',
  BOOST_BUILDER: 'BOOST_BUILDER',
  EARLY_WIN: 'EARLY_WIN',
  NO_SWEAT: 'MONEY_BACK',
};
const typesOnLegs = Object.keys(edgesOfTypes) as TypeOnLegs[];

type Placed = Pick<PlaceBetResult, 'betNo' | 'legs' | 'wallets'> & {
  rewardBrandingMap: ReceiptMarks['brandingMap'];
  exclusivityMap: ReceiptMarks['exclusivityMap'];
};

/** A boost or a token shows on the legs, everything else on the wallets that paid. */
export function getRewardUsedInBetReceipt(
  { betNo, legs = [], wallets = [], rewardBrandingMap, exclusivityMap }: Placed,
  liveProfitBoostMap: readonly number[],
): RewardUsed | undefined {
  const marksOf = (id: number | string | undefined) => ({
    ...(id !== undefined && rewardBrandingMap[id] && { branding: rewardBrandingMap[id] }),
    ...(id !== undefined && exclusivityMap[id] && { exclusivity: exclusivityMap[id] }),
  });

  for (const { leg } of legs) {
    for (const { edge, tokenId, generosity } of leg.edgeContexts ?? []) {
      const type = typesOnLegs.find((candidate) => edgesOfTypes[candidate] === edge);
      if (!type) continue;
      const isLive = type === 'PROFIT_BOOST' && liveProfitBoostMap.includes(betNo);
      const runner = leg.betRunners?.[0]?.runner;
      return {
        type: isLive ? 'LIVE_PROFIT_BOOST' : type,
        ...(typeof generosity === 'number' && { generosity }),
        ...(type === 'EARLY_WIN' && runner && { betReceiptRunner: runner }),
        ...marksOf(tokenId),
      };
    }
  }

  const noSweat = wallets.find(({ type }) => type === 'NO_SWEAT');
  if (noSweat) return { type: 'NO_SWEAT', ...marksOf(noSweat.walletId) };
  const { nonRedeemableAmount, walletId } = wallets.find(isBonusBet) ?? {};
  if (nonRedeemableAmount === SWEEPSTAKE_AMOUNT) return { type: 'SWEEPSTAKE', ...marksOf(walletId) };
  if (nonRedeemableAmount) return { type: 'BONUS_BET', balance: nonRedeemableAmount, ...marksOf(walletId) };
  return wallets.some(isBonusFunds) ? { type: 'BONUS_FUNDS' } : undefined;
}
