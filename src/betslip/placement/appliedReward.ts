import type { EdgeContext } from '#/services/betting/betDefinitions';
import { KRTWalletType } from '#/services/documents/betting';
import { stripAndConvertIdToNumber } from '#/services/documents/rewardMarkers';
import { Edge, type EdgeOffer } from '#/rewards/model/edges';
import type { Reward, RewardType } from '#/rewards/model/rewardKinds';
import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import { isSameRunner } from '../model/bets/runners';
import type { Bet, BetLeg } from '../model/betslipTypes';

/** What changes the price goes on the legs, what pays is a wallet, and of all else the id is enough. */
const carriers: Readonly<Record<RewardType, { edge?: Edge; walletType?: KRTWalletType }>> = {
  PROFIT_BOOST: { edge: Edge.PRICE_BOOST },
  LIVE_PROFIT_BOOST: { edge: Edge.LIVE_PRICE_BOOST },
  BOOST_BUILDER: { edge: Edge.BOOST_BUILDER },
  EARLY_WIN: { edge: Edge.EARLY_WIN },
  BONUS_BET: { walletType: KRTWalletType.BONUS_CASH },
  SWEEPSTAKE: { walletType: KRTWalletType.BONUS_CASH },
  NO_SWEAT: { walletType: KRTWalletType.NO_SWEAT },
  BET_BACK: {},
  ADAPTIVE: {},
};

/**
 * The token of the reward on a bet, as the service offered it: its id may carry a suffix that the reward's own lacks. Of
 * several tokens alike each bet takes another.
 */
export function findAppliedToken(bet: Bet, takenTokens: ReadonlySet<EdgeOffer['tokenId']>): EdgeOffer | undefined {
  const reward = getSelectedBetReward(bet);
  const tokens = (bet.offers ?? []).filter(
    ({ tokenId }) => tokenId !== undefined && stripAndConvertIdToNumber(tokenId) === reward?.id,
  );
  return tokens.find(({ tokenId }) => !takenTokens.has(tokenId)) ?? tokens[0];
}

function toEdgeContext(reward: Reward, edge: Edge, offer: Partial<EdgeOffer> = {}): EdgeContext {
  const { tokenId = reward.id, generosity, offset } = offer;
  return { edge, tokenId, ...(generosity !== undefined && { generosity }), ...(offset !== undefined && { offset }) };
}

/** How the reward on a bet, and the spread of a teaser, travel with it: on its legs, or as a wallet that pays. */
export function describeAppliedReward(bet: Bet, offer: EdgeOffer | undefined, teaserOffset: number | undefined) {
  const reward = getSelectedBetReward(bet);
  const { edge, walletType } = reward ? carriers[reward.type] : {};
  const teaser: EdgeContext[] = teaserOffset === undefined ? [] : [{ edge: Edge.TEASER, offset: teaserOffset }];
  const token = reward && edge && toEdgeContext(reward, edge, offer);
  const ownLeg = edge === Edge.EARLY_WIN ? bet.rewardData.selectedRewardLeg : undefined;

  return {
    edges: [...teaser, ...(token ? [token] : [])].map((context) => context.edge),
    /** An early win belongs to one leg, everything else to all. */
    getEdgeContexts: (leg: BetLeg) => {
      const isOnLeg = !ownLeg || isSameRunner(leg, ownLeg);
      return [...teaser, ...(token && isOnLeg ? [token] : [])];
    },
    /** A bonus bet is a wallet of its own; a no-sweat token only pays like one. */
    wallets: reward && walletType ? [{ walletId: offer?.tokenId ?? reward.id, type: walletType }] : [],
    /** Tokens that neither change the price nor pay. */
    appliedRewards: reward && !edge && !walletType ? [{ rewardId: reward.id }] : undefined,
  };
}
