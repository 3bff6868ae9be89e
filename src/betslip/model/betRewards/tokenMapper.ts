import type { EdgeOfferOnWire } from '#/services/documents/implyBets';
import { toOddsRecord } from '#/services/documents/records/oddsRecord';
import { hasRewardPrefix, stripAndConvertIdToNumber } from '#/services/documents/rewardMarkers';
import { Edge, isMoneyBackEdgeContext, isProfitBoostEdgeContext } from '#/rewards/model/edges';
import type { Reward } from '#/rewards/model/rewardKinds';
import { describeReward } from './rewardLabels';

type RewardsById = Record<string, Reward>;

/** The service knows one kind of boost; for games under way it is a kind of its own to the customer. */
export const identifyLiveProfitBoostOffer = (offer: EdgeOfferOnWire) =>
  isProfitBoostEdgeContext(offer) && offer.inplayRestricted === true;

/** Tokens alike make one reward: what follows the "#" of their ids tells them apart. */
function addToken(rewards: RewardsById, reward: Reward) {
  rewards[reward.id] = { ...reward, numberOfTokens: (rewards[reward.id]?.numberOfTokens ?? 0) + 1 };
}

/** The tokens that a bet can have, by kind, at the price that each gives the bet. */
export function tokenMapper(
  tokens: Readonly<Record<string, EdgeOfferOnWire>>,
  qvProEnabled = false,
  isExclusiveFrameworkOn = false,
) {
  const noSweatTokenRewards: RewardsById = {};
  const boostBuilderTokenRewards: RewardsById = {};
  const earlyWinTokenRewards: RewardsById = {};
  const profitBoostRewards: RewardsById = {};
  const liveProfitBoostRewards: RewardsById = {};

  for (const [tokenId, token] of Object.entries(tokens)) {
    const { edge, description, expirationDate, edgeMaxStake, generosity = 0, offset, eligibleRunners } = token;
    if (hasRewardPrefix(description, 'UNSUPPORTED')) continue;
    if (!qvProEnabled && hasRewardPrefix(description, 'QVPRO')) continue;
    const id = stripAndConvertIdToNumber(tokenId);
    const common = {
      ...describeReward(description, expirationDate, isExclusiveFrameworkOn),
      id,
      numberOfTokens: 1,
      restrictions: { maxStake: edgeMaxStake },
    };
    const boost = { ...common, generosity, odds: toOddsRecord(token.edgePrice) };
    if (isMoneyBackEdgeContext(token)) addToken(noSweatTokenRewards, { ...common, type: 'NO_SWEAT' });
    else if (edge === Edge.EARLY_WIN) {
      addToken(earlyWinTokenRewards, { ...common, type: 'EARLY_WIN', offset, eligibleRunners });
    } else if (edge === Edge.BOOST_BUILDER) addToken(boostBuilderTokenRewards, { ...boost, type: 'BOOST_BUILDER' });
    else if (identifyLiveProfitBoostOffer(token)) {
      addToken(liveProfitBoostRewards, { ...boost, type: 'LIVE_PROFIT_BOOST' });
    } else if (isProfitBoostEdgeContext(token)) addToken(profitBoostRewards, { ...boost, type: 'PROFIT_BOOST' });
  }
  return {
    noSweatTokenRewards,
    boostBuilderTokenRewards,
    earlyWinTokenRewards,
    profitBoostRewards,
    liveProfitBoostRewards,
  };
}
