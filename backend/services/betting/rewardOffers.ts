import type { EdgeOfferOnWire, WalletOnWire } from '#/services/documents/implyBets';
import { Edge } from '#/rewards/model/edges';
import type { Customer, Reward } from '../../world/book/bookTypes.ts';
import { toBetOdds } from './betOdds.ts';

const toDate = (time: number) => new Date(time).toISOString();

/** The customer's money, and each bonus bet as a wallet of its own. */
export function listWallets({ wallets, rewards }: Customer, isValid: (reward: Reward) => boolean): WalletOnWire[] {
  const bonusBets = rewards.filter((reward) => reward.kind === 'BONUS_BET' && isValid(reward));
  return [
    { walletId: 'DEPOSITS', type: 'DEPOSITS', redeemable: true, amount: wallets.deposit / 100 },
    { walletId: 'WINNINGS', type: 'WINNINGS', redeemable: true, amount: wallets.winnings / 100 },
    { walletId: 'BONUS', type: 'BONUS_CASH', redeemable: true, amount: wallets.bonus / 100, label: 'Bonus Funds' },
    ...bonusBets.map(({ rewardId, amount = 0, expiresAt }) => ({
      walletId: String(rewardId),
      type: 'BONUS_CASH',
      redeemable: false,
      amount: amount / 100,
      label: 'Any sport',
      expirationDate: toDate(expiresAt),
    })),
  ];
}

function toOffer({ kind, rewardId, percent, amount, expiresAt }: Reward): EdgeOfferOnWire[] {
  const token = { tokenId: rewardId, expirationDate: toDate(expiresAt) };
  if (kind === 'PROFIT_BOOST') {
    return [{ ...token, edge: Edge.PRICE_BOOST, description: 'Any sport', generosity: percent }];
  }
  if (kind !== 'NO_SWEAT') return [];
  const stake = (amount ?? 0) / 100;
  return [{ ...token, edge: Edge.MONEY_BACK, description: `Up to $${stake}`, edgeMaxStake: stake }];
}

/** The tokens that a bet of one line can take. */
export const listTokens = ({ rewards }: Customer, isValid: (reward: Reward) => boolean): EdgeOfferOnWire[] =>
  rewards.filter(isValid).flatMap(toOffer);

export const boostOdds = (decimalOdds: number, percent = 0) => 1 + (decimalOdds - 1) * (1 + percent / 100);

export const priceOffer = (offer: EdgeOfferOnWire, decimalOdds: number): EdgeOfferOnWire =>
  offer.edge === Edge.PRICE_BOOST
    ? { ...offer, edgePrice: toBetOdds(boostOdds(decimalOdds, offer.generosity)) }
    : offer;
