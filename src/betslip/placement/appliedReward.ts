import type { BetWallet, EdgeContext } from '#/services/betting/betDefinitions';
import { KRTWalletType } from '#/services/documents/betting';
import { stripAndConvertIdToNumber } from '#/services/documents/rewardMarkers';
import { Edge } from '#/rewards/model/edges';
import type { Reward, RewardType } from '#/rewards/model/rewardKinds';
import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import { isSameRunner } from '../model/bets/runners';
import type { Bet, BetLeg, BetslipState } from '../model/betslipTypes';

const edgeOfReward: Partial<Record<RewardType, Edge>> = {
  PROFIT_BOOST: Edge.PRICE_BOOST,
  LIVE_PROFIT_BOOST: Edge.LIVE_PRICE_BOOST,
  BOOST_BUILDER: Edge.BOOST_BUILDER,
  EARLY_WIN: Edge.EARLY_WIN,
};

const walletOfReward: Partial<Record<RewardType, KRTWalletType>> = {
  BONUS_BET: KRTWalletType.BONUS_CASH,
  SWEEPSTAKE: KRTWalletType.BONUS_CASH,
  NO_SWEAT: KRTWalletType.NO_SWEAT,
};

/** The token as the service offered it: its id may carry a suffix that the reward's own lacks. */
const findOffer = (reward: Reward, { offers = [] }: Bet) =>
  offers.find(({ tokenId }) => stripAndConvertIdToNumber(String(tokenId)) === reward.id);

function toEdgeContext(reward: Reward, edge: Edge, bet: Bet): EdgeContext {
  const { tokenId = reward.id, generosity, offset } = findOffer(reward, bet) ?? {};
  return { edge, tokenId, ...(generosity !== undefined && { generosity }), ...(offset !== undefined && { offset }) };
}

/** A bonus bet is a wallet, known by its id; a no-sweat token only pays like one. */
const findWalletId = (reward: Reward, bet: Bet) =>
  reward.type === 'NO_SWEAT' ? (findOffer(reward, bet)?.tokenId ?? reward.id) : bet.rewardData.selectedReward;

/** How the reward on a bet, and the spread of a teaser, travel with it: on its legs, or as a wallet that pays. */
export function describeAppliedReward(bet: Bet, wallets: BetslipState['wallets'], teaserOffset: number | undefined) {
  const reward = getSelectedBetReward(bet);
  const edge = reward && edgeOfReward[reward.type];
  const walletType = reward && walletOfReward[reward.type];
  const teaser: EdgeContext[] = teaserOffset === undefined ? [] : [{ edge: Edge.TEASER, offset: teaserOffset }];
  const token = reward && edge && toEdgeContext(reward, edge, bet);
  const ownLeg = edge === Edge.EARLY_WIN ? bet.rewardData.selectedRewardLeg : undefined;

  const chosenWallets = (bet.selectedWallets ?? []).flatMap((id): BetWallet[] => {
    const wallet = wallets[id];
    return wallet ? [{ walletId: wallet.walletId, type: wallet.type }] : [];
  });
  return {
    edges: [...teaser, ...(token ? [token] : [])].map((context) => context.edge),
    /** An early win belongs to one leg, everything else to all. */
    getEdgeContexts: (leg: BetLeg) => {
      const isOnLeg = !ownLeg || isSameRunner(leg, ownLeg);
      return [...teaser, ...(token && isOnLeg ? [token] : [])];
    },
    wallets: walletType ? [{ walletId: findWalletId(reward, bet), type: walletType }] : chosenWallets,
    /** Tokens that neither change the price nor pay. */
    appliedRewards: reward && !edge && !walletType ? [{ rewardId: reward.id }] : undefined,
  };
}
