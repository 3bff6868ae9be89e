import type { ApplicableRewardOnWire, EdgeOfferOnWire, WalletOnWire } from '#/services/documents/implyBets';
import { DESCRIPTION_PREFIXES, SWEEPSTAKE_AMOUNT } from '#/services/documents/rewardMarkers';
import { Edge } from '#/rewards/model/edges';
import type { BetLeg, Customer, Reward } from '../../world/book/bookTypes.ts';
import { boostOf, fitsBet, listEarlyWinParts, worthFor } from '../../world/book/rewardRules.ts';
import { secondChance } from '../offers/gifts.ts';
import { sportName } from '../wire/attachments.ts';
import { toWireOdds } from '../wire/odds.ts';
import { OWN_WALLETS, tokenIdOf } from './rewardIds.ts';

const toDate = (time: number) => new Date(time).toISOString();

/** The customer's money, and each bonus bet as a wallet of its own. */
export function listWallets({ wallets, rewards }: Customer, isValid: (reward: Reward) => boolean): WalletOnWire[] {
  const valid = rewards.filter(isValid);
  const bonusBets = valid.filter(({ kind }) => kind === 'BONUS_BET');
  const entries = valid.filter(({ kind }) => kind === 'SWEEPSTAKE');
  return [
    { walletId: OWN_WALLETS.DEPOSITS, type: 'DEPOSITS', redeemable: true, amount: wallets.deposit / 100 },
    { walletId: OWN_WALLETS.WINNINGS, type: 'WINNINGS', redeemable: true, amount: wallets.winnings / 100 },
    {
      walletId: OWN_WALLETS.BONUS,
      type: 'BONUS_CASH',
      redeemable: true,
      amount: wallets.bonus / 100,
      label: 'Bonus Funds',
    },
    ...bonusBets.map(({ rewardId, amount = 0, expiresAt }) => ({
      walletId: rewardId,
      type: 'BONUS_CASH',
      redeemable: false,
      amount: amount / 100,
      label: 'Any sport',
      expirationDate: toDate(expiresAt),
    })),
    ...entries.map(({ rewardId, expiresAt }) => ({
      walletId: rewardId,
      type: 'BONUS_CASH',
      redeemable: false,
      amount: SWEEPSTAKE_AMOUNT,
      label: `${DESCRIPTION_PREFIXES.SWEEPSTAKE}Sweepstake Entry`,
      expirationDate: toDate(expiresAt),
    })),
  ];
}

const edges: Partial<Record<Reward['kind'], Edge>> = {
  PROFIT_BOOST: Edge.PRICE_BOOST,
  LIVE_PROFIT_BOOST: Edge.PRICE_BOOST,
  BOOST_BUILDER: Edge.BOOST_BUILDER,
  EARLY_WIN: Edge.EARLY_WIN,
  NO_SWEAT: Edge.MONEY_BACK,
} satisfies Record<Exclude<Reward['kind'], 'BONUS_BET' | 'SWEEPSTAKE' | 'BET_BACK' | 'ADAPTIVE'>, Edge>;

/** For what it can be used; the kind of the reward has its own words. */
function describeLimits({ kind, amount = 0, lead, eventTypeId }: Reward): string {
  switch (kind) {
    case 'LIVE_PROFIT_BOOST':
      return 'Live games';
    case 'BOOST_BUILDER':
      return '2+ legs';
    case 'EARLY_WIN':
      return `Lead of ${lead}`;
    case 'NO_SWEAT':
    case 'ADAPTIVE':
      return `Up to $${amount / 100}`;
    case 'BONUS_BET':
    case 'PROFIT_BOOST':
    case 'BET_BACK':
    case 'SWEEPSTAKE':
      return eventTypeId === undefined ? 'Any sport' : sportName(eventTypeId);
  }
}

/** The token as a bet of these legs at this price can take it. */
function toOffer(reward: Reward, legs: readonly BetLeg[], decimalOdds: number): EdgeOfferOnWire[] {
  const { kind, amount, expiresAt, lead, isForMembers } = reward;
  const edge = edges[kind];
  if (!edge) return [];
  const description = `${isForMembers ? DESCRIPTION_PREFIXES.QVPRO : ''}${describeLimits(reward)}`;
  const token = { edge, tokenId: tokenIdOf(reward), expirationDate: toDate(expiresAt), description };
  const generosity = boostOf(reward);
  if (generosity > 0) {
    const edgePrice = toWireOdds(boostOdds(decimalOdds, generosity));
    return [{ ...token, generosity, edgePrice, ...(kind === 'LIVE_PROFIT_BOOST' && { inplayRestricted: true }) }];
  }
  if (kind === 'NO_SWEAT') return [{ ...token, edgeMaxStake: (amount ?? 0) / 100 }];
  const eligibleRunners = listEarlyWinParts(legs).map(({ marketId, selectionId }) => ({ marketId, selectionId }));
  return [{ ...token, offset: lead, eligibleRunners }];
}

type Rewards = readonly Reward[];

/** The tokens that a bet of one line can take. */
export const listTokens = (rewards: Rewards, legs: readonly BetLeg[], decimalOdds: number): EdgeOfferOnWire[] =>
  rewards
    .filter((reward) => fitsBet(reward, legs))
    .flatMap((reward) => toOffer(worthFor(reward, legs), legs, decimalOdds));

/** Rewards of kinds that the app doesn't know; they bring their own words. */
export const listAdaptiveTokens = (rewards: Rewards): ApplicableRewardOnWire[] =>
  rewards
    .filter(({ kind }) => kind === 'ADAPTIVE')
    .map((reward) => ({
      reward: {
        id: reward.rewardId,
        description: describeLimits(reward),
        expirationDate: toDate(reward.expiresAt),
        quantity: 1,
        restrictions: [{ restrictionType: { stake: { max: (reward.amount ?? 0) / 100 } } }],
        metadata: { cmsData: JSON.stringify(secondChance) },
      },
    }));

export const boostOdds = (decimalOdds: number, percent = 0) => 1 + (decimalOdds - 1) * (1 + percent / 100);
